import { createServer } from 'node:net'
import { quit } from './run.mjs'

/** Fails at once if the port is in use, before the long build. */
export function checkPort(port, host) {
  if (!Number.isInteger(port) || port < 1 || port > 65535) quit('PORT has to be a number from 1 to 65535.')
  return new Promise((resolve) => {
    const probe = createServer()
    probe.once('error', ({ code }) =>
      quit(
        code === 'EADDRINUSE'
          ? `Port ${port} is taken. Choose another, for example: PORT=8090 npm start`
          : `Port ${port} can't be opened (${code}).`,
      ),
    )
    probe.listen(port, host, () => probe.close(resolve))
  })
}
