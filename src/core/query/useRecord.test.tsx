import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { queryClient } from './queryClient'
import { useRecord } from './useRecord'

notifyManager.setScheduler(queueMicrotask)

type Card = { name: string; text: string }

/** A server with one record, whose replies wait until the test delivers them. */
function server() {
  let stored: Card = { name: 'old', text: 'old' }
  const waiting: (() => void)[] = []
  const held = <Reply,>(reply: Reply) => new Promise<Reply>((resolve) => waiting.push(() => resolve(reply)))
  return {
    // The reply is made when the request arrives.
    read: jest.fn(() => held(stored)),
    save: jest.fn((card: Card) => {
      if (card.text === 'refused') return Promise.reject(new Error('refused'))
      stored = card
      return card.text === 'lost' ? Promise.reject(new Error('no answer')) : held(null)
    }),
    deliver: (place = 0) => act(async () => waiting.splice(place, 1)[0]?.()),
    stored: () => stored,
  }
}

async function open() {
  queryClient.clear()
  const { read, save, ...rest } = server()
  const options = { queryKey: ['card'], queryFn: read, save }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  )
  const { result } = renderHook(() => useRecord(options), { wrapper })
  await rest.deliver()
  await waitFor(() => expect(result.current[0].data?.text).toBe('old'))
  const change = (part: Partial<Card>) => result.current[1]((now) => ({ ...now, ...part }))
  return {
    ...rest,
    read,
    save,
    change,
    refetch: () => result.current[0].refetch(),
    shown: () => result.current[0].data,
  }
}

test('a reading that began before a save brings nothing old back, nor does the next save', async () => {
  const { deliver, change, refetch, shown, stored } = await open()
  await act(async () => void refetch())
  await act(async () => void change({ text: 'new' }))
  expect(shown()).toEqual({ name: 'old', text: 'new' })
  await deliver(1)
  await deliver()
  expect(shown()).toEqual({ name: 'old', text: 'new' })

  await act(async () => void change({ name: 'new' }))
  await deliver()
  expect(stored()).toEqual({ name: 'new', text: 'new' })
})

test('changes go out in turn, each over the one before; a refused one is shown no longer', async () => {
  const { deliver, change, save, shown, stored } = await open()
  await act(async () => {
    void change({ name: 'new' })
    change({ text: 'refused' }).catch(() => {})
    void change({ text: 'new' })
  })
  expect(shown()).toEqual({ name: 'new', text: 'new' })
  expect(save).toHaveBeenCalledTimes(1)
  for (let reply = 0; reply < 3; reply++) await deliver()
  expect(stored()).toEqual({ name: 'new', text: 'new' })
  expect(shown()).toEqual(stored())
})

test('what another device has written meanwhile stays', async () => {
  const { deliver, change, save } = await open()
  queryClient.setQueryData(['card'], { name: 'old', text: 'old' }, { updatedAt: Date.now() - 61_000 })
  void save({ name: 'of the other device', text: 'old' })
  await act(async () => void change({ text: 'new' }))
  for (let reply = 0; reply < 3; reply++) await deliver()
  expect(save).toHaveBeenLastCalledWith({ name: 'of the other device', text: 'new' }, expect.anything())
})

test('a change whose answer was lost can be taken back', async () => {
  const { deliver, change, stored } = await open()
  await act(async () => {
    change({ text: 'lost' }).catch(() => {})
    void change({ text: 'old' })
  })
  await deliver()
  await deliver()
  expect(stored().text).toBe('old')
})
