import type { CustomerBehavior, ProductViews } from '@/core/requests/customerDetail'

type BehaviorList = 'viewNum' | 'purchaseNum' | 'investNum' | 'redeemNum'
type Choice = { name: string; caption: string; products: ProductViews[] }
export type BehaviorGroup = { /** Advice on how to use it. */ hint: string; choices: Choice[] }

const groups: { hint: string; choices: { list: BehaviorList; name: string; caption: string }[] }[] = [
  {
    hint: '了解好友关注的产品，寻找展业话题或者促成交易。',
    choices: [{ list: 'viewNum', name: '查看次数最多', caption: '好友打开产品详情页的次数' }],
  },
  {
    hint: '了解好友交易意向，促成交易或者安抚挽留。',
    choices: [
      { list: 'purchaseNum', name: '尝试申购', caption: '好友尝试申购，最终没有确认发起申购' },
      { list: 'investNum', name: '尝试定投', caption: '好友尝试定投，最终没有确认发起定投' },
      { list: 'redeemNum', name: '尝试赎回', caption: '好友尝试赎回，最终没有确认发起赎回' },
    ],
  },
]

/** The friend's activity by group. Lists without products and groups without lists are left out. */
export function behaviorGroups(behavior: CustomerBehavior): BehaviorGroup[] {
  return groups
    .map(({ hint, choices }) => ({
      hint,
      choices: choices
        .map(({ list, name, caption }) => ({ name, caption, products: behavior[list] }))
        .filter(({ products }) => products.length > 0),
    }))
    .filter(({ choices }) => choices.length > 0)
}
