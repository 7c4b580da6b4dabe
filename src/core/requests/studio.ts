import { type Figures, type Reply, readFigures, readTexts, requestData, type Texts } from './requestData'

const studioFigures = [
  'allAmountYear',
  'monthAverageFee',
  'activeRateYear',
  'allAmountMonth',
  'managerNumMonth',
  'activeRateMonth',
] as const
const studioTexts = ['teamLeaderUserId', 'fzrName', 'shopmngTeamName'] as const
/** The advisor's studio, a team under one leader. Amounts are in yuan, rates fractions. */
export type WorkRoomData = Figures<(typeof studioFigures)[number]> & Texts<(typeof studioTexts)[number]>

/** Null for an advisor without a studio. */
export async function requestWorkRooMInfo(): Promise<WorkRoomData | null> {
  const studio = await requestData<Reply<keyof WorkRoomData>>('/wd/wdStudio/queryStudioInfo')
  return studio && { ...readFigures(studio, studioFigures), ...readTexts(studio, studioTexts) }
}
