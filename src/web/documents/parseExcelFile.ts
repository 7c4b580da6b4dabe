import { read, utils, type WorkSheet } from '@e965/xlsx'
import { files } from '@/platform/files'
import { pageFont } from '@/res/pageFont'

/** A sheet of a workbook as a web page with a table. */
export type SheetPage = { sheetName: string; sheetHtml: string }

const STYLE = `<style>
  body { font-family: ${pageFont}; -webkit-touch-callout: none; -webkit-user-select: none; user-select: none; }
  table { table-layout: fixed; border-collapse: collapse; }
  td { border: 1px solid #eee; padding: 10px; white-space: nowrap; font-size: 2rem; }
</style>`

/** Rejects if the file can't be loaded or read. */
export async function parseExcelFile(uri: string): Promise<SheetPage[]> {
  // The parser doesn't escape rich text, so its HTML could contain code from the file.
  const { SheetNames, Sheets } = read(await files.readBytes(uri), { type: 'array', cellHTML: false })
  return SheetNames.map((sheetName) => ({ sheetName, sheetHtml: sheetPage(Sheets[sheetName] ?? {}) }))
}

const sheetPage = (sheet: WorkSheet) => utils.sheet_to_html(sheet).replace('</head>', `${STYLE}</head>`)

/** The address with a percent-encoded file name, which some phones need. */
export function generateEncodeFileNameUri(uri: string): string {
  const question = uri.lastIndexOf('?')
  const end = question > 0 ? question : uri.length
  const start = uri.lastIndexOf('/', end) + 1
  return uri.slice(0, start) + encodeURIComponent(uri.slice(start, end)) + uri.slice(end)
}
