import { figure, list, record, requestData, requestRecord, text } from './requestData'

/** A studio and its leader. */
const readStudio = record({
  MNG_TOTAL: figure,
  /** Friends who invest in portfolios. */
  INVEST_NUM: figure,
  /** Friends who hold portfolios. */
  STOCK_NUM: figure,
  /** In percent. */
  TEAM_RETENTION_RATE: figure,
  HEAD_PIC: text,
  USER_CNAME: text,
  /** The leader's groups, with commas between them. */
  TEAM_NAME: text,
})
export type StudioInfo = ReturnType<typeof readStudio>

export const requestStudioInfo = async () => readStudio(await requestRecord('/wd/partner/teamLeaderInfo'))

const readPlan = record({
  /** Friends whom the studio has won in the month. */
  CUSTOMER_NUM: figure,
  /** Active advisors. */
  LIVE_MNG_TOTAL: figure,
  PLAN_MONTH: text,
})
export type TeamPlanInfo = ReturnType<typeof readPlan>

export const requestPlanInfo = async () => readPlan(await requestRecord('/wd/partner/teamPlanToal'))

const readMember = record({ INVEST_NUM: figure, STOCK_NUM: figure, RETENTION_RATE: figure, USER_CNAME: text })
export type StudioMemberRow = ReturnType<typeof readMember>

export const requestStudioList = async () => list(readMember)(await requestData('/wd/partner/teamDataInfo'))
