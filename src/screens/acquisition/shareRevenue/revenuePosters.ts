import type { ImageSourcePropType } from 'react-native'
import type { UserAssetInfo } from '@/core/requests/advisorFigures'
import { images } from '@/res'

/** The result that a poster shows. `titleWidth` is in 1080ths of the poster's width, and `name` is used in reports. */
export type RevenuePosterItem = {
  name: string
  titleSource: ImageSourcePropType
  titleWidth: number
  amount: number
  unit: '人' | '元' | ''
}

/** Advisors under compliance rules may not show amounts of money. */
export function revenuePosters(info: UserAssetInfo, isCompliant: boolean): RevenuePosterItem[] {
  const friends = { amount: info.TOTAL_CUSTOMER_NUM ?? 0, unit: '人' } as const
  if (isCompliant) {
    return [
      { ...friends, name: '累计邀请好友', titleSource: images.icTitleOneCompliance, titleWidth: 397 },
      {
        name: '好友满意度',
        titleSource: images.icTitleTwoCompliance,
        titleWidth: 356,
        amount: info.SATISFACTION ?? 0,
        unit: '',
      },
      {
        name: '好友热力值',
        titleSource: images.icTitleThreeCompliance,
        titleWidth: 357,
        amount: info.HOT_VALUE ?? 0,
        unit: '',
      },
    ]
  }
  return [
    { ...friends, name: '累计服务好友数', titleSource: images.icTitleOne, titleWidth: 455 },
    {
      name: '累计为好友盈利',
      titleSource: images.icTitleTwo,
      titleWidth: 453,
      amount: info.TOTAL_INCOME ?? 0,
      unit: '元',
    },
    {
      name: '累计新增资产规模',
      titleSource: images.icTitleThree,
      titleWidth: 488,
      amount: info.TOTAL_ASSET ?? 0,
      unit: '元',
    },
  ]
}

export const companyCultures = ['好友为本，金融向善', '诚实谨慎，远见卓越', '专注家庭资产配置的先行者']
export const officialOpinions = [images.icOpinionOne, images.icOpinionTwo, images.icOpinionThree]
