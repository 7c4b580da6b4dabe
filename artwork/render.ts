import { createRequire } from 'node:module'
import { Resvg } from '@resvg/resvg-js'
import { definitionsOf, type Picture } from './kit'

/** Pictures are drawn for the sharpest common screens: three pixels to a layout unit. */
export const SCALE = 3

const require = createRequire(import.meta.url)
const fontFiles = ['400Regular', '600SemiBold', '900Black'].map((weight) =>
  require.resolve(`@expo-google-fonts/noto-sans-sc/${weight}/NotoSansSC_${weight}.ttf`),
)

export function render({ width, height, draw }: Picture, scale = SCALE): Buffer {
  const body = draw(width, height)
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
    width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${definitionsOf(body)}</defs>${body}</svg>`
  const font = { loadSystemFonts: false, fontFiles: body.includes('<text') ? fontFiles : [] }
  return new Resvg(svg, { fitTo: { mode: 'zoom', value: scale }, font }).render().asPng()
}
