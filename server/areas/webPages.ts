import { readFileSync } from 'node:fs'
import path from 'node:path'
import { type Area, anyone, file } from '../area'

const wechatPage = path.join(__dirname, '../pages/wechat.html')

/** The company's web pages. Which one is shown stands behind the "#", so the browser asks for a single address. */
export const area: Area = {
  paths: {
    '/wechat/': anyone(() => file('text/html; charset=utf-8', readFileSync(wechatPage))),
  },
}
