import { fixedTabsScroll, measuredTabsScroll, tabLeft } from './tabBarScroll'

describe('nine tabs of 100 in a view of 350', () => {
  const tabs = { count: 9, tabWidth: 100, viewWidth: 350 }
  test.each([
    ['forwards: half of the next tab shows', { index: 5, previousIndex: 0, offset: 0 }, 300],
    ['forwards to a tab in sight', { index: 1, previousIndex: 0, offset: 0 }, null],
    ['backwards: half of the tab before shows', { index: 3, previousIndex: 8, offset: 550 }, 250],
    ['backwards to a tab in sight', { index: 3, previousIndex: 4, offset: 200 }, null],
    ['the last', { index: 8, previousIndex: 0, offset: 0 }, 550],
    ['the first', { index: 0, previousIndex: 8, offset: 550 }, 0],
  ])('%s', (_case, move, expected) => expect(fixedTabsScroll({ ...tabs, ...move })).toBe(expected))
})

describe('tabs as wide as their texts', () => {
  const tabs = { widths: [40, 60, 50, 80, 70], gap: 12, viewWidth: 150 }
  test.each([
    ['forwards', { index: 2, previousIndex: 0 }, 40 + 60 + 50 + 80 + 4 * 12 - 150],
    ['backwards', { index: 3, previousIndex: 4 }, 40 + 60 + 50 + 80 + 4 * 12 + 50 + 12 - 150],
    ['backwards to the beginning', { index: 1, previousIndex: 2 }, 40 + 60 + 2 * 12 + 40 + 12 - 150],
    ['the last', { index: 4, previousIndex: 0 }, 'end'],
  ])('%s', (_case, move, expected) =>
    expect(measuredTabsScroll({ ...tabs, ...move })).toBe(typeof expected === 'number' ? Math.max(0, expected) : 'end'),
  )

  test('the indicator begins where its tab begins', () => expect(tabLeft(tabs.widths, 12, 2)).toBe(124))
})
