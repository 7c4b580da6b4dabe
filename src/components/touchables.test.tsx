import { fireEvent, render, screen } from '@testing-library/react-native'
import { KQButton } from './KQButton'
import { KQTouchableOpacity } from './KQTouchableOpacity'
import { PlainText } from './PlainText'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['a touch area', 600, (onPress: () => void) => <PlainText onPress={onPress} text="保存" />],
  ['a button', 1000, (onPress: () => void) => <KQButton onPress={onPress} text="保存" />],
])('%s drops hasty presses, whatever function the next drawing brings', (_case, wait, draw) => {
  const save = jest.fn()
  render(draw(() => save('first')))
  const pressAfter = (time: number) => {
    jest.advanceTimersByTime(time)
    fireEvent.press(screen.getByText('保存'))
  }
  pressAfter(0)
  screen.rerender(draw(() => save('second')))
  pressAfter(wait - 1)
  jest.advanceTimersByTime(10_000)
  pressAfter(0)
  expect(save.mock.calls).toEqual([['first'], ['second']])
})

test('a screen reader hears what a touch area is', () => {
  render(<KQTouchableOpacity role="tab" aria-selected accessibilityLabel="日" onPress={() => {}} />)
  const { accessibilityRole, accessibilityState } = screen.getByLabelText('日').props
  expect([accessibilityRole, accessibilityState.selected]).toEqual(['tab', true])
})

test('a disabled button tells why instead of acting', () => {
  const act = jest.fn()
  const explain = jest.fn()
  render(<KQButton disable text="提交" onPress={act} onDisablePress={explain} />)
  fireEvent.press(screen.getByText('提交'))
  expect(act).not.toHaveBeenCalled()
  expect(explain).toHaveBeenCalledTimes(1)
})
