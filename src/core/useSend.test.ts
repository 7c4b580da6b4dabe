import { renderHook } from '@testing-library/react-native'
import { useSend } from './useSend'

jest.mock('./appNavigation', () => ({ screenInFront: () => 'A' }))
jest.mock('@/platform/overlay')

test('a form that is corrected while the server is slow is sent again in turn, and closes once', async () => {
  const answers: (() => void)[] = []
  const save = jest.fn((_form: string) => new Promise<void>((resolve) => answers.push(resolve)))
  const close = jest.fn()
  const pause = () => new Promise((resolve) => setTimeout(resolve))
  const { result, rerender } = renderHook((form: string) => useSend(form), { initialProps: 'old' })
  const press = async () => {
    result.current('保存中..', save, close)
    await pause()
  }

  await press()
  await press()
  rerender('new')
  await press()
  expect(save.mock.calls).toEqual([['old']])

  for (const form of ['old', 'new']) {
    expect(save).toHaveBeenLastCalledWith(form)
    expect(close).not.toHaveBeenCalled()
    answers.shift()?.()
    await pause()
  }
  expect(close).toHaveBeenCalledTimes(1)
})
