import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { RequestInput } from './RequestInput'

let changeByPage = (_value: string) => {}

function Field({ value: first, onAsk }: { value: string; onAsk: (text: string) => void }) {
  const [value, setValue] = useState(first)
  useEffect(() => {
    changeByPage = setValue
  }, [])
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

test('only what is typed in the field is reported, also when it was asked for before', () => {
  const onAsk = jest.fn()
  render(<Field value="17" onAsk={onAsk} />)
  const leave = () => fireEvent(screen.getByPlaceholderText('金额'), 'blur', {})
  act(() => changeByPage(''))
  leave()
  expect(onAsk).not.toHaveBeenCalled()
  fireEvent(screen.getByPlaceholderText('金额'), 'focus', {})
  fireEvent.changeText(screen.getByPlaceholderText('金额'), '17')
  leave()
  expect(onAsk.mock.calls).toEqual([['17']])
})
