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
  /** The built browser app, served from "/". */
  site?: string
  /** Opens the paths under "/__test", with which tests steer the replies. */
  isTest?: boolean
}

type StandIn = {
  server: FastifyInstance
  /** With what the paths begin that it answers; all others belong to the browser app. */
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
    // Names of built files carry their content's hash; the page that names them must be asked for each time.
    await server.register(staticFiles, {
      root: site,
      cacheControl: false,
      setHeaders: (reply, file) =>
        reply.setHeader('Cache-Control', file.endsWith('.html') ? 'no-cache' : 'public, max-age=31536000, immutable'),
    })
  }
  return { server, roots: [...new Set(Object.keys(answers).map((url) => url.split(/[/:]/)[1] ?? ''))] }
}
