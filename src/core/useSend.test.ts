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

test('a form waits for its photos, and is not sent without one that failed', async () => {
  const photo = (name: string) => Promise.resolve((form: string) => `${form}+${name}`)
  const failure = () => Promise.reject(new Error('no network'))
  const save = jest.fn(async (_form: string) => {})
  const press = async (form: string, uploads: Parameters<typeof useSend<string>>[2]) => {
    renderHook(() => useSend(form, undefined, uploads)).result.current('保存中..', save)
    await new Promise((resolve) => setTimeout(resolve))
  }
  await press('A', [photo('1'), photo('2')])
  await press('B', [failure(), photo('1')])
  expect(save.mock.calls).toEqual([['A+1+2']])
})
