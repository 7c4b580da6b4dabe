/*
 * Runs both modals through their refs, the accessibility actions of the wheels and the confirm
 * button. A step reports its row at once, so the tests need neither touches nor a finished
 * animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { generateTwiceData } from './generateTwiceData'
import { PickerModal, type PickerModalHandle } from './PickerModal'
import { PickerTwiceModal, type PickerTwiceModalHandle } from './PickerTwiceModal'

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))

/**
 * Columns are counted in the order in which they are rendered, so 0 is the left wheel.
 */
const turnOn = (column: number) =>
  fireEvent(screen.getAllByRole('adjustable')[column]!, 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  })

test('reports the text in the band, each time anew', async () => {
  const onRightPress = jest.fn()
  const ref = createRef<PickerModalHandle>()
  const pickerConfigs = { data: ['每周定投', '每双周定投', '每月定投'], selectedIndex: -1 }
  await render(<PickerModal ref={ref} pickerConfigs={pickerConfigs} onRightPress={onRightPress} />)
  // The first round confirms without turning, which shows that -1 selects row 0. The second starts
  // from row 0 again, and two turns lead to row 2.
  for (const turns of [0, 2]) {
    await act(() => ref.current?.show())
    for (let turn = 0; turn < turns; turn++) await turnOn(0)
    await fireEvent.press(screen.getByText('确定'))
  }
  expect(onRightPress.mock.calls).toEqual([
    ['每周定投', 0],
    ['每月定投', 2],
  ])
})

test('another year returns to its first month', async () => {
  jest.useFakeTimers()
  const onRightPress = jest.fn()
  const ref = createRef<PickerTwiceModalHandle>()
  const data = generateTwiceData(new Date(2024, 2, 15))
  await render(<PickerTwiceModal ref={ref} data={data} onRightPress={onRightPress} />)
  // The data ends with 2024, so this opens on December 2023. One turn leads to 2024, which has
  // three months here, and puts the right wheel back on row 0; its own turn then gives month 2.
  await act(() => ref.current?.show({ leftIndex: data.length - 2, rightIndex: 11 }))
  await turnOn(0)
  await turnOn(1)
  await fireEvent.press(screen.getByText('确定'))
  const { leftItem, rightItem } = onRightPress.mock.calls[0][0]
  expect([leftItem.label, leftItem.items.length, rightItem.label]).toEqual(['2024', 3, '2'])
})
