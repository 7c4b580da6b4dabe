import { act, renderHook } from '@testing-library/react-native'
import { planWriter } from './planWriter'
import { useReckoning } from './useReckoning'

type Answer = { resolve: (rate: number) => void; reject: (error: Error) => void }

test('only the newest question counts, for the answers it was asked with', async () => {
  const answers: Answer[] = []
  const onError = jest.fn()
  const request = () => new Promise<number>((resolve, reject) => answers.push({ resolve, reject }))
  const { result } = renderHook(() => useReckoning<{ amount: string }, number>(request, onError))

  act(() => void result.current.ask({ amount: '1' }))
  act(() => void result.current.ask({ amount: '2' }))
  await act(async () => answers[1]!.resolve(5))
  await act(async () => answers[0]!.reject(new Error('late')))
  expect([result.current.result, result.current.isRunning]).toEqual([5, false])
  expect([result.current.isFor({ amount: '2' }), result.current.isFor({ amount: '3' })]).toEqual([true, false])

  act(() => void result.current.ask({ amount: '3' }))
  act(() => result.current.clear())
  await act(async () => answers[2]!.resolve(6))
  expect([result.current.result, onError.mock.calls]).toEqual([null, []])
})

test('a new plan is begun once, however fast its answers change, and goes on under its latest id', async () => {
  const write = planWriter('7', '')
  const seen: string[] = []
  const save = () =>
    write(async ({ planId }) => {
      seen.push(planId)
      return { planId: String(seen.length) }
    })
  await Promise.all([write(() => Promise.reject(new Error('no network'))).catch(() => {}), save(), save(), save()])
  expect(seen).toEqual(['', '1', '2'])
})
