/*
 * Turns the three goals of a diagnosis into cards, a headline and explanations. Everything is tied
 * together by position: holding assets comes first, balance second, performance third. The code
 * picks the wording, and any code but that of returns gets the texts for steady growth.
 */
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { shareOf, shareText } from '../accounts'
import type { CategoryDiagnosisResult } from './diagnosisRules'

/** A goal of the diagnosis; `index` is its place among the result's goals. */
export type DiagnosisGoalCard = { index: number; title: string; subTitle: string }

/**
 * The order must match the result's goals, as a card finds its goal by position alone.
 */
const steadyGoals = [
  ['配置稳健资产', '攻守兼备，控制风险优化收益'],
  ['稳健理财均衡', '资产波动较小，获得稳定收益'],
  ['产品业绩表现', '持仓风险低，收益表现稳定'],
] as const
const returnsGoals = [
  ['配置权益资产', '风格搭配，力争中长期收益'],
  ['权益理财均衡', '行业不集中，行业轮动风险小'],
  ['产品收益能力', '跑赢比较基准，获得超额收益'],
] as const

export function parseCarouselCardData(code: string, { goals }: CategoryDiagnosisResult) {
  const texts = code === ProductShelfCode.JTJR_ZQSY ? returnsGoals : steadyGoals
  // The index is set before the filtering, so with goals true, false, true the cards 0 and 2 are
  // achieved and card 1 is not.
  const cards = texts.map(([title, subTitle], index): DiagnosisGoalCard => ({ index, title, subTitle }))
  return {
    achievedData: cards.filter(({ index }) => goals[index]),
    unAchievedData: cards.filter(({ index }) => !goals[index]),
  }
}

/** Counts the reached and the open goals. The numbers stand between <b> and </b>. */
export function goalsHeadline(open: number): string {
  // Expects 0 to 3 open goals. The two ends have their own texts, so no count of zero is shown; 1
  // open goal reads as 2 reached and 1 open.
  if (open === 0) return '您已达成所有目标'
  if (open === 3) return '您有<b> 3 </b>项待优化目标'
  return `您已达成<b> ${3 - open} </b>项目标，有<b> ${open} </b>项待优化`
}

/** Explains each goal. */
export function explainGoals(code: string, asset: CustomerFamilyAsset): string[] {
  const suggested = shareText(shareOf(asset.financeAccountRatioInfoDTO, code).suggested)
  const { riskDesc } = asset.cLifeModuleDescDTO
  return code === ProductShelfCode.JTJR_ZQSY
    ? [
        '配置权益资产：指该用户的资产中追求收益类资产持仓金额＞0',
        `权益理财均衡：${riskDesc}投资者追求收益类资产配置${suggested}（±5%）`,
        '产品收益能力：指追求收益类资产所有持仓产品的近1年或近3年跑赢比较基准，且同类排名前50%',
      ]
    : [
        '配置稳健资产：指该用户的所有持仓资产中稳健增值类资产持仓金额＞0',
        `稳健理财均衡：${riskDesc}投资者稳健资产配置${suggested}（±5%）`,
        '产品业绩表现：指稳健增值类资产所有持仓产品的近1年或近3年跑赢比较基准，且同类排名前50%',
      ]
}
