import { readdirSync } from 'node:fs'
import path from 'node:path'
import { type Answer, type Answers, type Area, type OpenAnswer, readJson } from './area'

type Params = Record<string, string>
export type Found = {
  answer?: Answer | OpenAnswer
  /** The operation, for addresses that answer several of them. */
  operation?: string
  params: Params
}
/** Finds the answer for a call by its fields. */
export type Find = (params: Params) => Found

/** The answers of all areas, by path. */
export function loadAnswers(): Record<string, Find> {
  const rest: Answers = {}
  const paths: Answers = {}
  const service: Answers = {}
  const fundService: Answers = {}
  for (const area of loadAreas()) {
    add(rest, area.rest)
    add(paths, area.paths)
    add(service, area.service)
    add(fundService, area.fundService)
  }

  const finds: Record<string, Find> = {
    '/fundmobile/mobile/service': byServerId(service),
    '/fundmobile/mobile/fundService': byServerId(fundService),
    // Passes a call on to another path, whose fields come as a JSON text.
    '/wechat/api/planner': ({ path = '', params }) => ({
      operation: path,
      answer: rest[path],
      params: readJson(params),
    }),
  }
  for (const [name, answer] of Object.entries(rest)) paths[`/fundmobile/rest${name}`] = answer
  for (const [name, answer] of Object.entries(paths)) finds[name] = (params) => ({ answer, params })
  return finds
}

const byServerId =
  (operations: Answers): Find =>
  (params) => ({ operation: params.SERVERID ?? '', answer: operations[params.SERVERID ?? ''], params })

function loadAreas(): Area[] {
  const folder = path.join(__dirname, 'areas')
  const files = readdirSync(folder).filter((file) => file.endsWith('.ts'))
  return files.map((file) => (require(path.join(folder, file)) as { area: Area }).area)
}

function add(all: Answers, answers: Answers = {}) {
  for (const [name, answer] of Object.entries(answers)) {
    if (all[name]) throw new Error(`Two areas answer ${name}`)
    all[name] = answer
  }
}
