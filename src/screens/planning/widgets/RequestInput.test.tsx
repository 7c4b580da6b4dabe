import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { TextInput } from '@/components/basics'
import { RequestInput } from './RequestInput'

function Field({ value: first, onAsk }: { value: string; onAsk: (text: string) => void }) {
  const [value, setValue] = useState(first)
  return <RequestInput placeholder="金额" value={value} onChangeText={setValue} onRequestTrigger={onAsk} />
}

test.each([
  ['a zero that nothing took the place of', '0', null, '0', []],
  ['a figure typed over the zero', '0', '5', '5', ['5']],
  ['an emptied field', '300', '', '', ['']],
  ['a field that was only looked at', '300', null, '300', []],
])('leaving %s', (_case, first, typed, left, asked) => {
  const keyboard = jest.spyOn(Keyboard, 'addListener')
  const onAsk = jest.fn()
  render(<Field value={first} onAsk={onAsk} />)
  const field = screen.getByPlaceholderText('金额')
  fireEvent(field, 'focus', {})
  if (typed !== null) fireEvent.changeText(field, typed)
  // The keyboard goes before the field is drawn again.
  act(() => {
    field.props.onBlur({})
    for (const [name, listener] of keyboard.mock.calls) if (name === 'keyboardDidHide') listener({} as never)
  })
  expect(screen.getByPlaceholderText('金额').props.value).toBe(left)
  expect(onAsk.mock.calls.flat()).toEqual(asked)
  keyboard.mockRestore()
})

test('what its page refused and emptied counts anew', () => {
  const onAsk = jest.fn()
  const { rerender } = render(<RequestInput value="17" onChangeText={onAsk} onRequestTrigger={onAsk} />)
  const show = (value: string) => rerender(<RequestInput value={value} onChangeText={onAsk} onRequestTrigger={onAsk} />)
  const field = () => screen.UNSAFE_getByType(TextInput)
  show('')
  fireEvent(field(), 'focus', {})
  show('17')
  fireEvent(field(), 'blur', {})
  expect(onAsk.mock.calls).toEqual([['17']])
})
