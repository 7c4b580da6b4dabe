import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { test as plainTest } from 'node:test'
import { type App, test } from './app'
import { managerStops, stops } from './stops'
import { isBlank, leaveScreens, openScreen, takeNavigation, watchReplies } from './tourGuide'

/** These open at the start. */
const starts = ['Main', 'Login', 'Splash']

plainTest('every screen is on the tour', () => {
  const table = readFileSync('src/app/routes.ts', 'utf8')
  const built = [...table.matchAll(/^ {2}\[\s*'(\w+)',\s*(?:async )?\(\)/gm)].map(([, name]) => name)
  assert.deepEqual(
    built.filter((name) => !starts.includes(name!) && !(name! in stops) && !(name! in managerStops)),
    [],
  )
})

const LEG = 20
const names = Object.keys(stops)
for (let first = 0; first < names.length; first += LEG) {
  const leg = names.slice(first, first + LEG)
  test(`the tour from ${leg[0]} to ${leg.at(-1)}`, (app) => visit(app, leg))
}

test('the tour of a manager', (app) => visit(app, Object.keys(managerStops), '16800000003'))

/** Opens one screen after the other. Reports those that stay blank, throw errors or get no reply. */
async function visit(app: App, leg: string[], phone?: string) {
  const { page, signIn, servers, troubles } = app
  await servers.next('/check-custom', { times: 9, body: { tipMessage: '今晚升级', blockMessage: '' } })
  await takeNavigation(page)
  const repliesCame = watchReplies(app)
  await signIn(phone)
  await repliesCame()
  const faults: string[] = []
  for (const name of leg) {
    const before = (await troubles()).length
    await openScreen(page, name, (stops[name] ?? managerStops[name])!)
    await repliesCame()
    if (await isBlank(page)) faults.push(`${name} is blank`)
    if (
      await page
        .getByText(/网络开小差/)
        .first()
        .isVisible()
    )
      faults.push(`${name} did not load`)
    await leaveScreens(page)
    faults.push(...(await troubles()).slice(before).map((trouble) => `${name}: ${trouble}`))
  }
  assert.deepEqual(faults, [])
}
