import {
  calculateLineLength,
  columnLabels,
  FRAME,
  generateColumnLineObjs,
  generateMaxMinGap,
  generatePercents,
  shortDate,
} from './chartGeometry'

const days = (...amounts: number[]) => amounts.map((allAmount) => ({ dataDate: '', allAmount }))

test.each([
  [[30], 5000],
  [[0, 4321, 12], 5000],
  [[60_000], 100_000],
  [[0, 0], 0],
  [[], 0],
])('an axis for %j ends at %i', (amounts, max) => expect(generateMaxMinGap(days(...amounts)).max).toBe(max))

test('the axis counts down to a plain 0', () => {
  const scale = generateMaxMinGap(days(60_000))
  expect(generatePercents(scale, { divide: 10_000 })).toEqual(['10.00', '8.00', '6.00', '4.00', '2.00', '0'])
  expect(generatePercents(scale, { toFixed: 0 })[0]).toBe('100000')
})

test('columns stand in the middle of their shares and reach their amounts, but never below the base', () => {
  const items = days(5000, -3000)
  const columns = generateColumnLineObjs(items, generateMaxMinGap(items), 100)
  expect(columns.map(({ toPoint }) => toPoint)).toEqual([
    { x: FRAME.gridX + 25, y: FRAME.top },
    { x: FRAME.gridX + 75, y: FRAME.base },
  ])
})

test('a line is as long as its parts', () => {
  const points = [
    { x: 0, y: 0 },
    { x: 3, y: 4 },
    { x: 3, y: 10 },
  ]
  expect(calculateLineLength(points)).toBe(11)
  expect(calculateLineLength(points.slice(0, 1))).toBe(0)
})

test.each([
  [1_234_567, ['2-08', '4-08', '6-08', '8-08', '10-08', '12-08']],
  [1_234_567_890, ['3-08', '6-08', '9-08', '12-08']],
])('twelve months of %i: as many are named as have room, each above its own column', (allAmount, dates) => {
  const months = Array.from({ length: 12 }, (_, index) => ({ dataDate: `2030-${index + 1}-08`, allAmount }))
  months.at(-1)!.allAmount = 1
  const columns = generateColumnLineObjs(months, generateMaxMinGap(months), 300)
  const labels = columnLabels(columns)
  expect(labels.map(({ date }) => date)).toEqual(dates)
  const { x, y } = columns.at(-1)!.toPoint
  expect(labels.at(-1)).toMatchObject({ x, y: y - 6 })
})

test.each([
  ['2023-05-08', '5-08'],
  ['2024-12-31', '12-31'],
  ['2024-03', '2024-03'],
  ['12月', '12月'],
])('%s is written %s', (date, text) => expect(shortDate(date)).toBe(text))
