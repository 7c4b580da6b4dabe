import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import type { PeriodAnalysis, ProductAnalysis, ProductIncomeAnalysis } from '@/core/requests/familyAssetAnalysis'
import { readFigure } from '@/platform/money'
import { accountOf, shareOf } from '../accounts'

/** A weak product among the holdings. In its reason, the period stands between <e> and </e>. */
export type WeakProduct = Pick<ProductAnalysis, 'fundCode' | 'fundName' | 'groupUrl'> & {
  kind: 'fund' | 'group'
  reason: string
}
/** The diagnosis of steady growth or returns. */
export type CategoryDiagnosisResult = {
  /** Each goal is true when it is reached. */
  goals: [hasAssets: boolean, isBalanced: boolean, doesWell: boolean]
  weakProducts: WeakProduct[]
}

/** From this deviation on a share is out of balance, in percent points. */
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

/** The number of bad signs that make a product weak. A fund needs all four. */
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

/** The label on the card of steady growth or returns. */
export function parsedDiagnosisResult(result: CategoryDiagnosisResult, total: number | null): string {
  if (!total) return '未配置'
  const open = calculateParsedResult(result)
  return open > 0 ? `${open}项待完善` : '配置合理'
}

/** The label on the card of the cash. Empty while a figure is unknown. */
export function cashAccountDiagnosis(current: number | null, suggested: number | null): string {
  if (current === 0 && suggested !== 0) return '未配置'
  if (current === null || suggested === null) return ''
  if (current === suggested) return '配置合理'
  return current > suggested ? '预留过多' : '预留过少'
}
