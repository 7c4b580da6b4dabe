import { spawn } from 'node:child_process'

/** Keeps tools from using the internet for anything other than packages. */
const environment = {
  ...process.env,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  NODE_NO_WARNINGS: '1',
}

/** Runs a program until it ends. With `isQuiet` nothing is printed, and an error has the output in `output`. */
export function run(program, args, { isQuiet = false, env = {} } = {}) {
  return new Promise((resolve, reject) => {
    const child = start(program, args, { env, stdio: isQuiet ? ['ignore', 'pipe', 'pipe'] : 'inherit' })
    let output = ''
    for (const stream of [child.stdout, child.stderr]) {
      stream?.on('data', (text) => {
        output += text
      })
    }
    child.on('error', reject)
    child.on('close', (code) =>
      code === 0 ? resolve(output) : reject(Object.assign(new Error(`${program} failed`), { output, code })),
    )
  })
}

/** Starts a program that keeps running until this one ends. */
export function start(program, args, { env = {}, ...options } = {}) {
  const child = spawn(program, args, { stdio: 'inherit', env: { ...environment, ...env }, ...options })
  const end = () => child.kill()
  process.once('exit', end)
  child.once('close', () => process.off('exit', end))
  return child
}

/** Installed programs are run without npx, which would look for newer versions. */
export const binary = (name) => `node_modules/.bin/${name}`

export function quit(sentence) {
  console.error(sentence)
  process.exit(1)
}

process.on('SIGINT', () => process.exit(130))
process.on('SIGTERM', () => process.exit(143))
