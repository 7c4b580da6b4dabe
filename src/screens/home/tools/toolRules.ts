import { ApplicationCode } from '@/core/requests/applications'
import {
  TOOL_CODES_CUSTOMER,
  TOOL_CODES_EDUCATION,
  TOOL_CODES_OTHER,
  TOOL_CODES_STICKY,
  TOOL_ENTRYS_NUM,
} from './toolEntries'

/** The tools that the advisor saved and may still use, filled up with the usual ones. */
export function homeToolCodes(savedCodes: readonly string[] | undefined, canOpenDataBoard: boolean): string[] {
  const codes = (savedCodes ?? []).filter(
    (code) => code !== ApplicationCode.FundHealthDiagnosis && (code !== ApplicationCode.DataBoard || canOpenDataBoard),
  )
  const missing = TOOL_CODES_STICKY.filter((code) => !codes.includes(code))
  return [...codes, ...missing.slice(0, Math.max(0, TOOL_ENTRYS_NUM - codes.length))]
}

export type ToolRights = { hasStudio: boolean; canOpenDataBoard: boolean; hasTechnologyContract: boolean }

/** Every tool that the advisor may use, by category. */
export function toolCategories({ hasStudio, canOpenDataBoard, hasTechnologyContract }: ToolRights) {
  const team = [
    hasStudio && ApplicationCode.Studio,
    canOpenDataBoard && ApplicationCode.DataBoard,
    ApplicationCode.MarketingProgram,
  ].filter((code) => code !== false)
  const other = [...TOOL_CODES_OTHER, ...(hasTechnologyContract ? [ApplicationCode.Technology] : [])]
  return [
    { category: '获客', codes: TOOL_CODES_CUSTOMER },
    { category: '团队', codes: team },
    { category: '教育成长', codes: TOOL_CODES_EDUCATION },
    { category: '其他', codes: other },
  ]
}
