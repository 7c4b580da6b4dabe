import { chromium } from 'playwright-core'
import { measureFriendsTab } from './friendsTab'
import { measureLongList } from './longList'
import { measureStartUp } from './startUp'
import { measureVisits } from './visits'

/** To measure something else, add a function that takes the browser and returns lines to print. */
const measurements = [measureStartUp, measureVisits, measureLongList, measureFriendsTab]

async function main() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM, args: ['--no-sandbox'] })
  for (const measure of measurements) console.log((await measure(browser)).join('\n'))
  await browser.close()
}

main().catch((error: unknown) => {
  console.error(error)
  process.exit(1)
})
