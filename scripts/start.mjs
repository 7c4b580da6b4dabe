/*
 * Checks the port before the slow setup and build, then runs the server with the built folder in
 * SITE.
 */
import { checkPort } from './port.mjs'
import { start } from './run.mjs'
import { setUp } from './setUp.mjs'
import { buildSite } from './site.mjs'

const { PORT = '8080', HOST = '127.0.0.1' } = process.env

await checkPort(Number(PORT), HOST)
await setUp()
const site = await buildSite()
start(process.execPath, ['--import', 'tsx', 'server/main.ts'], { env: { SITE: site } }).on('close', process.exit)
