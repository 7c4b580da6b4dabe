import type { TodayTodoCounts } from '@/core/requests/assistant'
import { getTodayTodoHello, getTodayTodoWelcomeStr, handleTodosData, todayTodoKinds } from './todayTodo'

const nothing = Object.fromEntries(todayTodoKinds.map(({ count }) => [count, 0])) as TodayTodoCounts

test('only what waits becomes an item, in the order of urgency', () => {
  expect(handleTodosData(null)).toEqual([])
  const items = handleTodosData({ ...nothing, countShengRiTiXing: 1, countJiaoYiDongTai: 2, countSiMuCunXu: -1 })
  expect(items.map(({ title, desc }) => [title, desc])).toEqual([
    ['交易动态', '有2位好友有进行交易'],
    ['生日提醒', '有1位好友今天生日'],
  ])
})

test.each([
  [1, '夜深了', '夜深了，早点睡'],
  [4, '夜深了', '你和我一样是不用睡觉的吗？'],
  [5, '早上好', '起这么早，一定在为更好的生活努力吧'],
  [13, '中午好', '中午好，小憩一下精神更好喔'],
  [18, '下午好', '傍晚了，日落的时候适合下班回家'],
  [23, '晚上好', '晚上好，今天有什么收获'],
])('at %i the greetings are %s and %s', (hour, short, long) => {
  expect([getTodayTodoWelcomeStr(hour), getTodayTodoHello('', hour)]).toEqual([short, long])
  expect(getTodayTodoHello('沈予安', hour)).toBe(`沈予安，${long}`)
})
