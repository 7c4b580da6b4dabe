/*
 * Supplies three lists of papers: one for each recent trading day, one for each week and a fixed
 * set of articles. The first two are generated inside `state` with the date as the seed, so a date
 * leads to the same title again. Each list runs from small to large `daysAgo`, which keeps the
 * newest first.
 */
import { day, isTradingDay } from './days'
import { picture } from './pictures'
import { dice } from './random'
import { state } from './state'

/** The company's papers for advisors and their friends. The newest is first. */
export type Paper = { id: string; title: string; daysAgo: number }

const moods = ['震荡整理', '小幅回暖', '结构分化', '缩量盘整', '情绪修复', '稳步上行']
const subjects = ['债市', '权益市场', '科技板块', '消费板块', '医药板块', '港股', '黄金', '固收资产']

/**
 * Goes back 90 calendar days, not 90 papers: days without trading drop out. The id is "M" and the
 * date without dashes, so it is unique with one paper a day.
 */
const morning = state((): Paper[] =>
  Array.from({ length: 90 }, (_, daysAgo) => daysAgo)
    .filter(isTradingDay)
    .map((daysAgo) => {
      const chance = dice(`morning ${day(daysAgo)}`)
      return {
        id: `M${day(daysAgo).replaceAll('-', '')}`,
        title: `${chance.pick(subjects)}${chance.pick(moods)}，关注${chance.pick(subjects)}机会`,
        daysAgo,
      }
    }),
)
export const morningPapers = () => morning.value
/** The points of the newest paper with their numbers. */
export function morningBrief() {
  // Relies on the newest-first order of the list.
  const [first, second, third] = morningPapers()
  return `①${first?.title}②${second?.title}③${third?.title}`
}

const weekly = state((): (Paper & { picture: string })[] =>
  Array.from({ length: 26 }, (_, week) => {
    // The days since the last Friday, plus whole weeks. On a Friday (5 + 2) % 7 is 0, on a
    // Wednesday (3 + 2) % 7 is 5, so each weekly paper is dated on a Friday.
    const daysAgo = week * 7 + ((new Date().getDay() + 2) % 7)
    const chance = dice(`week ${day(daysAgo)}`)
    const title = `一周市场概况：${chance.pick(subjects)}${chance.pick(moods)}`
    return {
      id: `W${day(daysAgo).replaceAll('-', '')}`,
      title,
      daysAgo,
      picture: picture('一周市场概况', { subtitle: day(daysAgo), tone: week % 2 ? 'slate' : 'gold' }),
    }
  }),
)
export const weekPapers = () => weekly.value

/**
 * The position gives both id and age: the first two titles are A1 and A2 from today, the last two
 * are 24 days old. Inserting a title changes the ids after it.
 */
const articleTitles = [
  '定投的微笑曲线是怎么回事',
  '家庭应急金应该留多少',
  '基金赎回前先问自己三个问题',
  '股债平衡为什么让人睡得着',
  '孩子的教育金从哪一年开始准备',
  '养老规划越早越轻松',
  '看懂基金的最大回撤',
  '市场下跌时该不该加仓',
  '资产配置的四个账户',
  '长期投资的底气来自哪里',
  '如何挑选一只适合自己的基金',
  '保险配置的先后顺序',
  '年终奖怎么安排最踏实',
  '基金净值高就是贵吗',
  '三个习惯，让月光变成结余',
  '和父母聊养老钱，从哪里开始',
  '债券基金为什么也会跌',
  '一张表看清家庭的资产与负债',
  '新手买第一只基金前要知道的事',
  '止盈和止损，哪个更难',
  '公积金的五种用法',
  '给自己放一个长假，需要准备多少钱',
  '通胀是怎样悄悄拿走购买力的',
  '读懂基金季报，只看这四处',
  '为什么说时间是最好的朋友',
  '换工作之前，先算清这三笔账',
]
/** Two on every other day. */
const allArticles: readonly Paper[] = articleTitles.map((title, index) => ({
  id: `A${index + 1}`,
  title,
  daysAgo: index - (index % 2),
}))
export const articles = () => allArticles
