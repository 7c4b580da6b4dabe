import { describeTasks } from './featureTexts'

test.each([
  [{ taskCount: '2', creditSum: 120 }, '您有2个任务正在进行'],
  [{ taskCount: '0', creditSum: '120' }, '累计获得120积分'],
  [{}, '累计获得0积分'],
])('%j', (count, text) => expect(describeTasks(count)).toBe(text))
