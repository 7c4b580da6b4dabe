/*
 * Turns one Fastify request into one reply. The input is gathered into a flat set of strings, find
 * picks the answer from them, and a test control, if there is one, may reply in its place.
 * Otherwise the session is opened and the answer runs; what it returns or throws decides the form
 * of the reply. Unknown calls get status 404 and unexpected errors 500.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import type { Find } from './answers'
import { FileReply, Refusal, type UploadedFile } from './area'
import { log } from './log'
import { endedSession, openSession } from './sessions'
import type { TestControl } from './testControl'

/** Answers a call: reads its fields, finds the answer, and gives refusals the form that belongs to the path. */
export async function respond(find: Find, request: FastifyRequest, reply: FastifyReply, control: TestControl | null) {
  const path = pathOf(request)
  const { fields, files } = await readInput(request)
  try {
    const { answer, operation, params } = find(fields)
    if (!answer) return refuseUnknown(request, reply, control, operation)
    // Comes before openSession, so a steered reply needs no login.
    const steered = await control?.steer(path, operation, params)
    if (steered) return reply.code(steered.status ?? 200).send(steered.body ?? '')

    const session = openSession(request, reply)
    const { advisor } = session
    const call = { method: request.method, path, params, json: request.body ?? null, files }
    // An answer that is a plain function requires a logged-in advisor. One that also serves
    // visitors is an object with anyone, which may find advisor empty.
    if (typeof answer === 'function' && !advisor) return endedSession(path)
    const result = await (typeof answer === 'function'
      ? answer({ ...call, advisor: advisor! })
      : answer.anyone({ ...call, advisor, session }))
    return result instanceof FileReply ? reply.type(result.type).send(result.content) : (result ?? {})
  } catch (error) {
    // No status is set here: a refusal is an ordinary reply with the reason in its body.
    if (error instanceof Refusal) return refusalBody(path, error)
    log.error(`${request.method} ${path}`, error)
    return reply.code(500).send({ status: 'error', message: '服务器开小差了，请稍后再试' })
  }
}

export function refuseUnknown(
  request: FastifyRequest,
  reply: FastifyReply,
  control: TestControl | null,
  operation?: string,
) {
  // Without an operation only the path remains, with no trailing space.
  const asked = [pathOf(request), operation].filter(Boolean).join(' ')
  control?.noteUnknown(pathOf(request), operation)
  log.warn(`No area answers ${request.method} ${asked}`)
  return reply.code(404).send({ status: 'fail', errorCode: 404, message: `没有这个接口：${asked}` })
}

const pathOf = ({ url }: FastifyRequest) => url.split('?')[0] ?? ''

function refusalBody(path: string, { message, errorCode }: Refusal) {
  return path.startsWith('/fundmobile/mobile/')
    ? { errorCode, RETURN: { FLAG: 'F', MSG: message } }
    : { status: 'fail', errorCode, message }
}

async function readInput(request: FastifyRequest) {
  const files: UploadedFile[] = []
  const parts: Record<string, unknown> = {}
  if (request.isMultipart()) {
    for await (const part of request.parts()) {
      if (part.type === 'field') parts[part.fieldname] = part.value
      else {
        const { fieldname: field, filename: name, mimetype: type } = part
        files.push({ field, name, type, content: await part.toBuffer() })
      }
    }
  }
  const body = typeof request.body === 'object' ? request.body : {}
  // Later sources win: an id in the route replaces one from the form, the body or the query.
  const sent = { ...(request.query as object), ...body, ...parts, ...(request.params as object) }
  const fields: Record<string, string> = {}
  for (const [name, value] of Object.entries(sent)) {
    if (value === null || value === undefined) continue
    // Answers read strings only: 5 becomes '5' and [1] becomes '[1]', which they have to parse.
    fields[name] = typeof value === 'object' ? JSON.stringify(value) : String(value)
  }
  return { fields, files }
}
