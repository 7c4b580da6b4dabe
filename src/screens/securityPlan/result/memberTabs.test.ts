/*
 * Checks the grouping at its edges: six members stay together, seven split into five and two.
 */
import { memberTabs } from './memberTabs'

test.each([
  [6, false, '123456', null],
  [7, false, '12345', 'after'],
  [7, true, '67', 'before'],
  [10, true, '67890', 'before'],
])('of %d members, expanded: %s', (count, isExpanded, shown, more) =>
  expect(memberTabs([...'1234567890'].slice(0, count), isExpanded)).toEqual({ members: [...shown], more }),
)
