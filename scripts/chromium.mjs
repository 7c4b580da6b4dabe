import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { quit, run } from './run.mjs'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
const onMac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'

/** tsx adds calls of a helper to functions. Run this in a page first, as the helper doesn't exist there. */
export const tsxHelper = 'window.__name = (marked) => marked'

/** The path of the browser for the tests. It is installed from Debian's packages if that is possible. */
export async function findChromium() {
  const found = process.env.CHROMIUM || find()
  if (found) return found
  if (process.getuid?.() !== 0 || !onPath('apt-get')) {
    quit('The browser tests need Chromium: install it, or set CHROMIUM to where it lies.')
  }
  console.log('Installing Chromium …')
  const install = async (...args) => run('apt-get', args, { isQuiet: true, env: { DEBIAN_FRONTEND: 'noninteractive' } })
  try {
    await install('update')
    await install('install', '--yes', '--no-install-recommends', 'chromium')
  } catch (error) {
    quit(`Chromium could not be installed:\n\n${error.output}`)
  }
  return find()
}

const find = () => names.map(onPath).find(Boolean) || (existsSync(onMac) ? onMac : '')

function onPath(name) {
  try {
    return execFileSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' }).trim()
  } catch {
    return ''
  }
}
