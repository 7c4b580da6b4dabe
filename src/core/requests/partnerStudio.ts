import { type Figures, type Reply, readFigures, readTexts, requestData, requestRecord, type Texts } from './requestData'

const studioFigures = ['MNG_TOTAL', 'INVEST_NUM', 'STOCK_NUM', 'TEAM_RETENTION_RATE'] as const
const studioTexts = ['HEAD_PIC', 'USER_CNAME', 'TEAM_NAME'] as const
/**
 * A studio and its leader. Friends are counted who invest in portfolios and who hold them; the rate is in percent, and
 * commas stand between the names of the leader's groups.
 */
export type StudioInfo = Figures<(typeof studioFigures)[number]> & Texts<(typeof studioTexts)[number]>

export async function requestStudioInfo(): Promise<StudioInfo> {
  const studio = await requestRecord<Reply<keyof StudioInfo>>('/wd/partner/teamLeaderInfo')
  return { ...readFigures(studio, studioFigures), ...readTexts(studio, studioTexts) }
}

/** The friends whom the studio has won in a month, and its active advisors. */
export type TeamPlanInfo = Figures<'CUSTOMER_NUM' | 'LIVE_MNG_TOTAL'> & Texts<'PLAN_MONTH'>

export async function requestPlanInfo(): Promise<TeamPlanInfo> {
  const plan = await requestRecord<Reply<keyof TeamPlanInfo>>('/wd/partner/teamPlanToal')
  return { ...readFigures(plan, ['CUSTOMER_NUM', 'LIVE_MNG_TOTAL']), ...readTexts(plan, ['PLAN_MONTH']) }
}

const memberFigures = ['INVEST_NUM', 'STOCK_NUM', 'RETENTION_RATE'] as const
export type StudioMemberRow = Figures<(typeof memberFigures)[number]> & Texts<'USER_CNAME'>

export async function requestStudioList(): Promise<StudioMemberRow[]> {
  const members = await requestData<Reply<keyof StudioMemberRow>[]>('/wd/partner/teamDataInfo')
  return (members ?? []).map((row) => ({ ...readFigures(row, memberFigures), ...readTexts(row, ['USER_CNAME']) }))
}
