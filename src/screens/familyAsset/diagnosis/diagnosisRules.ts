import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import type { PeriodAnalysis, ProductAnalysis, ProductIncomeAnalysis } from '@/core/requests/familyAssetAnalysis'
import { readFigure } from '@/platform/money'
import { accountOf, shareOf } from '../accounts'

/** A held product that does badly. The time that shows it stands between <e> and </e> in the reason. */
export type WeakProduct = Pick<ProductAnalysis, 'fundCode' | 'fundName' | 'groupUrl'> & {
  kind: 'fund' | 'group'
  reason: string
}
/** What steady growth or returns reach and what they don't. */
export type CategoryDiagnosisResult = {
  /** Something is held, it is the right part of the money, and none of its products does badly. */
  goals: [hasAssets: boolean, isBalanced: boolean, doesWell: boolean]
  weakProducts: WeakProduct[]
}

/** From here on a share is out of balance, in percent points. */
const TOLERANCE = 5

export function parseProductIncomeAnalysis(
  asset: CustomerFamilyAsset,
  code: string,
  { funds, groups }: ProductIncomeAnalysis,
): CategoryDiagnosisResult {
  const hasAssets = (accountOf(asset, code).total ?? 0) > 0
  const { deviation } = shareOf(asset.financeAccountRatioInfoDTO, code)
  const weakProducts = [
    ...groups.flatMap((group) => findPoorProduct(group, 'group')),
    ...funds.flatMap((fund) => findPoorProduct(fund, 'fund')),
  ]
  return {
    goals: [hasAssets, Math.abs(deviation) < TOLERANCE, hasAssets && weakProducts.length === 0],
    weakProducts,
  }
}

/** How many bad signs make a product weak: a fund needs all of them. */
const signsNeeded = { fund: 4, group: 2 }

function findPoorProduct({ periods, ...product }: ProductAnalysis, kind: WeakProduct['kind']): WeakProduct[] {
  const reasons = ['近1年', '近3年'].flatMap((cycle) =>
    poorReasons(periods.find(({ fundCycle }) => fundCycle === cycle)),
  )
  if (reasons.length < signsNeeded[kind]) return []
  return [{ ...product, kind, reason: reasons[Math.floor(Math.random() * reasons.length)]! }]
}

function poorReasons(period: PeriodAnalysis | undefined): string[] {
  if (!period) return []
  const { fundCycle, ratio, baseRatio, fundRank } = period
  const [place, peers] = fundRank.split('/').map(readFigure)
  const reasons: string[] = []
  if (ratio !== null && baseRatio !== null && ratio < baseRatio) {
    reasons.push(`本产品<e>${fundCycle}</e>的整体表现一般，未跑赢比较基准，可能拉低您的账户收益。`)
  }
  if (place && peers && place / peers > 0.5) {
    reasons.push(`本产品<e>${fundCycle}</e>的同类排名较落后，产品业绩无突出表现，可能会拉升整体账户风险。`)
  }
  return reasons
}

export const calculateParsedResult = ({ goals }: CategoryDiagnosisResult) =>
  goals.filter((isAchieved) => !isAchieved).length

/** What the card of steady growth or returns says about it. */
export function parsedDiagnosisResult(result: CategoryDiagnosisResult, total: number | null): string {
  if (!total) return '未配置'
  const open = calculateParsedResult(result)
  return open > 0 ? `${open}项待完善` : '配置合理'
}

/** What the card of the cash says; nothing when it can't be told. */
export function cashAccountDiagnosis(current: number | null, suggested: number | null): string {
  if (current === 0 && suggested !== 0) return '未配置'
  if (current === null || suggested === null) return ''
  if (current === suggested) return '配置合理'
  return current > suggested ? '预留过多' : '预留过少'
}
