/*
 * Describes the WeChat module that React Native provides; its methods return nothing and report
 * their outcome through a callback.
 */
import { NativeModules } from 'react-native'

/**
 * `wechat.ts` goes by `isOk` alone and reads `error` only when that is false.
 */
export type WeChatAnswer = (error: unknown, isOk: boolean) => void
type Ask = (record: object, answer: WeChatAnswer) => void

export type WeChatModule = {
  registerApp(appId: string, universalLink: string, answer: WeChatAnswer): void
  isWXAppInstalled(answer: WeChatAnswer): void
  launchMiniProgram: Ask
  shareText: Ask
  shareImage: Ask
  shareLocalImage: Ask
  shareWebpage: Ask
  shareMiniProgram: Ask
}

export const weChatModule: WeChatModule = NativeModules.WeChat
