/** A small page, so that it can be read on a phone. */
const PAGE = { width: 420, height: 595, margin: 36 }
/**
 * Line height as a multiple of the letter size: 21 points for text of size 12.
 */
const LINE = 1.75
/**
 * PDF measures y from the bottom of the page, so the bar stands at 595 - 36 = 559.
 */
const GOLD_BAR = `0.78 0.61 0.23 rg ${PAGE.margin} ${PAGE.height - PAGE.margin} 32 3 re f\n`

type Line = { text: string; size: number; y: number }

/** A document of one or more pages. PDF readers use their own Chinese font. */
export function drawPdf(title: string, paragraphs: readonly string[]): Buffer {
  // Starts with one empty page, which `layOut` fills; index 0 is the title.
  const pages = [title, ...paragraphs].reduce<Line[][]>(layOut, [[]])
  const fonts = '/Resources << /Font << /F 3 0 R >> >>'
  // An object's number is its place in this list plus one, and the references are written out by
  // hand, so the first five must keep their order. Each page then takes two numbers: page 6 with
  // content 7, page 8 with content 9.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${6 + index * 2} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type0 /BaseFont /STSong-Light /Encoding /UniGB-UTF16-H /DescendantFonts [4 0 R] >>',
    '<< /Type /Font /Subtype /CIDFontType0 /BaseFont /STSong-Light /DW 1000 /W [1 95 500] /FontDescriptor 5 0 R /CIDSystemInfo << /Registry (Adobe) /Ordering (GB1) /Supplement 4 >> >>',
    '<< /Type /FontDescriptor /FontName /STSong-Light /Flags 6 /FontBBox [-25 -254 1000 880] /ItalicAngle 0 /Ascent 880 /Descent -120 /CapHeight 880 /StemV 93 >>',
    ...pages.flatMap((lines, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] ${fonts} /Contents ${7 + index * 2} 0 R >>`,
      stream(GOLD_BAR + lines.map(drawLine).join('\n')),
    ]),
  ]
  return assemble(objects)
}

/** Adds a paragraph, on a new page if the last one is full. The first paragraph is the title. */
function layOut(pages: Line[][], paragraph: string, index: number): Line[][] {
  const size = index ? 12 : 19
  // 348 points of width give 29 letters of size 12 or 18 of the title. One punctuation mark may
  // follow beyond that, into the margin. An empty paragraph matches nothing and adds no line.
  const lettersInLine = Math.floor((PAGE.width - 2 * PAGE.margin) / size)
  // A line never begins with a punctuation mark.
  const lines = paragraph.match(new RegExp(`.{1,${lettersInLine}}[，。；、）]?`, 'gu')) ?? []
  for (const [number, text] of lines.entries()) {
    const gap = size * LINE + (number ? 0 : 10)
    const top = PAGE.height - PAGE.margin
    // Continues below the last line of the last page. The title's first line lands at 559 - 33.25
    // - 10 = 515.75.
    const y = (pages.at(-1)?.at(-1)?.y ?? top) - gap
    if (y > PAGE.margin) pages.at(-1)?.push({ text, size, y })
    else pages.push([{ text, size, y: top - gap }])
  }
  return pages
}

function drawLine({ text, size, y }: Line) {
  // The font's encoding expects big-endian UTF-16, but Node writes little-endian, so the bytes are
  // swapped: "A" becomes 0041.
  const codes = Buffer.from(text, 'utf16le').swap16().toString('hex')
  // `0.2 g` sets dark grey again, as the bar before it left the fill colour gold.
  return `BT /F ${size} Tf 0.2 g ${PAGE.margin} ${y} Td <${codes}> Tj ET`
}

/**
 * The length must be in bytes. Counting characters works because the text arrives as hex and the
 * rest is ASCII.
 */
const stream = (content: string) => `<< /Length ${content.length} >>\nstream\n${content}\nendstream`

function assemble(objects: string[]): Buffer {
  let text = '%PDF-1.7\n'
  const places = objects.map((object, index) => {
    // The offset for the table, taken before the object is added.
    const place = text.length
    text += `${index + 1} 0 obj\n${object}\nendobj\n`
    return place
  })
  // Each entry must be exactly 20 bytes, including the space before the line break.
  const table = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('')
  const count = objects.length + 1
  // `text.length` is read before the new part is appended, so it is the position of "xref", as
  // `startxref` requires.
  text += `xref\n0 ${count}\n0000000000 65535 f \n${table}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${text.length}\n%%EOF\n`
  return Buffer.from(text, 'latin1')
}
