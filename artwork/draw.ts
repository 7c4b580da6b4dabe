/*
 * Renders pictures to image files, then generates a module with one require per key. Keys are
 * checked before any file is written, and the table comes last, so a failed check leaves the old
 * table in place. Names on the command line limit what is drawn, while the table still lists all
 * keys.
 */
import { existsSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import sharp from 'sharp'
import { loadPictures } from './families'
import { fileOf, keys } from './keys'
import type { Picture } from './kit'
import { render } from './render'

// Draws the pictures of the named families, or all, and writes the table through which the app finds them.

const target = join(import.meta.dirname, '../src/res/images')
const table = join(import.meta.dirname, '../src/res/images.ts')

async function save(picture: Picture) {
  const file = fileOf(picture.key)
  const drawn = sharp(render(picture))
  // JPEG has no transparency, so clear areas are laid on white first.
  const packed = file.endsWith('.png')
    ? drawn.png({ compressionLevel: 9, adaptiveFiltering: true })
    : drawn.flatten({ background: '#FFFFFF' }).jpeg({ quality: 85, mozjpeg: true })
  writeFileSync(join(target, file), await packed.toBuffer())
}

function refuse(complaint: string, refused: string[]) {
  if (refused.length) throw new Error(`${complaint}: ${refused.join(', ')}`)
}

const names = process.argv.slice(2)
const pictures = await loadPictures(names)
const drawn = pictures.map(({ key }) => key)
refuse(
  'Not in the list of keys',
  drawn.filter((key) => !keys.includes(key)),
)
// Keeps later copies: in a, b, a the last a has index 2 but is first found at 0.
refuse(
  'Drawn twice',
  drawn.filter((key, index) => drawn.indexOf(key) < index),
)

mkdirSync(target, { recursive: true })
await Promise.all(pictures.map(save))

// With names given, the other pictures must already be on disk. A full run must have drawn each
// key itself, so an old file cannot hide a missing drawing.
refuse(
  'Without a drawing',
  keys.filter((key) => (names.length ? !existsSync(join(target, fileOf(key))) : !drawn.includes(key))),
)
const files = new Set(keys.map(fileOf))
for (const file of readdirSync(target)) if (!files.has(file)) rmSync(join(target, file))

const rows = keys.map((key) => `  ${key}: () => require('./images/${fileOf(key)}'),`)
writeFileSync(
  table,
  `import type { ImageRequireSource } from 'react-native'
import { lateTable } from './lateTable'

// Written by \`npm --prefix artwork run draw\`.
const files = {
${rows.join('\n')}
}

export type ImageName = keyof typeof files

export const images = lateTable((name: ImageName): ImageRequireSource => files[name]())
`,
)
console.log(`${pictures.length} pictures drawn`)
