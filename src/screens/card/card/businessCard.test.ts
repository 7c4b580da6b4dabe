import { cardLink } from './businessCard'

test.each([
  ['with its share', 'S1', '小安', 'serialnum=7&shareId=S1&nickName=小安'],
  ['not counted', '', '小安', 'serialnum=7&nickName=小安'],
  ['of a name that would end the link', '', 'A&b #1', 'serialnum=7&nickName=A%26b%20%231'],
])('the link of a card %s', (_case, shareId, nickName, query) =>
  expect(cardLink({ serialnum: '7', shareId, nickName }).split('/shop/personprofile?')[1]).toBe(query),
)
