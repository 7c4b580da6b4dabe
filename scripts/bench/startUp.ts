import type { Browser } from 'playwright-core'
import { buildPage, serve, withPage } from './page'

const ROUNDS = 7

/** From opening the address to a sign-in button, beside an app of the same libraries that has nothing else. */
export async function measureStartUp(browser: Browser): Promise<string[]> {
  const app = await serve(process.env.SITE ?? 'dist/web')
  const emptyApp = await serve(await buildPage('emptyApp.tsx'))
  const times: { app: number[]; emptyApp: number[] } = { app: [], emptyApp: [] }
  let scriptSize = 0
  // In turns, so that a busy moment of the machine strikes both.
  for (let round = 0; round < ROUNDS; round++) {
    const start = await open(browser, app.address)
    times.app.push(start.time)
    scriptSize = start.scriptSize
    times.emptyApp.push((await open(browser, emptyApp.address)).time)
  }
  await Promise.all([app.close(), emptyApp.close()])
  const [appTime, emptyTime] = [median(times.app), median(times.emptyApp)]
  return [
    `Sign-in can be used after ${appTime} ms, ${(appTime / emptyTime).toFixed(1)} times an empty app (${emptyTime} ms)`,
    `Script loaded until then: ${(scriptSize / 1e6).toFixed(2)} MB`,
  ]
}

function open(browser: Browser, address: string) {
  return withPage(browser, async (page) => {
    const sizes: Promise<number>[] = []
    page.on('response', (response) => {
      if (response.request().resourceType() === 'script') sizes.push(response.body().then((body) => body.length))
    })
    const begin = performance.now()
    await page.goto(address)
    await page.getByRole('button', { name: '登录', exact: true }).waitFor()
    const time = Math.round(performance.now() - begin)
    return { time, scriptSize: (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) }
  })
}

const median = (values: number[]) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)]!
