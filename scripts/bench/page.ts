/*
 * Gives the measurements what they share: a built page, a server for it and a browser page to open
 * it in. A measurement passes the folder from buildPage, or a finished site, to serve, and opens
 * the address inside withPage. It closes the server itself, while withPage closes its own context.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import type { Browser, Page } from 'playwright-core'
import { createServer } from '../../server/app'
import { tsxHelper } from '../chromium.mjs'
import { binary, run } from '../run.mjs'

/** Builds a file of this folder as an app for the browser. */
export async function buildPage(entry: string): Promise<string> {
  // For example, emptyApp.tsx goes to dist/bench/emptyApp, so the pages don't overwrite each
  // other.
  const folder = `dist/bench/${path.parse(entry).name}`
  mkdirSync(folder, { recursive: true })
  const output = ['--bundle-output', `${folder}/index.js`, '--assets-dest', folder]
  const args = ['export:embed', '--platform', 'web', '--dev', 'false', '--minify', 'true']
  await run(binary('expo'), [...args, '--entry-file', `scripts/bench/${entry}`, ...output], { isQuiet: true })
  const style = 'html, body, #root { height: 100%; margin: 0; display: flex; flex: 1 }'
  writeFileSync(
    `${folder}/index.html`,
    `<!doctype html><meta charset="utf-8"><link rel="icon" href="data:,"><style>${style}</style><div id="root"></div><script src="index.js"></script>`,
  )
  return folder
}

/**
 * Port 0 lets the system pick a free one, so several sites can be served at once, as startUp.ts
 * does.
 */
export async function serve(site: string) {
  const { server } = await createServer({ site: path.resolve(site) })
  const address = await server.listen({ port: 0, host: '127.0.0.1' })
  return { address, close: () => server.close() }
}

/** Opens a page with the size of a phone, without any stored data. */
export async function withPage<Result>(
  browser: Browser,
  work: (page: Page) => Promise<Result>,
  baseURL?: string,
): Promise<Result> {
  const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 } })
  try {
    await context.addInitScript(tsxHelper)
    // Without this await, finally would close the context while the work is still going on.
    return await work(await context.newPage())
  } finally {
    await context.close()
  }
}
