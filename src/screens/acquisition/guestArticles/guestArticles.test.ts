import type { AcquisitionArticle } from '@/core/requests/guestArticles'
import { dataTransformer, stickyHeaderIndicesGenerater } from './articleDays'
import { readPageMessage } from './articlePage'

test('a day that goes on with the next page keeps one heading', () => {
  const written = (articleId: string, articleCtime: string) => ({ articleId, articleCtime }) as AcquisitionArticle
  const [a, b, c] = [written('a', '2030-05-08'), written('b', '2030-05-06'), written('c', '2030-05-08')]
  const entries = dataTransformer([a, b, c])
  expect(entries).toEqual(['2030-05-08', a, c, '2030-05-06', b])
  expect(stickyHeaderIndicesGenerater(entries)).toEqual([0, 3])
})

test.each([
  ['its height', '{"action":"on-height-changed","height":320}', { action: 'on-height-changed', height: 320 }],
  ['no height yet', '{"action":"on-height-changed","height":0}', null],
  ['a message of something embedded', '{"event":"ready"}', null],
  ['no message at all', 'ready', null],
])('an article page tells %s', (_what, text, message) => expect(readPageMessage(text)).toEqual(message))
