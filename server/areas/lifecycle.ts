/*
 * Groups an advisor's friends by stage of life as customers and by warning signs, and offers
 * advice for each group. Overviews count the friends in each stage, the page operations list the
 * friends behind a label, and the portrait describes one friend. Stages, segments and labels are
 * worked out by the data modules, while the code here counts, filters and renames for the app. The
 * only thing it changes is a strategy's number of shares.
 */
import { type Area, ok, page, refuse } from '../area'
import { day } from '../data/days'
import { isPublic, type Stage, segmentOf, stageOf, stages } from '../data/friendFacts'
import { type Friend, friendsOf, stock } from '../data/friends'
import { type Label, lifecycleLabels, strategies, warnedFriends, warningLabels } from '../data/labels'
import { avatar } from '../data/pictures'
import { dice } from '../data/random'
import { readFriend } from '../data/readFriend'

/**
 * The endings of the reply's field names, used behind both `count` and `addNum`, as in
 * `countXinshouqi` and `addNumXinshouqi`. The Record type makes the compiler demand an entry for
 * each stage.
 */
const fields: Record<Stage, string> = {
  新手期: 'Xinshouqi',
  成长期: 'Chengzhangqi',
  成熟期: 'Chengshuqi',
  沉默期: 'Chenmoqi',
  流失期: 'Liushiqi',
}

/**
 * A stage without friends still gets its field, with 0. The total is the length of the given list,
 * so for the warnings it counts the warned friends, not all friends.
 */
function countStages(friends: readonly Friend[]): Record<string, number> {
  const counts = stages.map((stage) => [
    `count${fields[stage]}`,
    friends.filter((friend) => stageOf(friend) === stage).length,
  ])
  return { ...Object.fromEntries(counts), countTotalLifecycle: friends.length }
}

const showLabel = ({ id, stage, name, advice }: Label) => ({
  id,
  options1: stage,
  customerName: name,
  customerDesc: advice,
})
/**
 * Adds to the label the strategies that refer to its id. A label without any gets an empty list.
 */
const showLabelWithStrategies = (label: Label) => ({
  ...showLabel(label),
  sensorsStrategyList: strategies.value
    .filter(({ labelId }) => labelId === label.id)
    .map(({ id, labelId, name, shares, url }) => ({
      id,
      customerLabelId: labelId,
      strategyName: name,
      showShareNum: shares,
      strategyUrl: url,
    })),
})

/**
 * A friend who isn't verified appears under the phone number, and the identity card stays empty.
 * The first trade is taken as the latest, so the trades must be ordered from the newest.
 */
const showFriend = (friend: Friend) => ({
  userId: friend.id,
  userCname: friend.isVerified ? friend.name : friend.phone,
  rfm: segmentOf(friend),
  registTimeStr: day(friend.registeredDaysAgo),
  lastLoginDateStr: day(friend.lastLoginDaysAgo),
  fundStockFee: stock(friend, isPublic),
  latestInvestTimeStr: friend.trades[0] ? day(friend.trades[0].daysAgo) : '',
  onlyOffline: friend.isOfflineOnly ? 1 : 0,
  idcardNo: friend.isVerified ? friend.idCard : '',
})

const stageAdvice: Record<Stage, string> = {
  新手期: '好友处于新手期，建议从低风险产品开始，多分享投教内容。',
  成长期: '好友处于成长期，鼓励坚持定投，逐步建立长期投资习惯。',
  成熟期: '好友处于成熟期，可深入了解家庭目标，提供整体配置方案。',
  沉默期: '好友近期较少关注账户，建议主动问候并解读持仓。',
  流失期: '好友已全部赎回，建议了解原因，重新建立信任。',
}
/**
 * Begins with the sign that covers the first days of January, so that a month's index gives the
 * sign at its start.
 */
const signs = [
  '摩羯座',
  '水瓶座',
  '双鱼座',
  '白羊座',
  '金牛座',
  '双子座',
  '巨蟹座',
  '狮子座',
  '处女座',
  '天秤座',
  '天蝎座',
  '射手座',
]
/**
 * For each month, the last day that still belongs to the sign at the same index. Later days belong
 * to the next sign.
 */
const lastDays = [19, 18, 20, 19, 20, 21, 22, 22, 22, 23, 22, 21]

/**
 * Expects YYYY-MM-DD. 20 March isn't after the 20th, so index 2 gives 双鱼座, while 21 March gives
 * index 3, 白羊座. For 25 December the index is 12, and the remainder brings it back to 0, 摩羯座.
 */
function starSign(birthday: string): string {
  const [month, date] = [Number(birthday.slice(5, 7)), Number(birthday.slice(8))]
  return signs[(date > lastDays[month - 1]! ? month : month - 1) % 12]!
}

/** Friends as the company's models classify them. */
export const area: Area = {
  rest: {
    '/wd/SensorsExportUserController/getCustomerLifecycleOverview': ({ advisor }) => {
      const friends = friendsOf(advisor)
      // These changes are drawn between -3 and 9 and not derived from the counts beside them. The
      // advisor and the stage form the key of each draw.
      const changes = stages.map((stage) => [`addNum${fields[stage]}`, dice(`${advisor.id} ${stage}`).int(-3, 9)])
      return ok({ ...countStages(friends), ...Object.fromEntries(changes) })
    },
    '/wd/SensorsExportUserController/getCustomerLostWarning': ({ advisor }) =>
      ok(countStages(warnedFriends(friendsOf(advisor)))),
    '/wd/SensorsExportUserController/getLifecycleOperationUserPage': (call) => {
      // Ids are compared as text because parameters arrive as text. With an unknown label no
      // friend passes the filter, and the page is empty.
      const label = lifecycleLabels.find(({ id }) => String(id) === call.params.customerLabelId)
      return ok(
        page(
          call,
          friendsOf(call.advisor)
            .filter((friend) => label?.fits(friend))
            .map(showFriend),
        ),
      )
    },
    '/wd/SensorsExportUserController/getLostWarningOperationUserPage': (call) =>
      ok(page(call, warnedFriends(friendsOf(call.advisor), call.params.options1).map(showFriend))),
    '/wd/SensorsExportUserController/getUserPortrait': ({ params }) => {
      const friend = readFriend(params.userId)
      const chance = dice(`portrait ${friend.id}`)
      // The text about visiting hours names this hour and the next, so it ends at 22 at the
      // latest.
      const hour = chance.int(8, 21)
      // The third digit of the birth year gives the decade: 1987 becomes `80后`. A friend known
      // only offline gets no advice about visiting hours.
      return ok({
        constellation: starSign(friend.birthday),
        lifecycle: stageOf(friend),
        age: `${friend.birthday[2]}0后`,
        rfm: segmentOf(friend),
        intention: chance.pick(['偏好稳健', '关注养老', '关注教育', '追求收益', '']),
        headPic: avatar(friend.name),
        vqAdviceLifecycle: stageAdvice[stageOf(friend)],
        vqAdviceFavVisitHour: friend.isOfflineOnly ? '' : `好友常在${hour}点至${hour + 1}点浏览，适合在这个时段联系。`,
      })
    },

    '/wd/SensorsCustomerLabelController/getLifecycleLabelList': () => ok(lifecycleLabels.map(showLabel)),
    '/wd/SensorsCustomerLabelController/getLifecycleLabelAndStrategy': () =>
      ok(lifecycleLabels.map(showLabelWithStrategies)),
    '/wd/SensorsCustomerLabelController/getLostWarningLabelAndStrategy': () =>
      ok(warningLabels.map(showLabelWithStrategies)),
    '/wd/SensorsStrategyShareController/doShare': ({ params }) => {
      const strategy =
        strategies.value.find(({ id }) => String(id) === params.sensorsStrategyId) ?? refuse('策略不存在')
      // Counts on the strategy found in the shared list, whose `shares` the label operations
      // report as `showShareNum`.
      strategy.shares += 1
      return ok()
    },
  },
}
