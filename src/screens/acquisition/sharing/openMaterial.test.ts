import type { Navigation } from '@/core/navigation'
import { openMaterial } from './openMaterial'

test.each([
  ['a morning paper', { type: 5, id: 'A&1' }, /\/shop\/morningNews\/nerita\?app=1&id=A%261$/],
  [
    'an article by its whole address',
    { type: 3, id: '7', articleUrl: 'https://a.example/?b=1&c#d' },
    /\?app=1&id=7&shareUrl=https:\/\/a.example\/\?b=1&c#d$/,
  ],
])('%s opens its page', (_case, material, uri) => {
  const dispatch = jest.fn()
  openMaterial({ dispatch } as unknown as Navigation, material)
  expect(dispatch.mock.lastCall?.[0].payload.params.uri).toMatch(uri)
})

test('a broadcast opens nothing', () => {
  const dispatch = jest.fn()
  openMaterial({ dispatch } as unknown as Navigation, { type: 16, id: '1' })
  expect(dispatch).not.toHaveBeenCalled()
})
