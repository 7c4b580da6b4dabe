import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { TextInput } from 'react-native'
import { KQTextInput, type KQTextInputProps } from './KQTextInput'

function Field(props: KQTextInputProps) {
  const [value, setValue] = useState(props.value)
  return <KQTextInput placeholder="号码" {...props} value={value} onChangeText={setValue} />
}

afterEach(() => jest.useRealTimers())

test.each([
  ['a blank between groups takes the digit before it along', 'mobile-phone', '138 0013', '1380013', '130 013'],
  ['another digit goes alone', 'mobile-phone', '138 0013', '138 001', '138 001'],
  ['one digit typed over two', 'mobile-phone', '138 0013', '139 013', '139 013'],
  ['a password keeps what stands before its blank', 'none', 'abc ', 'abc', 'abc'],
  ['everything at once', 'bank-card', '6222 02', '', ''],
] as const)('deletes %s', (_case, formatType, value, typed, expected) => {
  render(<Field formatType={formatType} value={value} />)
  fireEvent.changeText(screen.getByPlaceholderText('号码'), typed)
  expect(screen.getByPlaceholderText('号码').props.value).toBe(expected)
})

test('the cursor stays behind a digit that goes into the next group', () => {
  jest.useFakeTimers()
  const setSelection = jest.fn()
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValueOnce({ setSelection } as never)
  render(<Field formatType="mobile-phone" value="139 3456 78" />)
  const field = screen.getByPlaceholderText('号码')
  fireEvent(field, 'change', { nativeEvent: { text: '1391 3456 78', selection: { start: 4, end: 4 } } })
  fireEvent.changeText(field, '1391 3456 78')
  jest.runAllTimers()
  expect(screen.getByPlaceholderText('号码').props.value).toBe('139 1345 678')
  expect(setSelection).toHaveBeenLastCalledWith(5, 5)
})

test('warns of a wrong value once the field is left', () => {
  render(<Field value="138" miniTitle="手机号码" valid={false} validWarnText="手机号不正确" />)
  const field = screen.getByPlaceholderText('号码')
  fireEvent(field, 'focus')
  expect(screen.queryByText('手机号不正确')).toBeNull()
  expect(screen.getByText('手机号码')).toBeTruthy()

  fireEvent(field, 'blur')
  expect(screen.getByText('手机号不正确')).toBeTruthy()
})
