/*
 * Replaces the native WeChat module in a browser, where each method answers success before it
 * returns.
 */
import { handedOut } from './browser/handedOut'
import type { WeChatAnswer, WeChatModule } from './weChatModule'

/**
 * Makes the method for one kind: `take('shareText')` passes its record to `handedOut` under
 * `wechat.shareText`, then answers.
 */
const take = (kind: string) => (record: object, answer: WeChatAnswer) => {
  handedOut(`wechat.${kind}`, record)
  answer(null, true)
}

/** Plays an installed WeChat that accepts everything. */
export const weChatModule: WeChatModule = {
  registerApp: (_appId, _universalLink, answer) => answer(null, true),
  isWXAppInstalled: (answer) => answer(null, true),
  launchMiniProgram: take('launchMiniProgram'),
  shareText: take('shareText'),
  shareImage: take('shareImage'),
  shareLocalImage: take('shareLocalImage'),
  shareWebpage: take('shareWebpage'),
  shareMiniProgram: take('shareMiniProgram'),
}
