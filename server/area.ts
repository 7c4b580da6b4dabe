import type { Advisor } from './data/advisors'

/**
 * The answers of the stand-in server.
 *
 * Every file in `areas/` exports one `area`; the server finds it by itself. An area lists its answers by the path or
 * the SERVERID that the app sends:
 *
 *   export const area: Area = {
 *     rest: {
 *       '/wd/dynamic/unreadStatistics': ({ advisor }) => ok({ TXZS_UNREAD: unreadReminders(advisor).length }),
 *       '/wd/customerGroup/groupUpdate/:id': ({ params }) => ok(renameGroup(params.id, params.groupName)),
 *       '/wd/WdNotice/wdNoticePage': (call) => ok(page(call, notices())),
 *     },
 *     service: { SHOP0006: (call) => gateway({ rows: logins(call.params.user_id) }) },
 *   }
 *
 * An answer needs a signed-in advisor unless `anyone(...)` stands around it; others are told that their session is over.
 * `refuse('…')` ends an answer with the sentence that the app shows. What an area changes, it keeps in `state()` of
 * data/state.ts, so that a reset brings back the first day.
 */
export type Area = {
  /** Paths below "/fundmobile/rest", without this beginning. ":name" matches any one part of a path. */
  rest?: Answers
  /** Operations of "/fundmobile/mobile/service", by SERVERID. */
  service?: Answers
  /** Operations of "/fundmobile/mobile/fundService", by SERVERID. */
  fundService?: Answers
  /** Any other path, written in full. */
  paths?: Answers
}

export type Answers = Record<string, Answer | OpenAnswer>
/** The result is sent as JSON, unless it is a `file(...)`. */
export type Answer = (call: Call) => unknown
export type OpenAnswer = { anyone: (call: OpenCall) => unknown }

export type Call = {
  method: string
  path: string
  /**
   * The fields of the form or JSON body, the query of the address, and the named parts of the path. All values are
   * texts.
   */
  params: Record<string, string>
  /** The whole JSON body, for requests whose values aren't all texts. */
  json: unknown
  files: UploadedFile[]
  advisor: Advisor
}
export type OpenCall = Omit<Call, 'advisor'> & { advisor: Advisor | null; session: Session }
export type UploadedFile = { field: string; name: string; type: string; content: Buffer }
export type Session = {
  readonly id: string | null
  /** Signs the advisor in and returns the id of the new session. */
  start(advisor: Advisor): string
  end(): void
  newPictureCode(): string
  isRightPictureCode(code: string | undefined): boolean
}

export const anyone = (answer: OpenAnswer['anyone']): OpenAnswer => ({ anyone: answer })

/** The usual reply of the paths under "/fundmobile/rest". */
export const ok = (data?: unknown, message = '') => ({ status: 'success', errorCode: 1, message, data })

/** The reply of operations with a SERVERID: `gateway({ rows, total })`, `gateway({ DATA })`, or with other members. */
export const gateway = (reply: { rows?: unknown[]; DATA?: unknown; [member: string]: unknown } = {}) => ({
  RETURN: { FLAG: 'T', MSG: '', ...reply },
})

export class Refusal extends Error {
  constructor(
    message: string,
    readonly errorCode: number | string,
  ) {
    super(message)
  }
}

/** Ends the answer with a message that the app shows. The reply has the form that belongs to the called path. */
export function refuse(message: string, errorCode: number | string = 0): never {
  throw new Refusal(message, errorCode)
}

export class FileReply {
  constructor(
    readonly type: string,
    readonly content: string | Buffer,
  ) {}
}

/** A reply that is not JSON, such as a picture or a web page. */
export const file = (type: string, content: string | Buffer) => new FileReply(type, content)

const pageKeys = ['page', 'pageNum', 'pageNo', 'PAGE_NO']
const sizeKeys = ['rows', 'pageSize', 'PAGE_SIZE', 'size']

/** The requested page of the rows, whatever the area calls the page number. Page 0 is the first one as well. */
export function page<Row>({ params }: Pick<Call, 'params'>, rows: readonly Row[]): { total: number; rows: Row[] } {
  const read = (keys: string[], otherwise: number) => Number(keys.map((key) => params[key]).find(Boolean)) || otherwise
  const size = read(sizeKeys, 20)
  const start = (Math.max(1, read(pageKeys, 1)) - 1) * size
  return { total: rows.length, rows: rows.slice(start, start + size) }
}

/** A list or record that the app sent as JSON text in a form field. */
export function readJson<T>(text: string | undefined): T {
  try {
    return JSON.parse(text ?? '') as T
  } catch {
    return refuse('参数格式有误')
  }
}
