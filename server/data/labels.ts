/*
 * Matches friends to labels by their stage plus a test on their trades, plans, holdings or stock,
 * and builds the strategies that advisors can share. A lifecycle label carries its own test,
 * `fits`; a warning label has none, since its stage alone decides. Strategies are derived from
 * both lists and point back through `labelId`. `warnedFriends` works without the labels and asks
 * `mayLeave` instead.
 */
import { isPortfolio, mayLeave, type Stage, stageOf } from './friendFacts'
import { type Friend, stock } from './friends'
import { state } from './state'
import { webPage } from './webPage'

/** Labels that the company's models give to friends, with material for each. */
export type Label = { id: number; stage: Stage; name: string; advice: string }
export type Strategy = { id: number; labelId: number; name: string; shares: number; url: string }

const label = (id: number, stage: Stage, name: string, advice: string): Label => ({ id, stage, name, advice })
/**
 * Takes the same arguments as `label`, with the test added as the last one, so a new parameter of
 * `label` has to be passed on here too.
 */
const labelOf = (
  ...[id, stage, name, advice, belongs]: [...Parameters<typeof label>, (friend: Friend) => boolean]
) => ({
  ...label(id, stage, name, advice),
  // The stage is compared first, so `belongs` only has to tell friends of one stage apart. That is
  // why 501 can simply answer true.
  fits: (friend: Friend) => stageOf(friend) === stage && belongs(friend),
})

/**
 * Labels of one stage can overlap: a friend in 成长期 with a plan and a single portfolio holding fits
 * 201, 202 and 203. 301 and 302 exclude each other, and a stock of exactly 1,000,000 goes to 301.
 */
export const lifecycleLabels = [
  labelOf(
    101,
    '新手期',
    '注册未实名',
    '好友已注册但尚未实名，介绍开户流程，打消顾虑。',
    ({ isVerified }) => !isVerified,
  ),
  labelOf(
    102,
    '新手期',
    '实名未投资',
    '好友已完成实名，可从低风险产品开始建立信任。',
    ({ isVerified, trades }) => isVerified && !trades.length,
  ),
  labelOf(103, '新手期', '首投体验', '好友刚开始投资，多陪伴，及时解读市场波动。', ({ trades }) => trades.length > 0),
  labelOf(201, '成长期', '定投好友', '好友正在定投，鼓励坚持，积累本金等待市场机会。', ({ plans }) => plans.length > 0),
  labelOf(202, '成长期', '产品单一', '好友只持有一只产品，可建议适当分散。', ({ holdings }) => holdings.length === 1),
  labelOf(203, '成长期', '组合持有', '好友认可组合投资，可进一步了解家庭规划需求。', ({ holdings }) =>
    holdings.some(({ product }) => isPortfolio(product)),
  ),
  labelOf(
    301,
    '成熟期',
    '高净值',
    '好友资产规模较大，适合提供整体资产配置服务。',
    (friend) => stock(friend) >= 1_000_000,
  ),
  labelOf(302, '成熟期', '稳健持有', '好友投资习惯成熟，定期回顾持仓即可。', (friend) => stock(friend) < 1_000_000),
  labelOf(401, '沉默期', '久未登录', '好友已超过三个月没有登录，送上一份问候。', ({ holdings }) => !holdings.length),
  labelOf(
    402,
    '沉默期',
    '久未交易',
    '好友仍有持仓但很少关注，可分享最新持仓解读。',
    ({ holdings }) => holdings.length > 0,
  ),
  labelOf(501, '流失期', '全额赎回', '好友已全部赎回，了解原因，重塑投资信心。', () => true),
]

/** Each of these labels includes all friends of its stage. */
export const warningLabels: readonly Label[] = [
  label(601, '新手期', '首投后赎回', '好友首次投资后很快赎回，主动了解体验。'),
  label(602, '新手期', '浮亏离场', '好友在浮亏时赎回，安抚情绪，解读市场。'),
  label(701, '成长期', '定投中断', '好友暂停了定投，提醒长期坚持的意义。'),
  label(702, '成长期', '连续赎回', '好友近期多次赎回，了解资金用途。'),
  label(801, '成熟期', '大额赎回', '好友赎回金额较大，尽快电话联系。'),
]

const materials = [
  '一图看懂长期投资',
  '市场波动时该怎么做',
  '家庭资产配置入门',
  '为什么要坚持定投',
  '基金赎回前想一想',
  '给新手的第一课',
]

export const strategies = state((): Strategy[] =>
  [...lifecycleLabels, ...warningLabels].flatMap(({ id }, index) =>
    // One label has no material, and one more than a small sheet can show.
    Array.from({ length: [3, 2, 6, 4, 0, 2][index % 6]! }, (_, place) => {
      // Each label starts one title further on and wraps around: index 2 with place 4 takes title
      // 0. Up to six places in a label get different titles.
      const name = materials[(index + place) % materials.length]!
      // Leaves ten ids for each label, so a count above 10 would run into the next label's ids.
      // Label 103 gets 1030 to 1035.
      const strategyId = id * 10 + place
      return {
        id: strategyId,
        labelId: id,
        name,
        shares: (strategyId * 7) % 40,
        url: webPage('/shop/previewShareArticle', { id: String(strategyId), title: name }),
      }
    }),
  ),
)

/**
 * A missing or empty `stage` means no restriction by stage.
 */
export const warnedFriends = (friends: readonly Friend[], stage?: string) =>
  friends.filter((friend) => mayLeave(friend) && (!stage || stageOf(friend) === stage))
