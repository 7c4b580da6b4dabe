/*
 * Turns the advisor's criteria into cells that are ready to draw, and holds the explaining texts
 * of the privileges. Each cell is a fixed title, code and grade merged with a part worked out by
 * one of two helpers: counted for amounts, service for flags. The helpers decide whether the
 * privilege is active and pick the coloured or the grey icon to match. The texts are a separate
 * table, read by code when a privilege is explained.
 */
import type { ImageSourcePropType } from 'react-native'
import { PrivilegeCode, type StarPrivilegeCriteria } from '@/core/requests/starAdvisor'
import { images } from '@/res'

/**
 * isActive comes from the criteria and not from a comparison with latestStar, which is a fixed
 * value for display.
 */
export type PrivilegeCell = {
  privilegeCode: PrivilegeCode
  title: string
  isActive: boolean
  /** The grade that unlocks it. */
  latestStar: string
  icon: ImageSourcePropType
  /** The amount that the advisor has, for privileges that are counted. */
  privilegeCount?: string
  /**
   * The counted privileges name their button themselves, whereas service sets 'open' for the
   * others.
   */
  button: 'owned' | 'claim' | 'open'
}

/** All privileges in rows of three. */
export function privilegeGrid(criteria: StarPrivilegeCriteria): PrivilegeCell[][] {
  const { groupSubscribeAward, tervaleHealthGiftsNum, bizcollegeGoldNum } = criteria
  // The order here is the order on the screen. There are eight privileges, so the last row has two
  // cells and must not be read as if it had three.
  return [
    [
      {
        ...counted(groupSubscribeAward, '%', images.icPrivilegeZhsgjl, images.icPrivilegeZhsgjlGrey),
        privilegeCode: PrivilegeCode.GroupAward,
        title: '组合申购奖励',
        latestStar: '2',
        button: 'owned',
      },
      {
        ...counted(tervaleHealthGiftsNum, '份', images.icPrivilegeJklb, images.icPrivilegeJklbGrey),
        privilegeCode: PrivilegeCode.HealthGifts,
        title: 'Tervale健康礼包',
        latestStar: '2',
        button: 'claim',
      },
      {
        ...counted(bizcollegeGoldNum, '', images.icPrivilegeKqsxjb, images.icPrivilegeKqsxjbGrey),
        privilegeCode: PrivilegeCode.CollegeGold,
        title: 'Tavric商学金币',
        latestStar: '2',
        button: 'claim',
      },
    ],
    [
      {
        ...service(criteria.exclusiveTouguServeGroup, images.icPrivilegeTgq, images.icPrivilegeTgqGrey),
        privilegeCode: PrivilegeCode.TouguServeGroup,
        title: '专属投顾群',
        latestStar: '3',
      },
      {
        ...service(criteria.exclusiveCustomerService, images.icPrivilegeKf, images.icPrivilegeKfGrey),
        privilegeCode: PrivilegeCode.CustomerService,
        title: '专属1V1客服',
        latestStar: '4',
      },
      {
        ...service(criteria.fundQualificationKaoZhengServe, images.icPrivilegeJckzfw, images.icPrivilegeJckzfwGrey),
        privilegeCode: PrivilegeCode.KaoZhengServe,
        title: '基从考证服务',
        latestStar: '3',
      },
    ],
    [
      {
        ...service(criteria.fundQualificationGuaKaoServe, images.icPrivilegeJcgkfw, images.icPrivilegeJcgkfwGrey),
        privilegeCode: PrivilegeCode.GuaKaoServe,
        title: '基金从业服务',
        latestStar: '4',
      },
      {
        ...service(criteria.briselClub, images.icPrivilegeXyjlb, images.icPrivilegeXyjlbGrey),
        privilegeCode: PrivilegeCode.BriselClub,
        title: 'Brisel俱乐部',
        latestStar: '5',
      },
    ],
  ]
}

/**
 * Null counts as zero. With the unit '份', 3 gives an active cell with "3份", while null or 0 gives
 * a grey one with "0份".
 */
function counted(count: number | null, unit: string, activeIcon: ImageSourcePropType, grayIcon: ImageSourcePropType) {
  const isActive = (count ?? 0) > 0
  return { isActive, icon: isActive ? activeIcon : grayIcon, privilegeCount: `${count ?? 0}${unit}` }
}

/**
 * The flag is a string, and any value other than '1' gives the grey icon. The const assertion
 * keeps button as the literal 'open'; widened to string it would not fit PrivilegeCell.
 */
function service(flag: string, activeIcon: ImageSourcePropType, grayIcon: ImageSourcePropType) {
  const isActive = flag === '1'
  return { isActive, icon: isActive ? activeIcon : grayIcon, button: 'open' } as const
}

/**
 * Partial on purpose: the three counted privileges have no text here. A new cell built with
 * service needs an entry, or its explanation is blank.
 */
const contents: { [code in PrivilegeCode]?: string } = {
  [PrivilegeCode.TouguServeGroup]:
    '由集团总部投顾、集团专属客服和机构投顾，直接向二星级及以上财富顾问提供专业化的辅导和服务。',
  [PrivilegeCode.CustomerService]: '集团总部专属客服全程指导',
  [PrivilegeCode.KaoZhengServe]:
    '集团总部在线全程指导督学，帮助星级财富顾问更轻松考取专业证书，提升专业水平，获得专业身份。',
  [PrivilegeCode.GuaKaoServe]:
    '通过基金从业考试后，可以申请将从业资格挂靠在公司，获得执业证书，进而在协会官网可公开查询。',
  [PrivilegeCode.IpForgeResource]:
    '享受集团总部提供的个人IP打造资源，以文章/视频形式投放外部权威媒体和集团自媒体，增强行业影响力。',
  [PrivilegeCode.BriselClub]: '成为Brisel俱乐部会员，免费参与集团总部每年组织的年度线下高端活动。',
}

/**
 * Gives an empty string for a code without an entry, so the result can be rendered directly.
 */
export const generatePrivilegeContent = (code: PrivilegeCode) => contents[code] ?? ''
