/*
 * Starts the server with settings from the environment and prints how to sign in as the first
 * advisor. A failed start ends the process with code 1.
 */
import path from 'node:path'
import { createServer } from './app'
import { allAdvisors } from './data/advisors'
import { log } from './log'

const { PORT = '8080', HOST = '127.0.0.1', ADDRESS = `http://localhost:${PORT}`, SITE, TEST_CONTROL } = process.env

async function main() {
  const { server, roots } = await createServer({ site: SITE && path.resolve(SITE), isTest: TEST_CONTROL === '1' })
  await server.listen({ port: Number(PORT), host: HOST })
  // process.send exists only if a parent process opened a message channel.
  process.send?.({ roots })
  const { phone, password } = allAdvisors()[0]!
  log.info(`\nOrvela runs at ${ADDRESS}\nSign in with ${phone} and the password ${password}\n`)
}

main().catch((error: unknown) => {
  console.error(error)
  process.exit(1)
})
