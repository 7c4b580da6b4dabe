import { handleHtmlContent } from './handleHtmlContent'

test.each([
  ['<p>A&nbsp;B</p><br />', 'A B'],
  ['<strong>早报</strong>&ldquo;稳&rdquo;\r\n字当头</str', '早报稳字当头'],
  ['涨幅 3 > 2<img src="a.png" />', '涨幅 3 > 2'],
  [null, ''],
])('reads the text of %j', (htmlContent, expected) => expect(handleHtmlContent({ htmlContent })).toBe(expected))
