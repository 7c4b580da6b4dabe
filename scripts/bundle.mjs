import { binary, quit, run } from './run.mjs'
import { reasonOf, setUp } from './setUp.mjs'

/** Builds the script for Android and iOS phones, compiled for Hermes. */
await setUp()
console.log('Building the Android and iOS bundles …')
const args = ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phones']
await run(binary('expo'), args, { isQuiet: true, env: { CI: '1' } }).catch((error) =>
  quit(`The bundles could not be built: ${reasonOf(error.output)}`),
)
console.log('They lie in dist/phones.')
