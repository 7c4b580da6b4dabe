import { isIOS } from '@/res/device'
import { concatUrlParams } from './urls'
import { type WeChatAnswer, type WeChatModule, weChatModule } from './weChatModule'

/** The receiver of a share: a chat, the advisor's moments and so on. `SavePicture` is handled by the app itself. */
export enum WXScene {
  Session = 0,
  Timeline = 1,
  Favorite = 2,
  SpecifiedSession = 3,
  SavePicture = 4,
}

export enum MiniprogramType {
  Release = 0,
  Test = 1,
  Preview = 2,
}

export type TextShare = { text: string; scene: WXScene }
/** `imageUrl` is a web address or, for a local picture, the file's address on the phone. */
export type ImageShare = { imageUrl: string; scene: WXScene }
export type WebpageShare = {
  title: string
  description: string
  thumbImageUrl: string
  webpageUrl: string
  scene: WXScene
}
export type MiniProgramShare = { webpageUrl?: string; [field: string]: unknown }
export type MiniProgramLaunch = { userName: string; path: string }

type Advisor = {
  /** Rejects when the signed-in advisor's record can't be read. Empty for an advisor without a code. */
  promoCode(): Promise<string | null | undefined>
  miniprogramType(): MiniprogramType
}

let advisor: Advisor | undefined
let isRegistered = false

/** Called at the start of the app, with the sources of the advisor's code and the edition of mini programs. */
export function setupWeChat(source: Advisor) {
  advisor = source
}

export async function nativeRegisterWeChat({ appId, universalLink = '' }: { appId: string; universalLink?: string }) {
  if (isRegistered) return
  await ask((wechat, answer) =>
    wechat.registerApp(appId, universalLink, (error, isOk) => {
      isRegistered = isOk
      answer(error, isOk)
    }),
  )
}

export function nativeIsWXAppInstalled(): Promise<boolean> {
  return new Promise<boolean>((resolve) => {
    weChatModule.isWXAppInstalled((_error, isInstalled) => resolve(isInstalled))
  }).catch(() => false)
}

export async function nativeLaunchMiniProgram(record: MiniProgramLaunch) {
  const launch = { ...record, ...miniprogramType() }
  await ask((wechat, answer) => wechat.launchMiniProgram(launch, answer))
}

export async function nativeShareText(record: TextShare) {
  await ask((wechat, answer) => wechat.shareText(record, answer))
}

export async function nativeShareImage(record: ImageShare) {
  await ask((wechat, answer) => wechat.shareImage(record, answer))
}

export async function nativeShareLocalImage({ imageUrl, scene }: ImageShare) {
  const share = { imageUrl: filePlace(imageUrl), scene }
  await ask((wechat, answer) => wechat.shareLocalImage(share, answer))
}

/**
 * The host reads files by their address on Android and by their path on iOS. On iOS, downloaded files still have an
 * address.
 */
function filePlace(uri: string) {
  return isIOS && uri.startsWith('file://') ? decodeURI(uri.slice('file://'.length)) : uri
}

export async function nativeShareWebpage(record: WebpageShare) {
  if (!record.webpageUrl) throw new Error('没有可分享的链接')
  const share = { ...record, webpageUrl: await withPromoCode(record.webpageUrl) }
  await ask((wechat, answer) => wechat.shareWebpage(share, answer))
}

export async function nativeShareMiniProgram(record: MiniProgramShare) {
  const link = record.webpageUrl && { webpageUrl: await withPromoCode(record.webpageUrl) }
  const share = { ...record, ...link, ...miniprogramType() }
  await ask((wechat, answer) => wechat.shareMiniProgram(share, answer))
}

/** Adds the advisor's code to the link, by which the opened page knows who has sent it. */
async function withPromoCode(url: string) {
  if (url.includes('promoCode')) return url
  const promoCode = await advisor?.promoCode()
  return promoCode ? concatUrlParams({ url, params: { promoCode } }) : url
}

/** WeChat's versions spell the key differently. */
function miniprogramType() {
  const type = advisor?.miniprogramType() ?? MiniprogramType.Release
  return { miniprogramType: type, miniProgramType: type }
}

function ask(send: (wechat: WeChatModule, answer: WeChatAnswer) => void) {
  return new Promise<void>((resolve, reject) => {
    send(weChatModule, (error, isOk) => (isOk ? resolve() : reject(error)))
  })
}
