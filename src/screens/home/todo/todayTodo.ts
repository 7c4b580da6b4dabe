import type { TodayTodoCounts } from '@/core/requests/assistant'
import type { ImageName } from '@/res/images'

type TodayTodoKind = {
  count: keyof TodayTodoCounts
  title: string
  describe: (count: number) => string
  icon: ImageName
  /** Carried out at a touch. */
  action: string
}

/** The kinds of todo, the most urgent first. */
export const todayTodoKinds = [
  {
    count: 'countJiaoYiDongTai',
    title: '交易动态',
    describe: (count) => `有${count}位好友有进行交易`,
    icon: 'icTodoTradingDynamicNew',
    action: 'TradeDynamic',
  },
  {
    count: 'countDingTouKouKuanYuJing',
    title: '扣款提醒',
    describe: (count) => `明天有${count}位好友扣款`,
    icon: 'icTodoDeductRemindNew',
    action: 'DeductionRemind',
  },
  {
    count: 'countJiaoYiGenJin',
    title: '交易跟进',
    describe: (count) => `有${count}条交易需跟进`,
    icon: 'icTodoTradingFollowNew',
    action: 'TradeFollowRemind',
  },
  {
    count: 'countTouGuNotSign',
    title: '投顾未签约',
    describe: (count) => `有${count}位好友未签约投顾服务`,
    icon: 'icToduTouguNotSign',
    action: 'TouguNotSign',
  },
  {
    count: 'countSiMuBangShou',
    title: '私募帮手',
    describe: (count) => `有${count}条新进度`,
    icon: 'icTodoPrivateHelperNew',
    action: 'PrivateFundHelp',
  },
  {
    count: 'countShengRiTiXing',
    title: '生日提醒',
    describe: (count) => `有${count}位好友今天生日`,
    icon: 'icTodoBirthdayRemindNew',
    action: 'BirthdayRemind',
  },
  {
    count: 'countFengXianCePing',
    title: '风险测评到期',
    describe: (count) => `有${count}位好友风险测评需跟进`,
    icon: 'icTodoRiskTipNew',
    action: 'RiskExpire',
  },
  {
    count: 'countZhuCeKeHuZhuanHua',
    title: '注册好友转化',
    describe: (count) => `有${count}位注册好友待转化`,
    icon: 'icTodoRegisterTipNew',
    action: 'RegisterConvert',
  },
  {
    count: 'countSiMuCunXu',
    title: '私募存续',
    describe: (count) => `有${count}条新进度`,
    icon: 'icTodoPrivateExistenceNew',
    action: 'PrivateFundSubsist',
  },
  {
    count: 'countMarketingClues',
    title: '营销线索',
    describe: (count) => `素材被${count}位好友查看`,
    icon: 'icTodoYingxiao',
    action: 'MarketingClues',
  },
  {
    count: 'countNewestToDoToday',
    title: '精选获客素材',
    describe: (count) => `有${count}个新推荐的获客素材`,
    icon: 'icTodoFeaturedMaterial',
    action: 'SiftCustomerMaterials',
  },
] as const satisfies TodayTodoKind[]

export type TodayTodoItem = Pick<(typeof todayTodoKinds)[number], 'icon' | 'title' | 'action'> & { desc: string }

export function handleTodosData(counts: TodayTodoCounts | null): TodayTodoItem[] {
  if (!counts) return []
  return todayTodoKinds
    .filter(({ count }) => counts[count] > 0)
    .map(({ count, title, describe, icon, action }) => ({ icon, title, action, desc: describe(counts[count]) }))
}

type Band = [firstHour: number, text: string]

const shortGreetings: Band[] = [
  [19, '晚上好'],
  [14, '下午好'],
  [12, '中午好'],
  [9, '上午好'],
  [5, '早上好'],
  [0, '夜深了'],
]
const longGreetings: Band[] = [
  [19, '晚上好，今天有什么收获'],
  [18, '傍晚了，日落的时候适合下班回家'],
  [14, '下午好，有什么能够帮你吗'],
  [12, '中午好，小憩一下精神更好喔'],
  [9, '上午好，资讯和动态要看看吗'],
  [7, '早上好，工作再忙别忘了吃早餐'],
  [5, '起这么早，一定在为更好的生活努力吧'],
  [2, '你和我一样是不用睡觉的吗？'],
  [0, '夜深了，早点睡'],
]

const greetingAt = (hour: number, bands: Band[]) => bands.find(([firstHour]) => hour >= firstHour)?.[1] ?? ''

export const getTodayTodoWelcomeStr = (hour: number) => greetingAt(hour, shortGreetings)

export function getTodayTodoHello(realName: string | null | undefined, hour: number) {
  const greeting = greetingAt(hour, longGreetings)
  return realName ? `${realName}，${greeting}` : greeting
}
