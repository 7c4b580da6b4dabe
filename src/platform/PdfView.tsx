import { useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { files } from './files'

export type PdfViewProps = {
  /** Web address or local file. */
  uri: string
  style?: StyleProp<ViewStyle>
  /** The document can be read. */
  onLoad: () => void
  /** It did not arrive. What the view shows then, such as a server's own words, is not for the advisor. */
  onError: () => void
}

/** iOS reads documents in its web view. */
export function PdfView({ uri, style, onLoad, onError }: PdfViewProps) {
  const hasFailed = useRef(false)
  const [saved, setSaved] = useState({ uri: '', file: '' })
  const address = saved.uri === uri ? saved.file : uri
  const fail = () => {
    hasFailed.current = true
    onError()
  }
  return (
    <WebView
      key={address}
      source={{ uri: address }}
      style={style}
      originWhitelist={['https://*', 'http://*', 'file://*']}
      allowingReadAccessToURL={address}
      sharedCookiesEnabled
      // A refusal's text arrives as well as a document does.
      onLoad={() => !hasFailed.current && onLoad()}
      onError={fail}
      onHttpError={fail}
      // The web view shows nothing that a server sends as a file to be saved, and doesn't call that an error.
      onFileDownload={({ nativeEvent }) => {
        files.download(nativeEvent.downloadUrl, 'document.pdf').then((file) => setSaved({ uri, file }), fail)
      }}
    />
  )
}
