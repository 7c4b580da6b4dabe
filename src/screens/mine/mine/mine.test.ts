/*
 * Checks the texts and the picture of the profile card with tables of cases, each row holding a
 * case name, the input and the expected result.
 */
import type { PersonInfo } from '@/core/requests/personalCard'
import { images } from '@/res'
import { generateHeadAvatarImageSource } from './headAvatar'
import { countText, personTexts } from './mineTexts'

// Empty parts are dropped before joining, so the dot appears only between two present parts.
test.each([
  ['both', { POSITION: '理财师', PHONE_NUM: '13800138000' }, '理财师·138 0013 8000'],
  ['no position', { POSITION: '', PHONE_NUM: '13800138000' }, '138 0013 8000'],
  ['no phone', { POSITION: '理财师', PHONE_NUM: '' }, '理财师'],
])('a card with %s', (_case, card, work) => expect(personTexts(card as PersonInfo).work).toBe(work))

// Null figures give an empty text, whereas figures without a count give the placeholder. A count
// of 0 must survive: String(0) is '0', which is truthy.
test.each([
  ['nothing sent yet', null, undefined, ''],
  ['no count', {}, null, '--'],
  ['an empty one', {}, '', '--'],
  ['none', {}, 0, '0'],
])('a count with %s', (_case, figures, count, text) => expect(countText(figures, count, '--')).toBe(text))

test.each([
  ['a path', { HEAD_PIC: 'pic/1.png', headimgurl: 'https://b.example/2' }, { uri: 'https://a.example/pic/1.png' }],
  ['a path from the root', { HEAD_PIC: '/1.png' }, { uri: 'https://a.example/1.png' }],
  ['only the other account', { HEAD_PIC: '', headimgurl: 'https://b.example/2' }, { uri: 'https://b.example/2' }],
  ['none', {}, images.icDogAvatar],
])('the picture of a card with %s', (_case, card, source) => {
  expect(generateHeadAvatarImageSource('https://a.example', card)).toEqual(source)
})
