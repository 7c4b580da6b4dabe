import { findChromium } from './chromium.mjs'
import { run } from './run.mjs'
import { setUp } from './setUp.mjs'
import { buildSite } from './site.mjs'

/** Runs the measurements in bench/ and prints their figures. */
await setUp()
const env = { SITE: await buildSite(), CHROMIUM: await findChromium() }
await run(process.execPath, ['--import', 'tsx', 'scripts/bench/main.ts'], { env }).catch(() => process.exit(1))
