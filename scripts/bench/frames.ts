import type { Page } from 'playwright-core'

const SMOOTH = 50

/** Records the duration of each frame from now on. The returned function gives a summary. */
export async function watchFrames(page: Page): Promise<() => Promise<string>> {
  await page.evaluate(() => {
    const frames: number[] = []
    let last = performance.now()
    const note = (now: number) => {
      frames.push(now - last)
      last = now
      requestAnimationFrame(note)
    }
    requestAnimationFrame(note)
    Object.assign(window, { frames })
  })
  return async () => {
    const frames = await page.evaluate(() => (window as unknown as { frames: number[] }).frames)
    const slow = frames.filter((time) => time > SMOOTH).length
    return `longest frame ${Math.round(Math.max(...frames))} ms, ${slow} of ${frames.length} over ${SMOOTH} ms`
  }
}
