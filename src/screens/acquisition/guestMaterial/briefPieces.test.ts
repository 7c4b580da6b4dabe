import { briefPieces } from './briefPieces'

test.each([
  ['', []],
  ['债市回暖', ['债市回暖']],
  ['①债市回暖', ['①债市回暖']],
  ['①债市回暖②港股走强', ['①债市回暖', '②港股走强']],
  ['①债市回暖②港股走强③黄金震荡', ['①债市回暖', '②港股走强']],
  ['港股②走强', ['港股②走强']],
])('"%s" shows %j', (brief, pieces) => expect(briefPieces(brief)).toEqual(pieces))
