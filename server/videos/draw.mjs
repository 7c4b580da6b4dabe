/**
 * Draws sample.webm, the film of every sample video. Run `node server/videos/draw.mjs` to change it; this needs
 * Chromium, whose video encoder is used. The film is committed, so nobody else needs this file.
 */
import { writeFileSync } from 'node:fs'
import path from 'node:path'
import { chromium } from 'playwright-core'
import { findChromium } from '../../scripts/chromium.mjs'

/**
 * Makes 20 * 16 = 320 frames, 50 ms apart.
 */
const film = { width: 640, height: 360, rate: 20, seconds: 16 }

/** Runs in the page and draws a growing curve above hills. */
async function encode({ width, height, rate, seconds }) {
  // Playwright sends this function to the page as source text, so it can use only its parameter
  // and the browser's globals, nothing else from this module.
  const canvas = new OffscreenCanvas(width, height)
  const pen = canvas.getContext('2d')
  const frames = []
  const encoder = new VideoEncoder({
    output(chunk) {
      const bytes = new Uint8Array(chunk.byteLength)
      chunk.copyTo(bytes)
      // Timestamps come in microseconds and are kept in milliseconds, so 50,000 becomes 50. The
      // bytes become a plain array because the result has to be serialized on its way out of the
      // page.
      frames.push({ time: Math.round(chunk.timestamp / 1000), isKey: chunk.type === 'key', bytes: [...bytes] })
    },
    error(error) {
      throw error
    },
  })
  encoder.configure({ codec: 'vp8', width, height, bitrate: 160_000, framerate: rate })

  // On a canvas y grows downwards, so the curve rises as this value falls: from 0.72 * 360 = 259
  // at the left edge to about 0.3 * 360 = 108 at the right, with the two sine waves added.
  const heightAt = (x) => height * (0.72 - 0.42 * (x / width) ** 1.4) + Math.sin(x / 31) * 12 + Math.sin(x / 13) * 5
  const fill = (color, draw) => {
    pen.beginPath()
    draw()
    pen.fillStyle = color
    pen.fill()
  }
  const drawAt = (share) => {
    const ground = pen.createLinearGradient(0, 0, width, height)
    ground.addColorStop(0, '#313345')
    ground.addColorStop(1, '#50536B')
    fill(ground, () => pen.rect(0, 0, width, height))
    // An arc of 7 radians is more than a full turn, so it draws a whole disc. Its centre climbs
    // from y = 180 to y = 108 during the film.
    fill('#E4D39722', () => pen.arc(width * 0.8, height * (0.5 - 0.2 * share), 70, 0, 7))
    fill('#E4D39733', () => pen.arc(width * 0.8, height * (0.5 - 0.2 * share), 44, 0, 7))
    // The curve's tip moves from x = 38.4 to x = 601.6, so the dot on it is never cut off by an
    // edge.
    const end = width * (0.06 + 0.88 * share)
    const trace = () => {
      for (let x = 0; x <= end; x += 4) pen.lineTo(x, heightAt(x))
    }
    // The area is closed along the bottom edge. The line is traced again as a path of its own, or
    // its stroke would run along the sides and the bottom too.
    fill('#C69B3A33', () => {
      pen.moveTo(0, height)
      trace()
      pen.lineTo(end, height)
    })
    pen.beginPath()
    trace()
    pen.strokeStyle = '#E4D397'
    pen.lineWidth = 4
    pen.lineJoin = 'round'
    pen.stroke()
    fill('#FFFFFF', () => pen.arc(end, heightAt(end), 7, 0, 7))
  }
  for (let index = 0; index < rate * seconds; index++) {
    // Dividing by 319 instead of 320 lets the last frame reach a share of exactly 1.
    drawAt(index / (rate * seconds - 1))
    const frame = new VideoFrame(canvas, { timestamp: (index * 1e6) / rate })
    // Asks for a key frame every 80 frames, which is every 4 seconds. Each key frame later begins
    // a cluster.
    encoder.encode(frame, { keyFrame: index % (rate * 4) === 0 })
    // Frees the picture's memory now instead of whenever garbage is collected.
    frame.close()
  }
  // Encoding runs in the background; `frames` is complete only after this.
  await encoder.flush()
  return frames
}

// The container. Each of its elements has an id, a length and content.

const element = (id, ...content) => {
  const body = Buffer.concat(content)
  const length = Buffer.alloc(8)
  // The length takes eight bytes: the leading 01 says so, and the other 56 bits hold the size. A
  // body of 5 bytes gives 01 00 00 00 00 00 00 05.
  length.writeBigUInt64BE(BigInt(body.length) | (1n << 56n))
  return Buffer.concat([Buffer.from(id, 'hex'), length, body])
}
/**
 * Padding to eight digits gives four whole bytes: 640 becomes 00000280. With an odd number of
 * digits, `Buffer.from` would drop the last one.
 */
const number = (id, value) => element(id, Buffer.from(value.toString(16).padStart(8, '0'), 'hex'))
const text = (id, value) => element(id, Buffer.from(value))
const float = (id, value) => {
  const bytes = Buffer.alloc(8)
  bytes.writeDoubleBE(value)
  return element(id, bytes)
}

/** A cluster begins with a frame that can be shown without the earlier ones. */
function clusters(frames) {
  const starts = frames.flatMap(({ isKey }, index) => (isKey ? [index] : []))
  return starts.map((start, place) => {
    const { time } = frames[start]
    // For the last cluster `starts[place + 1]` is undefined, so the slice runs to the end of the
    // film.
    const blocks = frames.slice(start, starts[place + 1]).map((frame) => {
      // The head holds the track number, two bytes for the time and the key frame flag.
      const head = Buffer.from([0x81, 0, 0, frame.isKey ? 0x80 : 0])
      // The time is relative to the cluster and must fit into 16 signed bits, so at most 32,767
      // ms. With a key frame every 4 seconds it reaches 3,950.
      head.writeInt16BE(frame.time - time, 1)
      return element('a3', head, Buffer.from(frame.bytes))
    })
    return element('1f43b675', number('e7', time), ...blocks)
  })
}

function webm(frames, { width, height, seconds }) {
  const head = [number('4286', 1), number('42f7', 1), number('42f2', 4), number('42f3', 8), text('4282', 'webm')]
  // One tick is 1,000,000 ns, so the times of clusters and blocks, and the duration below, are in
  // milliseconds.
  const info = [
    number('2ad7b1', 1_000_000),
    float('4489', seconds * 1000),
    text('4d80', 'Orvela'),
    text('5741', 'Orvela'),
  ]
  const size = element('e0', number('b0', width), number('ba', height))
  const track = [number('d7', 1), number('73c5', 1), number('83', 1), text('86', 'V_VP8'), size]
  return Buffer.concat([
    element('1a45dfa3', ...head, number('4287', 2), number('4285', 2)),
    element(
      '18538067',
      element('1549a966', ...info),
      element('1654ae6b', element('ae', ...track)),
      ...clusters(frames),
    ),
  ])
}

const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--no-sandbox'] })
const page = await browser.newPage()
// Answers each request of the page itself, so that localhost opens without a running server.
await page.route('**', (route) => route.fulfill({ contentType: 'text/html', body: '' }))
await page.goto('http://localhost/') // only trusted pages have the encoder
const frames = await page.evaluate(encode, film)
await browser.close()
writeFileSync(path.join(import.meta.dirname, 'sample.webm'), webm(frames, film))
