import type { FundAbstract } from '@/core/requests/funds'
import { pageFont } from '@/res/pageFont'

/** The day of a server's time, "2030-05-01 00:00:00". */
export const dayOf = (time: string) => time.split(' ')[0] ?? ''

const escapeHtml = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/** A notice as a web page. Its text may contain HTML, and its runs of blanks are kept, as they align columns. */
export const noticePage = ({ infoTitle, infoPublDate, content }: FundAbstract) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1">
<style>
  body { margin: 0; padding: 15px 10px; background: #fff; color: #464646; font-family: ${pageFont}; line-height: 28px; }
  body > div { margin: 1px 0 20px; }
  table { border-collapse: collapse; border-spacing: 0; }
  a { color: inherit; text-decoration: none; }
  img { width: 100%; height: auto; }
  .title { font-size: 17px; font-weight: bold; line-height: 25px; color: #333; text-align: center; }
  .date { font-size: 12px; font-weight: bold; line-height: 15px; color: #999; text-align: center; }
  .text { font-size: 15px; line-height: 25px; color: #333; white-space: pre-line; overflow-wrap: anywhere; }
</style>
</head>
<body>
<div class="title">${escapeHtml(infoTitle)}</div>
<div class="date">${escapeHtml(dayOf(infoPublDate))}</div>
<div class="text">${content.replace(/<\/?[a-z][^>]*>| /gi, (part) => (part === ' ' ? '&nbsp;' : part))}</div>
</body>
</html>`
