import { existsSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { quit, run } from './run.mjs'

export const root = fileURLToPath(new URL('..', import.meta.url))

/** Prepares a fresh clone. Each command calls it first, so this file and run.mjs may only use Node.js itself. */
export async function setUp() {
  process.chdir(root)
  checkNode()
  if (hasAllPackages()) return
  console.log('Installing packages, about a minute …')
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { isQuiet: true }).catch((error) =>
    quit(`The packages could not be installed: ${reasonOf(error.output)}`),
  )
}

function checkNode() {
  const { engines } = readJson('package.json')
  const needed = engines.node.replace('>=', '')
  const [major, minor] = process.versions.node.split('.').map(Number)
  const [neededMajor, neededMinor] = needed.split('.').map(Number)
  if (major < neededMajor || (major === neededMajor && minor < neededMinor)) {
    quit(`Orvela needs Node.js ${needed} or newer; this is ${process.versions.node}.`)
  }
}

/** True if all packages are installed in the versions of the lock file. npm keeps a list of them in node_modules. */
function hasAllPackages() {
  const installedList = 'node_modules/.package-lock.json'
  if (!existsSync(installedList)) return false
  const installed = readJson(installedList).packages
  return Object.entries(readJson('package-lock.json').packages).every(
    // Optional packages are missing if they don't fit the machine.
    ([folder, { version, optional }]) => !folder || optional || installed[folder]?.version === version,
  )
}

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'))

/** The reason for which a command failed, as its output tells it. */
export function reasonOf(output) {
  if (/ENOSPC|no space left/i.test(output)) return 'the disk is full.'
  if (/ENOTFOUND|ECONNREFUSED|ETIMEDOUT|EAI_AGAIN|network/i.test(output)) {
    return `the package registry can't be reached.\n\n${output}`
  }
  return `\n\n${output}`
}
