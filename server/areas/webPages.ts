import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { type Answers, type Area, anyone, file } from '../area'

const folder = path.join(__dirname, '../pages')
const types: Record<string, string> = { '.html': 'text/html', '.css': 'text/css', '.js': 'text/javascript' }

const send = (name: string) =>
  anyone(() => file(`${types[path.extname(name)]}; charset=utf-8`, readFileSync(path.join(folder, name))))

const parts: Answers = Object.fromEntries(readdirSync(folder).map((name) => [`/wechat/${name}`, send(name)]))

export const area: Area = {
  paths: {
    ...parts,
    /**
     * The company's web pages. The part after "#" chooses the page, so the browser always requests the same address.
     */
    '/wechat/': send('company.html'),
    /** Pages of other companies, by host. */
    '/sites/*': send('partner.html'),
  },
}
