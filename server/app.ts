import { existsSync } from 'node:fs'
import formBody from '@fastify/formbody'
import multipart from '@fastify/multipart'
import staticFiles from '@fastify/static'
import fastify, { type FastifyInstance } from 'fastify'
import { loadAnswers } from './answers'
import { refuseUnknown, respond } from './respond'
import { createTestControl } from './testControl'

const LARGEST_UPLOAD = 30 * 1024 * 1024

export type ServerOptions = {
  /** The folder of the built browser app, which is served at "/". */
  site?: string
  /** Opens the paths under "/__test", by which tests control the replies. */
  isTest?: boolean
}

type StandIn = {
  server: FastifyInstance
  /** The beginnings of the paths that the servers answer. All others belong to the browser app. */
  roots: string[]
}

export async function createServer({ site, isTest = false }: ServerOptions): Promise<StandIn> {
  const server = fastify({ bodyLimit: LARGEST_UPLOAD, routerOptions: { maxParamLength: 500 } })
  await server.register(formBody, { bodyLimit: LARGEST_UPLOAD })
  await server.register(multipart, { limits: { fileSize: LARGEST_UPLOAD } })
  server.addContentTypeParser('*', (_request, _body, done) => done(null, null))

  const control = isTest ? createTestControl(server) : null
  const answers = loadAnswers()
  for (const [url, find] of Object.entries(answers)) {
    const method = ['GET', 'POST', 'DELETE']
    server.route({ method, url, handler: (request, reply) => respond(find, request, reply, control) })
  }
  server.setNotFoundHandler((request, reply) => refuseUnknown(request, reply, control))

  if (site && existsSync(site)) {
    // The names of built files change with their content, but the page that loads them must be requested each time.
    await server.register(staticFiles, {
      root: site,
      cacheControl: false,
      setHeaders: (reply, file) =>
        reply.setHeader('Cache-Control', file.endsWith('.html') ? 'no-cache' : 'public, max-age=31536000, immutable'),
    })
  }
  return { server, roots: [...new Set(Object.keys(answers).map((url) => url.split(/[/:]/)[1] ?? ''))] }
}
