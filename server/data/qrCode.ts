/*
 * Draws a text as a PNG by tracing each pixel back to a dot of the code.
 */
import { toQR } from 'toqr'
import { drawPng } from './png'

const quiet = 4
const dot = 10
const dark = [35, 38, 58]
const light = [255, 255, 255]

/** A QR code with the white border that scanners need. */
export function drawQrCode(text: string): Buffer {
  const dots = toQR(text)
  const size = Math.sqrt(dots.length)
  // Without the bounds checks, x = -1 would read the end of the row above.
  const isDark = (x: number, y: number) => x >= 0 && y >= 0 && x < size && y < size && dots[y * size + x] === 1
  const width = (size + 2 * quiet) * dot
  return drawPng(width, width, (x, y) =>
    isDark(Math.floor(x / dot) - quiet, Math.floor(y / dot) - quiet) ? dark : light,
  )
}
