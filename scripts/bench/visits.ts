import type { Browser, CDPSession, Page } from 'playwright-core'
import { signIn } from '../../e2e/signIn'
import { stops } from '../../e2e/stops'
import { leaveScreens, openScreen, takeNavigation } from '../../e2e/tourGuide'
import { serve, withPage } from './page'

/** An ordinary phone is about this many times slower than this machine. */
const PHONE = 6
/** In milliseconds. A page that hasn't changed for so long is complete. */
const REST = 700
/** In milliseconds. After this time the app has loaded the screens that are used most. */
const READY = 10_000
/** In milliseconds, because the home tab always changes: its quotes move. */
const HOME = 1000

const screens = {
  "a friend's detail": 'CustomerDetail',
  holdings: 'CustomerHoldDetail',
  'a fund': 'SingleFundDetail',
  'all funds': 'AllFund',
  'the plan hub': 'VQMainPlanDetail',
  performance: 'Performance',
  posters: 'Poster',
  'the assistant': 'Assistant',
  'the family account': 'FamilyAssetAccount',
  reminders: 'CustomerDynamic',
}

/** Measures the first and second visit to important screens, on this machine and as on an ordinary phone. */
export async function measureVisits(browser: Browser): Promise<string[]> {
  const site = await serve(process.env.SITE ?? 'dist/web')
  const lines = ['Visits, the first and the second: complete after / of it script / longest task, in ms']
  for (const slowdown of [1, PHONE]) {
    lines.push(slowdown === 1 ? '  on this machine' : `  ${slowdown} times slower`)
    lines.push(...(await withPage(browser, (page) => visitAll(page, slowdown), site.address)))
  }
  await site.close()
  return lines
}

async function visitAll(page: Page, slowdown: number) {
  await takeNavigation(page)
  await page.addInitScript(watchChanges)
  await signIn(page)
  await page.waitForTimeout(READY)
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Performance.enable')
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  const lines: string[] = []
  for (const [title, name] of Object.entries(screens)) {
    const visits: string[] = []
    for (let round = 0; round < 2; round++) {
      await page.waitForTimeout(HOME)
      visits.push((await visit(page, devTools, name)).join(' / '))
      await leaveScreens(page)
    }
    lines.push(`    ${title}: ${visits.join(', ')}`)
  }
  return lines
}

async function visit(page: Page, devTools: CDPSession, name: string) {
  const before = await scriptTime(devTools)
  const begin = await page.evaluate(() => {
    window.watch.longestTask = 0
    return performance.now()
  })
  await openScreen(page, name, stops[name]!)
  await rest(page)
  const { lastChange, longestTask } = await page.evaluate(() => window.watch)
  return [lastChange - begin, (await scriptTime(devTools)) - before, longestTask].map(Math.round)
}

async function scriptTime(devTools: CDPSession) {
  const { metrics } = await devTools.send('Performance.getMetrics')
  return metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000
}

declare global {
  interface Window {
    watch: { lastChange: number; longestTask: number }
  }
}

/** Counts new and changed views and texts. Movements alone don't count. */
function watchChanges() {
  const watch = { lastChange: performance.now(), longestTask: 0 }
  window.watch = watch
  new MutationObserver(() => {
    watch.lastChange = performance.now()
  }).observe(document, { childList: true, characterData: true, subtree: true })
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) watch.longestTask = Math.max(watch.longestTask, duration)
  }).observe({ entryTypes: ['longtask'] })
}

const rest = (page: Page) =>
  page.waitForFunction((pause) => performance.now() - window.watch.lastChange > pause, REST, { polling: 100 })
