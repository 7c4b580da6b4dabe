import type { CustomerInfo, InvestPlanRoot, PriFundProposal } from '@/core/requests/customerDetail'

/** The number of running automatic investments; -1 while it is unknown. */
export function calculateInvestPlanCount(root: InvestPlanRoot | null): number {
  if (!root) return -1
  return [root.cashAccount, root.financeAccount, root.persionAccount]
    .flatMap((account) => [
      account?.fundPlanList,
      account?.groupPlanList,
      account?.walletPlanList,
      account?.hsGroupPlanList,
    ])
    .reduce((count, plans) => count + (plans?.length ?? 0), 0)
}

export type HoldAssetSlice = { label: string; value: number; color: string }

type Holdings = Pick<CustomerInfo, 'smTotal' | 'jjsTotal'> & {
  custAsset: Pick<CustomerInfo['custAsset'], 'totalAsset'>
}

/** The friend's holdings by kind. The exchange platform is shown only with the permission for it. */
export function parseHoldAssetPieData(
  { custAsset, smTotal, jjsTotal }: Holdings,
  canSeeExchange: boolean,
): HoldAssetSlice[] {
  const slices = [{ label: 'Tavric基金', value: custAsset.totalAsset ?? 0, color: '#1DA5FC' }]
  if (smTotal && smTotal > 0) slices.push({ label: '私募基金', value: smTotal, color: '#21CF57' })
  if (canSeeExchange) slices.push({ label: '金交所', value: jjsTotal ?? 0, color: '#F1C128' })
  return slices
}

/** Private funds have a slice of their own and don't count here. */
export function holdAssetTotal({ custAsset, jjsTotal }: Omit<Holdings, 'smTotal'>, canSeeExchange: boolean) {
  return (custAsset.totalAsset ?? 0) + (canSeeExchange ? (jjsTotal ?? 0) : 0)
}

/** The share of the suggested amount that the friend has, from 0 to 1. */
export function reachedShare(current: number | null, suggested: number | null): number {
  if (current === null || suggested === null || current <= 0) return 0
  return Math.min(1, current / suggested)
}

/** The proposal's title, or its advice without tags, entities and blanks. */
export function proposalText({ title, continue_advice }: Pick<PriFundProposal, 'title' | 'continue_advice'>): string {
  return title || continue_advice.replace(/<[^>]*>|&\w+;|\s/g, '')
}
