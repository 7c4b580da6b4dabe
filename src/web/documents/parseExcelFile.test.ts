/*
 * Checks that cell text stays text in the generated HTML and that only the file name of an address
 * is encoded. Reading bytes is mocked, so a workbook built in memory reaches the real parser
 * without any download.
 */
import { CFB, utils, write } from '@e965/xlsx'
import { files } from '@/platform/files'
import { generateEncodeFileNameUri, parseExcelFile } from './parseExcelFile'

jest.mock('@/platform/files', () => ({ files: { readBytes: jest.fn() } }))

test('text with formats of its own never becomes markup of the page', async () => {
  const book = utils.book_new()
  utils.book_append_sheet(book, utils.aoa_to_sheet([['<img src=x>']]), '二月 报表')
  utils.book_append_sheet(book, utils.aoa_to_sheet([['x']]), 'A')
  // bookSST makes the library write the shared strings file, which withRichText needs to find and
  // rewrite.
  jest.mocked(files.readBytes).mockResolvedValue(withRichText(write(book, { type: 'buffer', bookSST: true })))

  const pages = await parseExcelFile('https://a.example/b.xlsx')
  expect(pages.map(({ sheetName }) => sheetName)).toEqual(['二月 报表', 'A'])
  expect(pages[0]?.sheetHtml).toContain('>&lt;img src=x&gt;</td>')
})

/** The library can read rich text but not write it. */
function withRichText(workbook: Buffer) {
  // An xlsx file is a zip archive. Wrapping each `<t>` in `<r>` turns a plain shared string into a
  // run of rich text, and the size is updated because the content has grown.
  const archive = CFB.read(workbook, { type: 'buffer' })
  const texts = CFB.find(archive, '/xl/sharedStrings.xml')!
  const content = Buffer.from(String(texts.content).replaceAll('<t>', '<r><t>').replaceAll('</t>', '</t></r>'))
  Object.assign(texts, { content, size: content.length })
  return new Uint8Array(CFB.write(archive, { fileType: 'zip', type: 'buffer' }) as unknown as Buffer)
}

// The query `?v=2` must stay as it is, and an address without a slash counts as a file name from
// its first character.
test.each([
  ['https://a.example/files/报表 1.xls?v=2', 'https://a.example/files/%E6%8A%A5%E8%A1%A8%201.xls?v=2'],
  ['file.xls', 'file.xls'],
])('encodes the file name of %s', (uri, encoded) => expect(generateEncodeFileNameUri(uri)).toBe(encoded))
