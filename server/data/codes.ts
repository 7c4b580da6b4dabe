import { randomInt } from 'node:crypto'
import { log } from '../log'
import { state } from './state'

/**
 * Text messages and calls that the real servers would send to a phone. They are printed in the log and shown beside the
 * app.
 */
export type SentMessage = { id: number; phone: string; text: string; time: number }

const messages = state((): SentMessage[] => [])
const codes = state(() => new Map<string, string>())

export const sentMessages = () => messages.value

export function sendCode(phone: string, purpose: string, way: '短信' | '语音电话' = '短信') {
  const code = String(randomInt(100_000, 1_000_000))
  codes.value.set(phone, code)
  const text = `${purpose}验证码 ${code}，5 分钟内有效，请勿告诉他人。`
  messages.value.push({ id: messages.value.length + 1, phone, text, time: Date.now() })
  log.info(`${way} → ${phone}：${text}`)
}

export const isRightCode = (phone: string | undefined, code: string | undefined) =>
  Boolean(code) && codes.value.get(phone ?? '') === code

export const forgetCode = (phone: string) => codes.value.delete(phone)
