import { createServer } from 'node:net'
import { quit, start } from './run.mjs'
import { setUp } from './setUp.mjs'
import { buildSite } from './site.mjs'

const { PORT = '8080', HOST = '127.0.0.1' } = process.env

/** Said before minutes of building, not after. */
function checkPort() {
  return new Promise((resolve) => {
    const probe = createServer()
    probe.once('error', ({ code }) =>
      quit(
        code === 'EADDRINUSE'
          ? `Port ${PORT} is taken. Choose another, for example: PORT=8090 npm start`
          : `Port ${PORT} can't be opened (${code}).`,
      ),
    )
    probe.listen(Number(PORT), HOST, () => probe.close(resolve))
  })
}

await checkPort()
await setUp()
const site = await buildSite()
start(process.execPath, ['--import', 'tsx', 'server/main.ts'], { env: { SITE: site } }).on('close', process.exit)
