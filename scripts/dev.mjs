import { watch } from 'node:fs'
import { createServer, request } from 'node:http'
import { connect } from 'node:net'
import { checkPort } from './port.mjs'
import { binary, start } from './run.mjs'
import { setUp } from './setUp.mjs'

/** Serves the app with fast refresh, and the stand-in server at the same address, as `npm start` does. */
const port = Number(process.env.PORT ?? 8080)
const bundlerPort = port + 1
const serverPort = port + 2

await checkPort(port, '127.0.0.1')
await setUp()
start(binary('expo'), ['start', '--port', String(bundlerPort)], {
  stdio: ['ignore', 'ignore', 'inherit'],
  env: { BROWSER: 'none' },
})

/**
 * Matches no request path, as those begin with a slash, so everything goes to the bundler until
 * the server has sent its roots.
 */
let serverPaths = /^$/
let server = startServer()
let restart
watch('server', { recursive: true }, () => {
  // One save can raise several events; only the last one within 100 ms leads to a restart.
  clearTimeout(restart)
  restart = setTimeout(() => {
    server.kill()
    server = startServer()
  }, 100)
})

function startServer() {
  const env = { PORT: String(serverPort), ADDRESS: `http://localhost:${port}` }
  const child = start(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env,
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  })
  // The message needs the 'ipc' channel above. With roots a and b the pattern is ^/(a|b), and on()
  // returns the child, which the watcher later kills.
  return child.on('message', ({ roots }) => {
    serverPaths = new RegExp(`^/(${roots.join('|')})`)
  })
}

const target = (url) => ({ host: '127.0.0.1', port: serverPaths.test(url) ? serverPort : bundlerPort })

const front = createServer((incoming, reply) => {
  const { method, url, headers } = incoming
  const onward = request({ ...target(url), method, path: url, headers }, (answer) => {
    reply.writeHead(answer.statusCode, answer.headers)
    answer.pipe(reply)
  })
  onward.on('error', () => reply.writeHead(503, { 'Retry-After': '1' }).end('Still starting, try again in a moment.'))
  incoming.pipe(onward)
})

// The bundler uses a socket to tell the page about changes.
front.on('upgrade', ({ method, url, rawHeaders }, socket, head) => {
  // Node hands over the bare socket here, so the request is written out again by hand. The raw
  // headers alternate between name and value: Host, x becomes "Host: x". The empty line ends them,
  // and head holds bytes that had already arrived.
  const onward = connect(target(url), () => {
    const headers = rawHeaders.map((text, index) => (index % 2 ? `${text}\r\n` : `${text}: `)).join('')
    onward.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`)
    onward.write(head)
    onward.pipe(socket).pipe(onward)
  })
  // Each side takes the other down. An error without a listener would end the whole process.
  onward.on('error', () => socket.destroy())
  socket.on('error', () => onward.destroy())
})
front.listen(port, '127.0.0.1')
