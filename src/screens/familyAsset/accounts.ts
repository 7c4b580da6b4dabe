import { sortBy } from 'es-toolkit/array/sortBy'
import type { CustomerFamilyAsset, FamilyAssetHolding } from '@/core/requests/customerFamilyAsset'
import { type FamilyAssetTheme, ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { images } from '@/res'

const { JTJR_WJZZ: STEADY, JTJR_ZQSY: RETURNS, JTJR_LHQY: CASH } = ProductShelfCode

/** The pictures and colours of each part of the family account. `icon.top` is meant for a screen 375 wide. */
const looks = {
  [STEADY]: {
    title: images.icAccountThemeTitle2,
    icon: { source: images.icAccountThemeIcon2, width: 140, height: 153, top: 54 },
    card: { picture: images.icAssetMainCardWjzz, badge: '#FFF9E2', label: '#FFB218', line: '#F3EFE2' },
    recommendation: '#F7F9FF',
  },
  [RETURNS]: {
    title: images.icAccountThemeTitle3,
    icon: { source: images.icAccountThemeIcon3, width: 141, height: 145, top: 56 },
    card: { picture: images.icAssetMainCardZqsy, badge: '#E2EAFF', label: '#5474D1', line: '#F0F2FF' },
    recommendation: '#FFFBF8',
  },
  [CASH]: {
    title: images.icAccountThemeTitle1,
    icon: { source: images.icAccountThemeIcon1, width: 134, height: 179, top: 66 },
    card: { picture: images.icAssetMainCardLhqy, badge: '#FFF1EA', label: '#F38A38', line: '#F9EEE7' },
    recommendation: '#F0F8FF',
  },
}

/** The company may add parts that this version doesn't know. They are treated like steady growth. */
export const lookOf = (code: string) => looks[code as ProductShelfCode] ?? looks[STEADY]

const order: string[] = [STEADY, RETURNS, CASH]
export const inOrder = (themes: FamilyAssetTheme[]) =>
  sortBy(themes, [({ categoryCode }) => order.indexOf(categoryCode)])

export type Account = {
  total: number | null
  latestProfit: number | null
  allProfit: number | null
  holdings: FamilyAssetHolding[]
}

/** One part of a friend's family account. */
export function accountOf(asset: CustomerFamilyAsset, code: string): Account {
  const held = (type: string) => asset.financeAccountList.filter(({ assetType }) => assetType === type)
  switch (code) {
    case CASH:
      return {
        total: asset.cashTotalAsset,
        latestProfit: asset.cashPreviousProfit,
        allProfit: asset.cashAccumulatedProfit,
        holdings: asset.cashList,
      }
    case RETURNS:
      return {
        total: asset.jqFinanceAccountTotalAsset,
        latestProfit: asset.jqPreviousProfit,
        allProfit: asset.jqAccumulatedProfit,
        holdings: held('jq'),
      }
    default:
      return {
        total: asset.wjFinanceAccountTotalAsset,
        latestProfit: asset.wjPreviousProfit,
        allProfit: asset.wjAccumulatedProfit,
        holdings: held('wj'),
      }
  }
}

type Ratios = CustomerFamilyAsset['financeAccountRatioInfoDTO']

/**
 * The actual and the suggested share of steady growth or returns, in percent of the money that isn't cash. The
 * deviation is NaN, which is neither large nor small, while one of them is unknown.
 */
export function shareOf({ currentWj, suggestWj, currentJq, suggestJq }: Ratios, code: string) {
  const [current, suggested] = code === RETURNS ? [currentJq, suggestJq] : [currentWj, suggestWj]
  const isKnown = current !== null && suggested !== null
  // Without the rounding 60.3 would be a little less than 5 away from 55.3.
  return { current, suggested, deviation: isKnown ? Number((current - suggested).toFixed(4)) : Number.NaN }
}

export const shareText = (percent: number | null) => (percent === null ? '--' : `${percent}%`)

/** The codes of a friend's holdings for steady growth ("wj") or returns ("jq"). */
export function heldCodes(holdings: CustomerFamilyAsset['financeAccountList'], type: 'wj' | 'jq') {
  const codes = (kind: string) =>
    holdings
      .filter(({ assetType, fundType }) => assetType === type && fundType === kind)
      .map(({ fundCode }) => fundCode)
  return { fundCodeList: codes('1'), comCodeList: codes('2') }
}
