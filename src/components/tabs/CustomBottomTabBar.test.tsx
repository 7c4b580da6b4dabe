/*
 * Presses a tab of the rendered bar and checks which routes it navigates to. A fake navigation
 * records the route names and answers `emit` with the chosen `defaultPrevented`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { CustomBottomTabBar } from './CustomBottomTabBar'

test.each([
  ['moves to another tab', '好友', false, ['Customer']],
  ['stays on the focused tab', '首页', false, []],
  ['stays when a listener prevents it', '好友', true, []],
])('%s', (_case, label, defaultPrevented, expected) => {
  // `Home` is focused in each case, so an empty list means that the press led nowhere.
  const visited: string[] = []
  const labels = { Home: '首页', Customer: '好友', ProductLibrary: '产品', Mine: '我的' }
  // The cast is needed because only the members that the bar reads are filled in.
  const props = {
    state: { index: 0, routes: Object.keys(labels).map((name) => ({ key: name, name })) },
    descriptors: Object.fromEntries(Object.entries(labels).map(([name, title]) => [name, { options: { title } }])),
    navigation: { emit: () => ({ defaultPrevented }), navigate: (name: string) => visited.push(name) },
  } as unknown as ComponentProps<typeof CustomBottomTabBar>
  render(<CustomBottomTabBar {...props} />)
  fireEvent.press(screen.getByText(label))
  expect(visited).toEqual(expected)
})
