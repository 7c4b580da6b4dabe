import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { binary, quit, run } from './run.mjs'
import { reasonOf } from './setUp.mjs'

const site = 'dist/web'
const stamp = 'dist/web.stamp'
const sources = ['index.ts', 'app.json', 'babel.config.js', 'metro.config.js', 'package-lock.json', 'public', 'src']

/** Builds the browser app if one of its sources has changed, and returns its folder. */
export async function buildSite() {
  const current = fingerprint()
  if (existsSync(site) && existsSync(stamp) && readFileSync(stamp, 'utf8') === current) return site

  console.log('Building the browser app …')
  const fresh = `${site}.new`
  rmSync(fresh, { recursive: true, force: true })
  const args = ['export', '--platform', 'web', '--output-dir', fresh]
  await run(binary('expo'), args, { isQuiet: true, env: { CI: '1' } }).catch((error) =>
    quit(`The browser app could not be built: ${reasonOf(error.output)}`),
  )
  holdBackSharedScript(path.join(fresh, 'index.html'))
  rmSync(site, { recursive: true, force: true })
  renameSync(fresh, site)
  writeFileSync(stamp, current)
  return site
}

/**
 * The bundler puts the code that several screens share into a script that the page loads at its start, although the
 * first screens don't need it. This replaces it by a link, with which src/platform/sharedScript.web.ts loads the script
 * later.
 */
function holdBackSharedScript(page) {
  const shared = /<script src="([^"]*__common[^"]*)" defer><\/script>/
  writeFileSync(page, readFileSync(page, 'utf8').replace(shared, '<link id="shared-script" href="$1">'))
}

function fingerprint() {
  const hash = createHash('sha1')
  const add = (file) => {
    if (statSync(file).isDirectory()) for (const name of readdirSync(file).sort()) add(path.join(file, name))
    else if (!/\.test\.\w+$/.test(file)) hash.update(file).update(readFileSync(file))
  }
  for (const file of sources) add(file)
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  return hash.update(JSON.stringify(settings.sort())).digest('hex')
}
