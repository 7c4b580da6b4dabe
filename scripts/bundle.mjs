import { mkdirSync, rmSync } from 'node:fs'
import { binary, quit, run } from './run.mjs'
import { reasonOf, setUp } from './setUp.mjs'

/**
 * Has a folder for each system, with the script compiled for Hermes and the pictures at the places where React Native
 * looks for them.
 */
const folder = 'dist/phones'
const scripts = { android: 'index.android.bundle', ios: 'main.jsbundle' }

await setUp()
console.log('Building the Android and iOS bundles …')
rmSync(folder, { recursive: true, force: true })
await Promise.all(Object.keys(scripts).map(build)).catch((error) =>
  quit(`The bundles could not be built: ${reasonOf(error.output)}`),
)
console.log(`They lie in ${folder}.`)

async function build(system) {
  const to = `${folder}/${system}`
  mkdirSync(to, { recursive: true })
  const args = ['--platform', system, '--entry-file', 'index.ts', '--dev', 'false', '--bytecode']
  const places = ['--bundle-output', `${to}/${scripts[system]}`, '--assets-dest', to]
  await run(binary('expo'), ['export:embed', ...args, ...places], { isQuiet: true, env: { CI: '1' } })
}
