import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { RequestInput } from './RequestInput'

jest.useFakeTimers() // a focused field moves its cursor a moment later

let changeByPage = (_value: string) => {}

function Field({ value: first, onAsk }: { value: string; onAsk: (text: string) => void }) {
  const [value, setValue] = useState(first)
  useEffect(() => {
    changeByPage = setValue
  }, [])
  return (
    <RequestInput
      keyboardType="number-pad"
      placeholder="金额"
      value={value}
      onChangeText={setValue}
      onRequestTrigger={onAsk}
    />
  )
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

function Ratio() {
  const [ratio, setRatio] = useState('0')
  return <RequestInput placeholder="比例" value={ratio} onChangeText={(text) => setRatio(text || '0')} />
}

test('a zero that the page puts back at once is not there while a figure is typed', () => {
  render(<Ratio />)
  const shown = () => screen.getByPlaceholderText('比例').props.value
  fireEvent(screen.getByPlaceholderText('比例'), 'focus', {})
  expect(shown()).toBe('')
  fireEvent(screen.getByPlaceholderText('比例'), 'blur', {})
  expect(shown()).toBe('0')
})

test('the zeros behind a deleted first digit stay until the field is left', () => {
  render(<Field value="10500" onAsk={jest.fn()} />)
  const shown = () => screen.getByPlaceholderText('金额').props.value
  fireEvent.changeText(screen.getByPlaceholderText('金额'), '0500')
  expect(shown()).toBe('0500')
  fireEvent(screen.getByPlaceholderText('金额'), 'blur', {})
  expect(shown()).toBe('500')
})

test('a name keeps the zeros at its beginning', () => {
  const onChangeText = jest.fn()
  render(<RequestInput placeholder="名称" value="00后买房金" onChangeText={onChangeText} />)
  fireEvent.changeText(screen.getByPlaceholderText('名称'), '00后买房')
  expect(onChangeText).toHaveBeenCalledWith('00后买房')
})

function GrowthFields({ onAsk }: { onAsk: (text: string) => void }) {
  const [increase, setIncrease] = useState('5')
  const [limit, setLimit] = useState('9000')
  const emptyLimit = () => setLimit('')
  return (
    <>
      <RequestInput placeholder="比例" value={increase} onChangeText={setIncrease} onRequestTrigger={emptyLimit} />
      <RequestInput placeholder="上限" value={limit} onChangeText={setLimit} onRequestTrigger={onAsk} />
    </>
  )
}

test('a figure that is emptied on the way to its field and typed again is reported', () => {
  const onAsk = jest.fn()
  render(<GrowthFields onAsk={onAsk} />)
  const field = (name: string) => screen.getByPlaceholderText(name)
  fireEvent.changeText(field('比例'), '6')
  // Phones report both before anything is drawn again.
  act(() => {
    field('比例').props.onBlur({})
    field('上限').props.onFocus({})
  })
  fireEvent.changeText(field('上限'), '9000')
  fireEvent(field('上限'), 'blur', {})
  expect(onAsk.mock.calls).toEqual([['9000']])
})
