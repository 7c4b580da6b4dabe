/*
 * Shows an advisor's monthly tasks with their progress, and lets the advisor claim the points of
 * completed ones. `show` works out the state of a task from the investments of its month and from
 * `claimed`. Both the lists in `tasksOf` and `claimPoints` rely on the flag it returns.
 */
import dayjs from 'dayjs'
import { invested } from './achievements'
import type { Advisor } from './advisors'
import { isMoney, isPortfolio, isPrivate } from './friendFacts'
import type { Product } from './products'
import { state } from './state'
import { monthOf } from './summaries'

/**
 * `months` is the distance from the present month: -1 for the last one, 0 for this one and 1 for
 * the next.
 */
type Task = { name: string; target: number; bounty: number; fits: (product: Product) => boolean; months: number }

const isFund = (product: Product) => !isPrivate(product) && !isMoney(product)

/** Tasks that bring points. Each lasts a month: the last, the present or the next one. */
const tasks: Task[] = [
  { name: '组合新增规模达标', target: 500_000, bounty: 80, fits: isPortfolio, months: 0 },
  { name: '权益基金申购达标', target: 1_000_000, bounty: 120, fits: isFund, months: 0 },
  { name: '私募基金成交', target: 3_000_000, bounty: 300, fits: isPrivate, months: 0 },
  { name: '组合新增规模达标', target: 400_000, bounty: 60, fits: isPortfolio, months: -1 },
  { name: '季度组合冲刺', target: 800_000, bounty: 150, fits: isPortfolio, months: 1 },
]

/** The tasks whose points each advisor has claimed. */
const claimed = state(() => new Map<string, Task[]>())
/**
 * Claims hold the task objects themselves and are compared by identity. Names wouldn't do, as two
 * tasks share one.
 */
const claimedBy = (advisor: Advisor) => claimed.value.get(advisor.id) ?? []

function show(advisor: Advisor, task: Task) {
  const { name, target, bounty, fits, months } = task
  const month = dayjs().add(months, 'month')
  // A task of a coming month has no investments to count yet, so it starts at 0 and can't be
  // completed.
  const reached = months > 0 ? 0 : invested(advisor, monthOf(month), fits)
  // Flag 3 means claimed, 2 completed but not claimed, and 1 not completed. The claim is checked
  // first, since a claimed task has usually reached its target too.
  return {
    taskName: name,
    startTime: month.startOf('month').format('YYYY-MM-DD'),
    endTime: month.endOf('month').format('YYYY-MM-DD'),
    bounty,
    pointTaskReceiveFlag: claimedBy(advisor).includes(task) ? '3' : reached >= target ? '2' : '1',
    target,
    fhuoAmoutZb: reached,
    isBlack: '0',
  }
}

export function tasksOf(advisor: Advisor) {
  const within = (fits: (months: number) => boolean) =>
    tasks.filter(({ months }) => fits(months)).map((task) => show(advisor, task))
  // The sum starts with 40 points for each full 30 days since joining, so 100 days give 3 * 40 =
  // 120, and claimed bounties come on top. Last month's tasks are listed only while their points
  // wait to be claimed.
  return {
    creditSum: claimedBy(advisor).reduce(
      (sum, { bounty }) => sum + bounty,
      Math.floor(advisor.joinedDaysAgo / 30) * 40, // the points from earlier months
    ),
    takeEffectTaskList: within((months) => months === 0),
    invalidTaskList: within((months) => months > 0),
    receiveList: within((months) => months < 0).filter(({ pointTaskReceiveFlag }) => pointTaskReceiveFlag === '2'),
  }
}

/** Claims the points of all completed tasks. */
export function claimPoints(advisor: Advisor) {
  // Claimed tasks carry flag 3 and are passed over, so a second call adds no points twice.
  // Completed tasks of the present month are claimed along with last month's.
  const done = tasks.filter((task) => show(advisor, task).pointTaskReceiveFlag === '2')
  claimed.value.set(advisor.id, [...claimedBy(advisor), ...done])
}
