import { existsSync, readdirSync } from 'node:fs'
import path from 'node:path'
import formBody from '@fastify/formbody'
import multipart from '@fastify/multipart'
import staticFiles from '@fastify/static'
import fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from 'fastify'
import { type Answer, type Answers, type Area, FileReply, type OpenAnswer, Refusal, type UploadedFile } from './area'
import { log } from './log'
import { endedSession, openSession } from './sessions'
import { createTestControl, type TestControl } from './testControl'

const MEGABYTE = 1024 * 1024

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
  const server = fastify({ bodyLimit: 30 * MEGABYTE, routerOptions: { maxParamLength: 500 } })
  await server.register(formBody, { bodyLimit: 30 * MEGABYTE })
  await server.register(multipart, { limits: { fileSize: 30 * MEGABYTE } })
  server.addContentTypeParser('*', (_request, _body, done) => done(null, null))

  const control = isTest ? createTestControl(server) : null
  const { paths, gateways } = gather(loadAreas())
  const answerWith = (find: (params: Record<string, string>) => { name?: string; answer?: Answer | OpenAnswer }) =>
    async function answer(request: FastifyRequest, reply: FastifyReply) {
      const input = await readInput(request)
      const found = find(input.params)
      if (!found.answer) return refuseUnknown(request, reply, control, found.name)
      return carryOut(found.answer, input, found.name, request, reply, control)
    }

  for (const [url, answer] of Object.entries(paths)) {
    server.route({ method: ['GET', 'POST', 'DELETE'], url, handler: answerWith(() => ({ answer })) })
  }
  for (const [url, operations] of Object.entries(gateways)) {
    const find = ({ SERVERID: name = '' }) => ({ name, answer: operations[name] })
    server.route({ method: ['GET', 'POST'], url, handler: answerWith(find) })
  }

  if (site && existsSync(site)) {
    // Names of built files carry their content's hash; the page that names them must be asked for each time.
    await server.register(staticFiles, {
      root: site,
      cacheControl: false,
      setHeaders: (reply, file) =>
        reply.setHeader('Cache-Control', file.endsWith('.html') ? 'no-cache' : 'public, max-age=31536000, immutable'),
    })
  }
  server.setNotFoundHandler((request, reply) => refuseUnknown(request, reply, control))
  const urls = [...Object.keys(paths), ...Object.keys(gateways)]
  return { server, roots: [...new Set(urls.map((url) => url.split(/[/:]/)[1] ?? ''))] }
}

function loadAreas(): Area[] {
  const folder = path.join(__dirname, 'areas')
  const files = readdirSync(folder).filter((file) => file.endsWith('.ts'))
  return files.map((file) => (require(path.join(folder, file)) as { area: Area }).area)
}

/** One table of paths and one of operations for each gateway; an answer given twice is a mistake. */
function gather(areas: Area[]) {
  const paths: Answers = {}
  const service: Answers = {}
  const fundService: Answers = {}
  const add = (table: Answers, answers: Answers = {}, prefix = '') => {
    for (const [name, answer] of Object.entries(answers)) {
      if (table[prefix + name]) throw new Error(`Two areas answer ${prefix}${name}`)
      table[prefix + name] = answer
    }
  }
  for (const area of areas) {
    add(paths, area.rest, '/fundmobile/rest')
    add(paths, area.paths)
    add(service, area.service)
    add(fundService, area.fundService)
  }
  return {
    paths,
    gateways: { '/fundmobile/mobile/service': service, '/fundmobile/mobile/fundService': fundService },
  }
}

type Input = { params: Record<string, string>; json: unknown; files: UploadedFile[] }

async function readInput(request: FastifyRequest): Promise<Input> {
  const files: UploadedFile[] = []
  const fields: Record<string, unknown> = {}
  if (request.isMultipart()) {
    for await (const part of request.parts()) {
      if (part.type === 'field') fields[part.fieldname] = part.value
      else
        files.push({
          field: part.fieldname,
          name: part.filename,
          type: part.mimetype,
          content: await part.toBuffer(),
        })
    }
  }
  const body = typeof request.body === 'object' ? request.body : {}
  const members = { ...(request.query as object), ...body, ...fields, ...(request.params as object) }
  const params = Object.fromEntries(
    Object.entries(members)
      .filter(([, value]) => value !== null && value !== undefined)
      .map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : String(value)]),
  )
  return { params, json: request.body ?? null, files }
}

async function carryOut(
  answer: Answer | OpenAnswer,
  input: Input,
  operation: string | undefined,
  request: FastifyRequest,
  reply: FastifyReply,
  control: TestControl | null,
) {
  const path = request.url.split('?')[0] ?? ''
  const steered = await control?.steer(path, operation, input.params)
  if (steered) return reply.code(steered.status ?? 200).send(steered.body ?? '')

  const session = openSession(request, reply)
  const { advisor } = session
  try {
    const call = { method: request.method, path, ...input }
    if (typeof answer === 'function' && !advisor) return endedSession(path)
    const result = await (typeof answer === 'function'
      ? answer({ ...call, advisor: advisor! })
      : answer.anyone({ ...call, advisor, session }))
    if (result instanceof FileReply) return reply.type(result.type).send(result.content)
    return result ?? {}
  } catch (error) {
    if (error instanceof Refusal) return refusalBody(path, error)
    log.error(`${request.method} ${path}${operation ? ` ${operation}` : ''}`, error)
    return reply.code(500).send({ status: 'error', message: '服务器开小差了，请稍后再试' })
  }
}

function refusalBody(path: string, { message, errorCode }: Refusal) {
  const isEnvelope = path.startsWith('/fundmobile/mobile/')
  return isEnvelope ? { errorCode, RETURN: { FLAG: 'F', MSG: message } } : { status: 'fail', errorCode, message }
}

function refuseUnknown(
  request: FastifyRequest,
  reply: FastifyReply,
  control: TestControl | null,
  operation: string | undefined = undefined,
) {
  const path = request.url.split('?')[0] ?? ''
  control?.noteUnknown(path, operation)
  log.warn(`No area answers ${request.method} ${path}${operation ? ` with SERVERID ${operation}` : ''}`)
  return reply
    .code(404)
    .send({ status: 'fail', errorCode: 404, message: `没有这个接口：${path} ${operation ?? ''}`.trim() })
}
