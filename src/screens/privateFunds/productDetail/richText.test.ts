/*
 * Checks how HTML texts are tidied, how links are sorted into web pages, phone numbers and
 * nothing, and how the addresses of files and pictures are built from a domain.
 */
import { documentAddress, fileDomainOf, pictureAddress } from './fundSiteFiles'
import { linkTarget, tidyHtml } from './richText'

// Blanks turn into breaks after repeated breaks have been merged, so two blanks still give two
// breaks.
test.each([
  ['<br /><br /><br />甲<br/><br/>', '<br />甲<br/><br/>'],
  ['甲&nbsp;&nbsp;乙', '甲<br /><br />乙'],
  ['&ldquo;稳&rdquo;&mdash;进', '“稳”-进'],
  ['震荡\r\n市\t场', '震荡市场'],
  ['<img\r\n\tsrc="a.png">', '<img src="a.png">'],
])('tidies %j', (html, expected) => expect(tidyHtml(html)).toBe(expected))

// The script link holds a web address in its middle and so yields null; without that check it
// would get a "tel:" prefix.
test.each([
  ['4000000000', { opens: 'dialer', address: 'tel:4000000000' }],
  ['tel:4000000000', { opens: 'dialer', address: 'tel:4000000000' }],
  [' https://www.orvela.example/a ', { opens: 'page', address: 'https://www.orvela.example/a' }],
  ['javascript:location="http://a.example"', null],
  [undefined, null],
])('a link to %j', (href, expected) => expect(linkTarget(href)).toEqual(expected))

test.each([
  ['https://test.zirivu.example', 'https://uat.zirivu.example'],
  ['https://www.zirivu.com//files', 'https://www.zirivu.com/files'],
  ['https://www.zirivu.example', 'https://www.zirivu.example'],
])('%s has its files at %s', (site, expected) => expect(fileDomainOf(site)).toBe(expected))

const site = 'https://files.example'
// The addresses are computed while the table is built. In a relative picture path "static" becomes
// "hedge"; a path without that word is joined to the domain unchanged.
test.each([
  [documentAddress('/a.pdf', site), `${site}/hedge/a.pdf`],
  [documentAddress('https://other.example/a.pdf', site), 'https://other.example/a.pdf'],
  [pictureAddress('/static/upload/a.png', site), `${site}/hedge/upload/a.png`],
  [pictureAddress('upload/a.png', site), `${site}/upload/a.png`],
  [pictureAddress('http://other.example/static/a.png', site), 'http://other.example/static/a.png'],
])('gives the address %s', (address, expected) => expect(address).toBe(expected))
