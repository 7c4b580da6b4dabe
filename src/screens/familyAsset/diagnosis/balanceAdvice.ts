/*
 * Turns the gaps between held and suggested shares into a recommended part of the account and into
 * the texts about it. A gap is in percent points and positive when too much is held. One function
 * picks the direction from both gaps, two others word the advice with the valuation of shares or
 * the risk level, and the headline states the suggested share. The functions keep no state, and
 * null or an empty text means that there is nothing to advise.
 */
import type { CustomerFamilyAsset } from '@/core/requests/customerFamilyAsset'
import type { IndexValuation } from '@/core/requests/familyAssetAnalysis'
import { ProductShelfCode } from '@/core/requests/familyAssetThemes'
import { shareOf, shareText } from '../accounts'

const { JTJR_WJZZ: STEADY, JTJR_ZQSY: RETURNS } = ProductShelfCode

/**
 * The part of the account to invest in, judged by the deviation of the given part. `isSameShelfCode` tells whether
 * steady growth and returns lead to the same part.
 */
export function parseRecommendShelfCode(code: string, ratios: CustomerFamilyAsset['financeAccountRatioInfoDTO']) {
  // Both picks are needed whatever the code is, since the flag compares them. They also count as
  // the same when both are null.
  const steadyPick = pick(shareOf(ratios, STEADY).deviation, STEADY, RETURNS)
  const returnsPick = pick(shareOf(ratios, RETURNS).deviation, RETURNS, STEADY)
  return {
    recommendShelfCode: code === RETURNS ? returnsPick : steadyPick,
    isSameShelfCode: steadyPick === returnsPick,
  }
}

/**
 * Too much of the own part leads to the other one, too little to the own: 8 gives other, -8 gives
 * own, and exactly 5 or -5 gives null. NaN fails both comparisons and gives null too.
 */
function pick(deviation: number, own: ProductShelfCode, other: ProductShelfCode): ProductShelfCode | null {
  if (deviation > 5) return other
  return deviation < -5 ? own : null
}

const LARGE_CAPS = '000300'

/** The valuation of shares by their index, from "1" (cheap) to "3" (expensive). Empty when unknown. */
export const parseValueStatus = (indices: IndexValuation[] | undefined) =>
  indices?.find(({ valuationIndexCode }) => valuationIndexCode === LARGE_CAPS)?.valuationStatus ?? ''

const TOO_LITTLE = '当前持仓低于建议占比，可增配稳健资产，降低整体配置波动'
const TOO_MUCH = '当前持仓高于建议占比，可增配追求收益类资产，扩大账户整体收益空间；'
const steadyAdvices: Record<string, { below: string; above: string }> = {
  '1': {
    below: `${TOO_LITTLE}。`,
    above: `${TOO_MUCH}目前权益市场估值较低，建议您积极关注市场机会，或通过定投方式逐步增配。`,
  },
  '2': {
    below: `${TOO_LITTLE}。`,
    above: `${TOO_MUCH}目前权益市场估值相对合理，建议您通过定投方式，或待权益市场回调后逐步增配。`,
  },
  '3': {
    below: `${TOO_LITTLE}；同时，目前权益市场估值相对较高，建议您可将部分的权益类资产配置转换为稳健资产配置。`,
    above: `${TOO_MUCH}但目前权益市场估值相对较高，建议您通过定投方式，或待权益市场回调后逐步增配。`,
  },
}

export function steadyAdvice(deviation: number, valueStatus: string): string {
  // The number turns back into a key, so "3" finds the third entry. A status without an entry
  // leaves the advice undefined, which ends as an empty text below.
  const advice = steadyAdvices[Number(valueStatus)]
  if (deviation > 5) return advice?.above ?? ''
  return deviation < -5 ? (advice?.below ?? '') : ''
}

export function returnsAdvice(deviation: number, riskLevel: string): string {
  // Without this check NaN would fail the comparison with 0 and end in one of the texts about
  // holding too little.
  if (Number.isNaN(deviation)) return ''
  if (deviation > 0) return '当前持仓比例高于建议占比，建议将部分追求收益类资产转换为稳健型资产，降低整体持仓的波动。'
  return ['4', '5'].includes(riskLevel) && deviation < -5
    ? '当前持仓比例低于建议占比，建议可通过定投方式或多笔买入的方式逐步配置权益类资产，稳健参与市场投资机会。'
    : '当前持仓比例低于建议占比，建议可通过定投方式配置权益类资产，稳健参与市场投资机会。'
}

type Friend = { riskLevel: string; riskDesc: string }

/** The suggestion for a friend's risk type, with the important words between <b> and </b>. */
export function balanceHeadline(code: string, { riskLevel, riskDesc }: Friend, suggested: number | null): string {
  const share = shareText(suggested)
  // Any code other than that of returns gets the text for steady growth.
  if (code !== RETURNS) return `您是<b> ${riskDesc} </b>投资者，稳健增值类资产建议占比为<b> ${share}</b>`
  // Levels 1 to 3 have their own words; every other level gets these, which suit a high tolerance
  // of risk.
  const [bearing, purpose] = returnsPurposes[riskLevel] ?? [
    '风险承受能力较强',
    '通过精选权益配置，获取市场中长期的投资收益。',
  ]
  return `<b>${riskDesc} </b>投资者，${bearing}，建议配置不超过<b> ${share} </b>的权益类资产，${purpose}`
}

const weak = ['风险承受能力较弱', '适度博取市场上升带来的弹性收益。'] as const
const returnsPurposes: Record<string, readonly [string, string]> = {
  '1': weak,
  '2': weak,
  '3': ['具备一定的风险承受能力', '通过均衡配置，获取市场中长期的投资收益。'],
}
