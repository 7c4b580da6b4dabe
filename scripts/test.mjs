/*
 * Checks types and style, builds the browser app and runs the unit tests side by side, then runs
 * the browser tests on that build. An error thrown in a step is noted in `failedSteps`, so the
 * steps after it still run and the exit code is 1 at the end. The test counts come from report
 * files in dist, not from printed output.
 */
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { findChromium } from './chromium.mjs'
import { binary, run } from './run.mjs'
import { setUp } from './setUp.mjs'
import { buildSite } from './site.mjs'

const unitReport = 'dist/unit-tests.json'
const browserReport = 'dist/browser-tests.tap'
const failedSteps = []

async function step(name, work) {
  const begin = Date.now()
  try {
    await work()
    console.log(`✓ ${name} (${Math.round((Date.now() - begin) / 1000)} s)`)
  } catch (error) {
    failedSteps.push(name)
    console.log(`✗ ${name}\n${error.output ?? error.stack}`)
  }
}

async function testInBrowser() {
  // Builds nothing more if the step "Browser app" has just stamped the same sources; buildSite
  // then just returns the folder.
  const env = { CHROMIUM: await findChromium(), SITE: await buildSite() }
  const files = readdirSync('e2e')
    .filter((file) => file.endsWith('.e2e.ts'))
    .map((file) => `e2e/${file}`)
  const reporters = [
    ['spec', 'stdout'],
    ['tap', browserReport],
  ].flatMap(([name, to]) => [`--test-reporter=${name}`, `--test-reporter-destination=${to}`])
  await run(process.execPath, ['--import', 'tsx', '--test', '--test-concurrency=4', ...reporters, ...files], {
    isQuiet: true,
    env,
  })
}

/** Counts the tests in the reports of both runners. */
function countTests() {
  const read = (file, otherwise) => {
    try {
      return readFileSync(file, 'utf8')
    } catch {
      return otherwise // the runner didn't write its report, so its step has failed
    }
  }
  const { numPassedTests, numFailedTests } = JSON.parse(read(unitReport, '{"numPassedTests":0,"numFailedTests":0}'))
  // Reads a summary line of the TAP report: `# pass 12` gives 12, a missing report or line gives
  // 0.
  const inBrowser = (name) => Number(new RegExp(`^# ${name} (\\d+)$`, 'm').exec(read(browserReport, ''))?.[1] ?? 0)
  return {
    passed: numPassedTests + inBrowser('pass'),
    failed: numFailedTests + inBrowser('fail') + inBrowser('cancelled'),
  }
}

await setUp()
mkdirSync('dist', { recursive: true })
// Without this, a runner that ends before writing its report would be counted by its previous
// results.
for (const report of [unitReport, browserReport]) rmSync(report, { force: true })

await Promise.all([
  step('Types', () => run(binary('tsc'), ['--noEmit'], { isQuiet: true })),
  step('Lint', () => run(binary('biome'), ['check', '--error-on-warnings'], { isQuiet: true })),
  step('Browser app', buildSite),
  step('Unit tests', () => run(binary('jest'), ['--json', `--outputFile=${unitReport}`], { isQuiet: true })),
])
// Has to wait for the group above: both call buildSite, which deletes and refills the same
// dist/web.new.
await step('Browser tests', testInBrowser)

if (failedSteps.length) console.log(`Failed: ${failedSteps.join(', ')}`)
const { passed, failed } = countTests()
console.log(`${passed} passed, ${failed} failed`)
process.exit(failedSteps.length ? 1 : 0)
