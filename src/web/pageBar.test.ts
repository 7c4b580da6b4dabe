/*
 * Walks a bar through several addresses and checks the title and the number of buttons shown at
 * each.
 */
import { arriveAt, barOf, nameTitle, type PageBar, putButtons } from './pageBar'

const at = (url: string, title = '') => ({ url, title, canGoBack: false })
/**
 * Does what a browser screen does on a load: arrive first, then take the page's title.
 */
const visit = (bar: PageBar, url: string, title?: string) => nameTitle(arriveAt(bar, at(url, title)), at(url, title))
const shown = (bar: PageBar) => [bar.titles[bar.url], bar.buttons[bar.url]?.length]

test('title and buttons belong to an address and come back with it', () => {
  const button = { text: '说明' }
  // The first page writes its address in another way than the caller.
  let bar = visit(barOf({ uri: 'https://a.example', title: '早报', buttons: { 'https://a.example': [button] } }), '/a')
  expect(shown(bar)).toEqual(['早报', 1])
  bar = visit(bar, '/b', '详情')
  expect(shown(bar)).toEqual(['详情', undefined])
  bar = putButtons(bar, '/b', [button, button])
  // This visit reports no title, so the one stored for the address shows again.
  expect(shown(visit(bar, '/a'))).toEqual(['早报', 1])
  expect(shown(visit(bar, '/b'))).toEqual(['详情', 2])
})

// The text must not replace the caller's title. As the caller's own title, "about:blank" becomes
// empty.
test.each(['', 'https://a.example/b', ' about:blank '])('"%s" is no title', (title) => {
  expect(shown(visit(barOf({ uri: '/a', title: '早报' }), '/a', title))[0]).toBe('早报')
  expect(shown(barOf({ uri: '/a', title: 'about:blank' }))[0]).toBe('')
})
