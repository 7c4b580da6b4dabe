import { isIOS } from '@/res/device'
import { concatUrlParams } from './urls'
import { type WeChatAnswer, type WeChatModule, weChatModule } from './weChatModule'

/** Where a share goes: a chat, the advisor's moments; `SavePicture` never reaches WeChat. */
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
/** `imageUrl` is a web address, or the file on the phone for a local picture. */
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
  /** Rejects when the signed-in advisor can't be read; empty for one without a code. */
  promoCode(): Promise<string | null | undefined>
  miniprogramType(): MiniprogramType
}

let advisor: Advisor | undefined
let isRegistered = false

/** Start-up says where the advisor's code and the edition of mini programs come from. */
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

/** The host reads files by their address on Android and by their path on iOS, where downloads come with an address. */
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

/** The page that is opened learns from the code which advisor has sent it. */
async function withPromoCode(url: string) {
  if (url.includes('promoCode')) return url
  const promoCode = await advisor?.promoCode()
  return promoCode ? concatUrlParams({ url, params: { promoCode } }) : url
}

/** WeChat's versions differ in how they spell the key. */
function miniprogramType() {
  const type = advisor?.miniprogramType() ?? MiniprogramType.Release
  return { miniprogramType: type, miniProgramType: type }
}

function ask(send: (wechat: WeChatModule, answer: WeChatAnswer) => void) {
  return new Promise<void>((resolve, reject) => {
    send(weChatModule, (error, isOk) => (isOk ? resolve() : reject(error)))
  })
}
