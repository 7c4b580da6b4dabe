import type { ImageSourcePropType } from 'react-native'
import type { FapAssessWarn } from '@/core/store/slices/fapExamineDetailById'
import { conversionUnit } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { images } from '@/res'

export const FapLevelKeep: Record<string, { badge: ImageSourcePropType; title: string }> = {
  即将晋升: { badge: images.icWarningTrophy, title: '恭喜您，即将晋升' },
  保级成功: { badge: images.icWarningTrophy, title: '恭喜您，保级成功' },
  未保级: { badge: images.icWarningSigh, title: '非常遗憾，您目前未保级' },
}

export function assessmentRows(warn: FapAssessWarn): { name: string; value: string }[] {
  const rows = [
    { name: `${warn.CURRENT_MONTH ?? ''}月新增账户数`, value: `${warn.USER_NEW ?? ''}人` },
    { name: '考核期交易规模', value: `${conversionUnit(warn.CHECK_INVEST_AMOUNT)}万` },
    { name: '考核期PAUM', value: `${conversionUnit(warn.PAUM_SEASON)}万` },
  ]
  if (warn.MODIFY_TYPE === '晋升') return rows
  return [...rows, { name: '距离晋升还需新增', value: `${conversionUnit(warn.LEVEL_UP_NEED)}万` }]
}

/** The digits of the days left; none if no day is left or the number is unknown. */
export function countdownDigits(days: Figure): string[] {
  return Number(days) > 0 ? [...String(days)] : []
}
