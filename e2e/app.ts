import assert from 'node:assert/strict'
import { mkdirSync } from 'node:fs'
import path from 'node:path'
import { after, before, test as nodeTest } from 'node:test'
import { type Browser, type BrowserContext, chromium, type Frame, type Locator, type Page } from 'playwright-core'
import { findChromium, tsxHelper } from '../scripts/chromium.mjs'
import { createServer } from '../server/app'
import type { SeenRequest, Steering } from '../server/testControl'
import { openSignIn, signIn } from './signIn'
import { patience, until } from './until'

export { until }

const pictures = 'dist/e2e'
const phoneSize = { width: 390, height: 844 }

export type App = {
  /** A phone's screen with the app. It is still empty: begin with `signIn()` or `page.goto('/')`. */
  page: Page
  /** Opens the app and signs an advisor in. Without a phone number it is the one with thousands of friends. */
  signIn(phone?: string): Promise<void>
  /** Opens the sign-in screen without the pictures that are shown at the start. */
  openSignIn(): Promise<void>
  servers: Servers
  /** The errors so far that would make the test fail at its end. */
  troubles(): Promise<string[]>
}

let browser: Browser
let origin: string
let stopServer: () => Promise<void>

before(async () => {
  const { server } = await createServer({ site: path.resolve(process.env.SITE ?? 'dist/web'), isTest: true })
  origin = await server.listen({ port: 0, host: '127.0.0.1' })
  stopServer = () => server.close()
  browser = await chromium.launch({ executablePath: await findChromium(), args: ['--no-sandbox'] })
})
after(async () => {
  await browser?.close()
  await stopServer?.()
})

/**
 * A test with a new phone and freshly started servers. It fails if the page reports an error, if the servers get a
 * request that they don't know, and if anything is requested from the internet.
 */
export function test(name: string, run: (app: App) => Promise<void>) {
  nodeTest(name, { timeout: 180_000 }, async () => {
    await tell('/__test/reset')
    const context = await browser.newContext({ baseURL: origin, viewport: phoneSize, hasTouch: true, locale: 'zh-CN' })
    context.setDefaultTimeout(patience)
    await context.addInitScript(tsxHelper)
    await context.addInitScript(keepNotices)
    const troublesOfPage = watchTroubles(context)
    const troubles = async () => {
      const unknown = (await servers.requests()).filter(({ isKnown }) => !isKnown)
      return [...troublesOfPage, ...unknown.map((each) => `No area answers ${each.path}`)]
    }
    const page = await context.newPage()
    try {
      await run({ page, signIn: (phone) => signIn(page, phone), openSignIn: () => openSignIn(page), servers, troubles })
      assert.deepEqual(await troubles(), [])
    } catch (error) {
      const picture = path.join(pictures, `${name.replace(/[^\p{L}\d]+/gu, '-')}.png`)
      mkdirSync(pictures, { recursive: true })
      await page.screenshot({ path: picture }).catch(() => {}) // the page may be gone
      console.error(`What the page looked like: ${picture}`, ...troublesOfPage)
      throw error
    } finally {
      await context.close()
    }
  })
}

/** Waits until the page shows what is expected, up to half a minute. */
export function expect(locator: Locator) {
  return {
    toBeVisible: () => locator.waitFor({ state: 'visible' }),
    toBeHidden: () => locator.waitFor({ state: 'hidden' }),
    toHaveText: (text: string | RegExp) => locator.filter({ hasText: text }).waitFor(),
    toHaveCount: (count: number) => until(async () => assert.equal(await locator.count(), count)),
    toHaveValue: (value: string) => until(async () => assert.equal(await locator.inputValue(), value)),
  }
}

type Name = string | RegExp

/**
 * Finds something on the screen in front. Covered screens stay in the page, but invisible. A text must be the complete
 * name.
 */
const inFront = (page: Page, role: 'button' | 'textbox' | 'tab', name: Name) =>
  page.getByRole(role, { name, exact: typeof name === 'string' }).filter({ visible: true })

export const button = (page: Page, name: Name) => inFront(page, 'button', name).last()
export const field = (page: Page, name: Name) => inFront(page, 'textbox', name).last()
export const tab = (page: Page, name: Name) => inFront(page, 'tab', name).last()
export const press = (page: Page, name: Name) => button(page, name).click()
export const back = (page: Page) => press(page, '返回')

/** Touches a field left of its text, as the cursor stays there in fields that don't move it to the end. */
async function touch(input: Locator) {
  if (await input.evaluate((element) => element === document.activeElement)) return // a double tap would select a word
  await input.tap({ position: { x: 2, y: 2 } })
  await input.page().evaluate(() => new Promise((moved) => setTimeout(moved))) // the cursor moves right after the touch
}

/**
 * Types as hands do: key by key, where the touch has put the cursor. `old` is the part of the text that is deleted
 * first, also key by key. `fill` replaces the whole text at once, and misses what goes wrong between two keys.
 */
export async function type(page: Page, name: Name, text: string, old = '') {
  const input = field(page, name)
  await touch(input)
  if (old) {
    const value = await input.inputValue()
    const end = value.lastIndexOf(old) + old.length
    await page.keyboard.press('End')
    for (let place = value.length; place > end; place--) await page.keyboard.press('ArrowLeft')
    for (const _letter of old) await page.keyboard.press('Backspace')
  }
  await page.keyboard.type(text)
}

export async function paste(page: Page, name: Name, text: string) {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), text)
  await touch(field(page, name))
  await page.keyboard.press('ControlOrMeta+V')
}

/** Leaves the app as it is until the next day. */
export async function comeBackTomorrow(page: Page) {
  await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 86_400_000))
  await page.evaluate(() => window.phone?.raise('return_to_app'))
}

declare global {
  interface Window {
    notices: string[]
  }
}

function keepNotices() {
  window.notices = []
  new MutationObserver((changes) => {
    for (const { addedNodes } of changes)
      for (const node of Array.from(addedNodes))
        if (node instanceof Element && node.role === 'status') window.notices.push(node.textContent ?? '')
  }).observe(document, { childList: true, subtree: true })
}

/**
 * Waits for a message with this text. It may have disappeared already, as a slow machine could look for it too late.
 */
export const notice = (page: Page | Frame, text: string) =>
  until(async () => {
    const isTold = await page.evaluate((text) => {
      const place = window.notices.findIndex((each) => each.includes(text))
      return window.notices.splice(0, place + 1).length > 0
    }, text)
    assert.ok(isTold, `No notice says ${text}`)
  })

/** Presses a button again after a second, because buttons ignore a second press that follows too quickly. */
export async function pressAgain(button: Locator, clickCount = 1) {
  await button.page().waitForTimeout(1000)
  await button.click({ clickCount })
}

/** Sends the held reply of a path and gives the page time to draw what follows from it. */
export async function releaseLate({ page, servers }: Pick<App, 'page' | 'servers'>, path: string) {
  const reply = page.waitForResponse((response) => response.url().endsWith(path))
  await servers.release(path)
  await (await reply).finished()
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))))
}

type Servers = typeof servers
const servers = {
  /** Changes the next replies of a path: `next('/wd/WdNotice/wdNoticePage', { delay: 500 })`. */
  next: (path: string, steering: Omit<Steering, 'path'>) => tell('/__test/replies', { path: full(path), ...steering }),
  /** With a star grade, a guide to the grades covers 我的 at its first visit. */
  withoutStarGrade: () => tell('/__test/replies', { path: full('/star/detail'), times: 99, status: 500, body: {} }),
  /** Waits for a held reply and sends it: the oldest one, or the one that `nth` names. */
  release: (path: string, nth = 0) => until(() => tell('/__test/release', { path: full(path), nth })),
  /** The requests so far, of one path or of all. */
  async requests(path?: string): Promise<SeenRequest[]> {
    const query = path ? `?path=${encodeURIComponent(full(path))}` : ''
    return (await (await fetch(`${origin}/__test/requests${query}`)).json()) as SeenRequest[]
  },
  /** The current picture code, which a test can't read in the picture. */
  pictureCode: () =>
    until(async () => {
      const code = await (await fetch(`${origin}/__test/picture-code`)).text()
      assert.ok(code, 'No picture code has been drawn')
      return code
    }),
  /** The code of the latest text message. */
  textCode: () =>
    until(async () => {
      const messages = (await (await fetch(`${origin}/__host/messages`)).json()) as { text: string }[]
      const code = /\d{6}/.exec(messages.at(-1)?.text ?? '')?.[0]
      assert.ok(code, 'No text message has arrived')
      return code
    }),
}

const full = (path: string) =>
  /^\/(fundmobile|wechat|check-custom|documents)/.test(path) ? path : `/fundmobile/rest${path}`

async function tell(path: string, body: object = {}) {
  const headers = { 'Content-Type': 'application/json' }
  const reply = await fetch(origin + path, { method: 'POST', headers, body: JSON.stringify(body) })
  assert.ok(reply.ok, `${path}: ${await reply.text()}`)
}

function watchTroubles(context: BrowserContext): string[] {
  const troubles: string[] = []
  context.on('weberror', (error) => troubles.push(String(error.error().stack)))
  context.on('console', (message) => {
    // Many tests refuse replies on purpose, and some are about scripts that mustn't run.
    if (message.type() === 'error' && !/^(Failed to load resource|Blocked script execution)/.test(message.text()))
      troubles.push(message.text())
  })
  void context.route(
    (url) => url.protocol.startsWith('http') && url.origin !== origin,
    (route) => {
      troubles.push(`Asked the internet for ${route.request().url()}`)
      return route.abort()
    },
  )
  return troubles
}
