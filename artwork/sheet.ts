import { readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import sharp from 'sharp'
import { loadPictures } from './families'
import { fileOf, keys } from './keys'
import { at, type Drawing, fill, letters, over, paint } from './kit'
import { render, SCALE } from './render'

// Lays the drawn files of the named families, or all, out on one labelled sheet in the folder for temporary files.

const SHEET_WIDTH = 1000
const LARGEST = 240
const LABEL = 12
const GAP = 8

const names = process.argv.slice(2)
const shown = names.length ? (await loadPictures(names)).map(({ key }) => key) : keys

async function cell(key: string) {
  const data = readFileSync(join(import.meta.dirname, '../src/res/images', fileOf(key)))
  const size = await sharp(data).metadata()
  const shrink = Math.min(1, LARGEST / (size.width / SCALE), LARGEST / (size.height / SCALE))
  const [width, height] = [(size.width / SCALE) * shrink, (size.height / SCALE) * shrink]
  const picture: Drawing = () =>
    `<image width="${width}" height="${height}" href="data:image/${size.format};base64,${data.toString('base64')}"/>`
  // Small pictures may stand on light or dark ground, so they are shown on both.
  const grounds = width > 100 ? ['#D5D7E0'] : [paint.white, paint.brand]
  const grounded = grounds.map((ground, index) =>
    at(index * (width + 8), LABEL, width + 8, height + 8, over(fill(ground), at(4, 4, width, height, picture))),
  )
  const label = at(
    0,
    0,
    0,
    LABEL,
    letters(`${key} ${Math.round(size.width / SCALE)}×${Math.round(size.height / SCALE)}`, {
      size: 7,
      weight: 400,
      align: 'start',
    }),
  )
  const labelWidth = (key.length + 8) * 4
  return {
    width: Math.max(grounds.length * (width + 8), labelWidth),
    height: height + 8 + LABEL,
    draw: over(label, ...grounded),
  }
}

const placed: Drawing[] = []
let [x, y, rowHeight] = [GAP, GAP, 0]
for (const { width, height, draw } of await Promise.all(shown.map(cell))) {
  if (x + width > SHEET_WIDTH - GAP) [x, y, rowHeight] = [GAP, y + rowHeight + GAP, 0]
  placed.push(at(x, y, width, height, draw))
  x += width + GAP
  rowHeight = Math.max(rowHeight, height)
}

const file = join(tmpdir(), `sheet-${names.join('-') || 'all'}.png`)
const sheet = over(fill(paint.background), ...placed)
writeFileSync(file, render({ key: 'sheet', width: SHEET_WIDTH, height: y + rowHeight + GAP, draw: sheet }, 2))
console.log(file)
