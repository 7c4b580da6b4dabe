import { render } from '@testing-library/react-native'
import { WebView } from 'react-native-webview'
import { linking } from './linking'
import { WebPage } from './WebPage'

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }))
jest.mock('./linking', () => ({ linking: { open: jest.fn(async () => {}) } }))

test.each<[string, { isTopFrame?: boolean }, boolean, boolean]>([
  ['https://a.example/', {}, true, false],
  ['https://blocked.example/', {}, false, false],
  ['https://blocked.example/', { isTopFrame: false }, true, false],
  ['about:blank#terms', { isTopFrame: true }, true, false],
  ['about:srcdoc', { isTopFrame: false }, true, false],
  ['blob:https://a.example/1', { isTopFrame: false }, true, false],
  ['data:text/html,a', { isTopFrame: true }, false, false],
  ['weixin://dl/chat', {}, false, true],
  ['mailto:a@b.example', { isTopFrame: true }, false, true],
])('%s %j opens here: %s, in another app: %s', async (url, frame, isHere, isElsewhere) => {
  jest.mocked(linking.open).mockClear()
  await render(<WebPage source={{ html: '' }} shouldOpen={({ url }) => !url.includes('blocked')} />)
  const { originWhitelist, onShouldStartLoadWithRequest } = jest.mocked(WebView).mock.lastCall![0]
  expect(originWhitelist).toEqual(['*']) // otherwise the web view decides by itself
  expect(onShouldStartLoadWithRequest?.({ url, title: '', ...frame } as never)).toBe(isHere)
  expect(jest.mocked(linking.open).mock.calls).toEqual(isElsewhere ? [[url]] : [])
})
