/*
 * Holds the award lists as data and turns a ranking into the grades to show. A category leads to
 * its entry in lists, which names a kind, and the kind supplies grades and medals. The place of a
 * grade in its array is what a row's tagName refers to, so the order of the arrays carries
 * meaning. Tabs, tips and figures are looked up by the same category.
 */
import type { ImageSourcePropType } from 'react-native'
import type { HonorRankItem } from '@/core/requests/honorRoll'
import { conversionUnit } from '@/platform/formatters'
import { images } from '@/res'

/** The last grade of every list: close to an award, without one. */
const RUNNERS_UP = '一步之遥'

type Grade = [title: string, tip: string]
/**
 * Both arrays run in parallel: the medal at an index belongs to the grade at that index.
 */
type Kind = { medals: ImageSourcePropType[]; grades: Grade[] }

/**
 * Kinds with three awards share this array too. Their fourth grade is the runners-up, which never
 * gets a medal, so the bronze one goes unused there.
 */
const medals = [
  images.icOrvelaDiamondMedal,
  images.icOrvelaGoldMedal,
  images.icOrvelaSilverMedal,
  images.icOrvelaBroMedal,
]

/** The grades of each kind of list, the best first. */
const kinds = {
  planner: {
    medals,
    grades: [
      ['钻石理财师', '个人新增折标规模1-3名'],
      ['金牌理财师', '个人新增折标规模4-10名'],
      ['银牌理财师', '个人新增折标规模11-20名'],
      ['铜牌理财师', '个人新增折标规模21-30名'],
      [RUNNERS_UP, '个人新增折标规模31-50名'],
    ],
  },
  studio: {
    medals: [images.icRoomDiamondMedal, images.icRoomGoldMedal, images.icRoomSilverMedal, images.icRoomBronzeMedal],
    grades: [
      ['钻石财富工作室', '工作室新增折标规模1-3名'],
      ['金牌财富工作室', '工作室新增折标规模4-6名'],
      ['银牌财富工作室', '工作室新增折标规模7-10名'],
      ['铜牌财富工作室', '工作室新增折标规模11-15名'],
      [RUNNERS_UP, '工作室新增折标规模16-20名'],
    ],
  },
  manager: {
    medals: [images.icManagerDiamond, images.icManagerDiamond, images.icManagerDiamond],
    grades: [
      ['钻石经理人', '所辖区域新增折标规模TOP1'],
      ['金牌经理人', '所辖区域新增折标规模2-3名'],
      ['银牌经理人', '所辖区域新增折标规模4-5名'],
      [RUNNERS_UP, '所辖区域新增折标规模6-10名'],
    ],
  },
  fc: {
    medals,
    grades: [
      ['钻石FC', '所辖区域新增折标规模TOP1'],
      ['金牌FC', '所辖区域新增折标规模2-3名'],
      ['银牌FC', '所辖区域新增折标规模4-6名'],
      ['铜牌FC', '所辖区域新增折标规模7-10名'],
      [RUNNERS_UP, '所辖区域新增折标规模11-20名'],
    ],
  },
  talentScout: {
    medals,
    grades: [
      ['钻石伯乐奖', '新增有效工作室TOP1'],
      ['金牌伯乐奖', '新增有效工作室2-3名'],
      ['银牌伯乐奖', '新增有效工作室4-5名'],
      [RUNNERS_UP, '新增有效工作室6-10名'],
    ],
  },
  roundTable: {
    medals,
    grades: [
      ['顶级会员TOT', '佣金收入大于￥1,191,000'],
      ['高级会员COT', '￥595,500＜佣金收入≤￥1,191,000'],
      ['普通会员MDRT', '￥198,500＜佣金收入≤￥595,500'],
      [RUNNERS_UP, '￥150,000＜佣金收入≤￥198,500'],
    ],
  },
  globalAllocation: {
    medals,
    grades: [
      ['钻石全球配置奖', '首年保费TOP1'],
      ['金牌全球配置奖', '首年保费TOP2-3'],
      ['银牌全球配置奖', '首年保费TOP4-5'],
      [RUNNERS_UP, '首年保费TOP6-10'],
    ],
  },
  familyOffice: {
    medals,
    grades: [
      ['钻石家办服务奖', '新增家办设立件数1-3名'],
      ['金牌家办服务', '新增家办设立件数4-6名'],
      ['银牌家办服务', '新增家办设立件数7-10名'],
      [RUNNERS_UP, '新增家办设立件数 11-20 名'],
    ],
  },
} satisfies Record<string, Kind>

/**
 * The kind must be a key of kinds, so a misspelt one fails to compile. This works because
 * satisfies checks that object without widening its keys to string. A line break in a name splits
 * the tab's label in two.
 */
type HonorList = { name: string; kind: keyof typeof kinds; tip: string }

/**
 * Used in three places that must agree: the key in lists, the titles without a prefix and the
 * figure counted in cases.
 */
const FAMILY_OFFICE = 'JIABAN_SERVICE_LIST'
const FC_TIP = '方案期间内，FC督导区域新增折标规模排名入围本奖项'
const FUND_AMOUNT = '新增基金折标规模=新增证券类私募基金折标规模+新增公募非货基折标规模；'

/**
 * The Record type promises an entry for every string, but a category may be missing here. Readers
 * therefore guard the lookup: an unknown list has an empty name and tip and no grades.
 */
const lists: Record<string, HonorList> = {
  BK_LCS_LIST: {
    name: '优秀\n理财师',
    kind: 'planner',
    tip: `BK理财师累计新增折标规模≥300万者入围本奖项；\n${FUND_AMOUNT}`,
  },
  CF_LCS_LIST: {
    name: '优秀\n理财师',
    kind: 'planner',
    tip: `Brevant理财师新增折标规模≥1200万者入围本奖项；\n${FUND_AMOUNT}`,
  },
  BK_GROUP_LIST: {
    name: '优秀\n理财工作室',
    kind: 'studio',
    tip: 'BK工作室新增折标规模年度累计≥600万以上入围本奖项',
  },
  CF_GROUP_LIST: {
    name: '优秀\n理财工作室',
    kind: 'studio',
    tip: 'Brevant工作室新增折标规模年度累计≥2000万以上入围本奖项',
  },
  BK_MANAGER_LIST: { name: '优秀\n经理人', kind: 'manager', tip: 'BK机构达成盈亏平衡的可入围' },
  CF_MANAGER_LIST: { name: '优秀\n经理人', kind: 'manager', tip: '分公司年度达成盈亏平衡' },
  BK_FC_LIST: { name: '优秀FC', kind: 'fc', tip: FC_TIP },
  CF_FC_LIST: { name: '优秀FC', kind: 'fc', tip: FC_TIP },
  BOLE_LIST: {
    name: '伯乐奖',
    kind: 'talentScout',
    tip: 'Brevant财富管理部（即FAOT管辖的财富管理部）与签署私人银行家计划的财富工作室。\n统计口径：2023年分公司财富管理部拿到伯乐奖金金额',
  },
  GLOBAL_MILLION_LIST: {
    name: '全球百万圆桌',
    kind: 'roundTable',
    tip: '奖励对象为当年度率先达成以上奖励标准的前Tavric集团认证30位人员\n统计口径：基金业务推荐绩效+创新业务首佣，不包含账户绩效及其他收入',
  },
  GLOBAL_CONFIG_LIST: {
    name: '全球配置',
    kind: 'globalAllocation',
    tip: '方案期间内，首年保费≥10万美金的特殊创新业务者入围本奖项',
  },
  [FAMILY_OFFICE]: {
    name: '家办服务奖',
    kind: 'familyOffice',
    tip: '入围对象为：Tavric家办价值凭证奖励计划享受人员\n以在2023年度完成新设立家办件数排名，统计口径以价值凭证奖励计划为准',
  },
}

export const getTabNameByCategory = (category: string) => lists[category]?.name ?? ''
export const getTabTipByTagName = (category: string) => lists[category]?.tip ?? ''

/**
 * The screen uses the title as the key of a card, so titles within one list have to differ.
 */
export type HonorGrade = { title: string; tip: string; medal: ImageSourcePropType | null; rows: HonorRankItem[] }

/** Groups a ranking by grade, the best first. Grades without winners and rows without a grade are left out. */
export function groupingDataByListTagName(category: string, ranking: HonorRankItem[]): HonorGrade[] {
  const list = lists[category]
  if (!list) return []
  // The annotation reads the entry as a plain Kind, which spares the code below from a union of
  // the separate shapes.
  const { grades, medals: ownMedals }: Kind = kinds[list.kind]
  // Tags count from 1 and are compared as strings: '4' in a manager list is index 3, the
  // runners-up, while '5' matches nothing and its row is dropped. Grades must be numbered before
  // the empty ones are filtered out, or the later ones would take the wrong tags and medals. Rows
  // keep the order of the ranking within a grade.
  return grades
    .map(([title, tip], index) => ({
      title: category === FAMILY_OFFICE ? title : `入围${title}`,
      tip,
      medal: title === RUNNERS_UP ? null : (ownMedals[index] ?? null),
      rows: ranking.filter(({ tagName }) => tagName === String(index + 1)),
    }))
    .filter(({ rows }) => rows.length > 0)
}

/** The figure that decides the rank, with its unit. */
export const rankFigure = (category: string, { orderNum, amount }: HonorRankItem) =>
  category === FAMILY_OFFICE ? `${orderNum || '--'}件` : `${conversionUnit(amount)}万`
