import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import type { TextInputProps } from 'react-native'
import { TextInput } from './basics'

let told = ''

function Field({ value: first, ...props }: TextInputProps) {
  const [value, setValue] = useState(first)
  told = value ?? ''
  return <TextInput {...props} accessibilityLabel="字段" value={value} onChangeText={setValue} />
}

const field = () => screen.getByLabelText('字段')

test.each([
  ['a pasted number loses its signs, not its last digits', '', '+86 138-0013-8000', '13800138000'],
  ['also over another number with the same end', '15000138000', '+8613800138000', '13800138000'],
  ['a full field keeps its last digit', '13800138000', '138000138000', '13800138000'],
])('%s', (_case, value, typed, expected) => {
  render(<Field keyboardType="number-pad" maxLength={11} value={value} />)
  fireEvent.changeText(field(), typed)
  expect(field().props.value).toBe(expected)
})

test('syllables may be longer than the name that they become, and the rest is cut at the end', () => {
  render(<Field maxLength={8} value="" />)
  fireEvent.changeText(field(), 'wang xiao ming')
  expect([field().props.value, told]).toEqual(['wang xiao ming', 'wang xia'])
  fireEvent.changeText(field(), '王小明')
  expect(told).toBe('王小明')
  fireEvent.changeText(field(), '王小明王小明王小明')
  fireEvent(field(), 'endEditing')
  expect(field().props.value).toBe('王小明王小明王小')
})

test('an emoji that is one place too long is left out as a whole', () => {
  render(<Field maxLength={8} value="" />)
  fireEvent.changeText(field(), '我的环球旅行梦🚀')
  expect(told).toBe('我的环球旅行梦')
})
