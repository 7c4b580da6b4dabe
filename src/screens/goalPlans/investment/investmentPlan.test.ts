import { investmentFault, newInvestment, readInvestment, sentInvestment } from './investmentPlan'

const least = { of: ['inFirstInvestAmount', 'inDingTouAmount'], refusal: 'too small' } as const
const plan = { ...newInvestment, inFirstInvestAmount: '1000', inDingTouAmount: '2000', inDingTouPeriod: '10' }
const growth = { isIncrease: '1', increase: '5', intervalTime: '1', increaseTarget: '9000' }

test.each([
  ['the least amounts', {}, null],
  ['a single investment', { inDingTouAmount: '0' }, null],
  ['an amount left open', { inDingTouAmount: '' }, ''],
  ['no term yet', { inDingTouPeriod: '' }, ''],
  ['nothing at all', { inFirstInvestAmount: '0', inDingTouAmount: '0' }, '请输入投资金额'],
  ['too little', { inFirstInvestAmount: '999' }, 'too small'],
  ['too little, before the term is chosen', { inFirstInvestAmount: '999', inDingTouPeriod: '' }, ''],
  ['growth', growth, null],
  ['growth without an end', { ...growth, increaseTarget: '' }, ''],
])('the server reckons with %s, or not', (_case, change, fault) =>
  expect(investmentFault({ ...plan, ...change }, least)).toBe(fault),
)

test.each([
  ['0', '5', 0.05],
  ['0', '7', 0.07],
  ['0', '200', 2],
  ['1', '300', 300],
])('growth of type %s by %s is sent and comes back', (increaseType, increase, sent) => {
  const typed = { ...plan, ...growth, increaseType, increase }
  expect(sentInvestment(typed).increase).toBe(String(sent))
  const figures = { inFirstInvestAmount: 1000, inDingTouAmount: 2000, intervalTime: 1, investTotal: null }
  const stored = { ...typed, ...figures, increase: sent, increaseTarget: 9000.67 }
  expect(readInvestment(stored, 10)).toEqual(typed)
})

test('a plan without regular payments stays one', () => {
  const once = { ...plan, inDingTouAmount: '0' }
  const { inDingTouTimes, isIncrease } = sentInvestment({ ...once, isIncrease: '1' })
  expect([inDingTouTimes, isIncrease]).toEqual(['4', '0'])
  const figures = { inFirstInvestAmount: 1000, inDingTouAmount: 0, investTotal: null }
  const nothing = { increase: null, intervalTime: null, increaseTarget: null }
  expect(readInvestment({ ...once, inDingTouTimes, ...figures, ...nothing }, 10).inDingTouAmount).toBe('0')
})
