import type { Browser } from 'playwright-core'
import { buildPage, serve, withPage } from './page'

const ROUNDS = 7

type Start = { fresh: number; usual: number; scriptSize: number }

/** The time from opening the address to the sign-in button, compared with an empty app that has the same libraries. */
export async function measureStartUp(browser: Browser): Promise<string[]> {
  const app = await serve(process.env.SITE ?? 'dist/web')
  const emptyApp = await serve(await buildPage('emptyApp.tsx'))
  const starts: Start[] = []
  const emptyStarts: Start[] = []
  // In turns, so that both are affected when the machine is busy for a moment.
  for (let round = 0; round < ROUNDS; round++) {
    starts.push(await open(browser, app.address))
    emptyStarts.push(await open(browser, emptyApp.address))
  }
  await Promise.all([app.close(), emptyApp.close()])
  const compare = (kind: 'fresh' | 'usual') => {
    const [time, emptyTime] = [starts, emptyStarts].map((each) => median(each.map((start) => start[kind]))) as [
      number,
      number,
    ]
    return `${time} ms, ${(time / emptyTime).toFixed(1)} times an empty app (${emptyTime} ms)`
  }
  return [
    `Sign-in can be used after ${compare('usual')}`,
    `At the first start of a new build: after ${compare('fresh')}`,
    `Script loaded until then: ${(starts[0]!.scriptSize / 1e6).toFixed(2)} MB`,
  ]
}

/** The host knows that nobody is signed in, so the sign-in button is the first thing to appear. */
function open(browser: Browser, address: string): Promise<Start> {
  return withPage(browser, async (page) => {
    await page.goto(address, { waitUntil: 'domcontentloaded' })
    await page.evaluate(() => sessionStorage.setItem('orvela.host.authFlag', 'unlogin'))
    const start = async () => {
      const begin = performance.now()
      await page.reload({ waitUntil: 'commit' })
      await page.getByRole('button', { name: '登录', exact: true }).waitFor()
      return Math.round(performance.now() - begin)
    }
    const devTools = await page.context().newCDPSession(page)
    await devTools.send('Network.setCacheDisabled', { cacheDisabled: true })
    const fresh = await start()
    await devTools.send('Network.setCacheDisabled', { cacheDisabled: false })
    // A browser keeps compiled scripts only after they have been loaded several times.
    for (let opened = 0; opened < 3; opened++) await start()
    const usual = await start()
    const scriptSize = await page.evaluate(() =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name }) => name.endsWith('.js'))
        .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
    )
    return { fresh, usual, scriptSize }
  })
}

const median = (values: number[]) => [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)]!
