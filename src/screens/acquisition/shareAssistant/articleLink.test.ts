import { isArticleLink } from './articleLink'

test.each([
  ['看看这篇 https://articles.example/s/1?a=2 不错', true],
  ['https://other.example/?from=articles.example', false],
  ['https://articles.example.other.example/s/1', false],
  ['articles.example/s/1', false],
])('%s is the link of an article: %s', (text, expected) => expect(isArticleLink(text)).toBe(expected))
