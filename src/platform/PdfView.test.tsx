import { act, render } from '@testing-library/react-native'
import { WebView } from 'react-native-webview'
import { files } from './files'
import { PdfView } from './PdfView'

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }))
jest.mock('./files', () => ({ files: { download: jest.fn() } }))

const shown = () => jest.mocked(WebView).mock.lastCall![0]

test('a document that is sent as a file to be saved is fetched and shown, or fails', async () => {
  const onError = jest.fn()
  await render(<PdfView uri="https://a.example/1" onLoad={() => {}} onError={onError} />)
  const offerFile = () =>
    act(async () => shown().onFileDownload?.({ nativeEvent: { downloadUrl: 'https://b.example/1' } } as never))

  jest.mocked(files.download).mockRejectedValueOnce(new Error('offline'))
  await offerFile()
  expect(onError).toHaveBeenCalledTimes(1)

  jest.mocked(files.download).mockResolvedValueOnce('file:///1.pdf')
  await offerFile()
  expect(files.download).toHaveBeenCalledWith('https://b.example/1', expect.stringMatching(/\.pdf$/))
  expect(shown().source).toEqual({ uri: 'file:///1.pdf' })
})
