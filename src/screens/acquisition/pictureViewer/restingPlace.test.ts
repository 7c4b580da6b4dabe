import { restingPlace } from './restingPlace'

const screen = { width: 400, screenWidth: 400, screenHeight: 800 }
const flat = { ...screen, height: 200 }
const tall = { ...screen, height: 2000 }

test.each([
  ['a flat one goes back to the middle', flat, 1, { x: 50, y: 10 }, { x: 0, y: 300 }],
  ['a tall one stays where it was let go', tall, 1, { x: 0, y: -5 }, { x: 0, y: -5 }],
  ['a tall one pulled down shows its top', tall, 1, { x: 30, y: 90 }, { x: 0, y: 0 }],
  ['a tall one pulled up shows its foot', tall, 1, { x: 0, y: -1500 }, { x: 0, y: -1200 }],
  // At double width, 200 lie outside the screen on either side.
  ['an enlarged one keeps to the sides', flat, 2, { x: 260, y: 300 }, { x: 200, y: 300 }],
  // 4000 high and enlarged about its centre: at -2200 its lower edge is at the screen's.
  ['an enlarged tall one shows its foot', tall, 2, { x: -20, y: -9000 }, { x: -20, y: -2200 }],
])('%s', (_case, sizes, scale, place, expected) => expect(restingPlace(place, scale, sizes)).toEqual(expected))
