/*
 * Checks how texts split into tagged and plain chunks, with attributes, nesting, mismatched ends
 * and line breaks.
 */
import { parseBCTextChunks } from './taggedText'

// The bold row still matches, because the pattern can take b as the name and skip the remaining
// letters.
test.each([
  ['本产品<e>近1年</e>一般', ['none:本产品', 'e:近1年', 'none:一般']],
  ['<b class="x">粗</b><c>-1</c>', ['b:粗', 'c:-1']],
  ['<bold>粗</b>', ['b:粗']],
  ['<b>外<b>内</b>后</b>', ['b:外<b>内', 'none:后</b>']],
  ['<e>一</b>，1 < 2，<b>两\n行</b>', ['none:<e>一</b>，1 < 2，<b>两\n行</b>']],
  ['   ', []],
])('%s', (text, chunks) => {
  expect(parseBCTextChunks(text).map(({ type, content }) => `${type}:${content}`)).toEqual(chunks)
})
