import { useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { files } from './files'

export type PdfViewProps = {
  /** A web address or a local file. */
  uri: string
  style?: StyleProp<ViewStyle>
  /** Called when the document can be read. */
  onLoad: () => void
  /** Called when loading has failed. The caller has to cover the view then, which may show the server's error page. */
  onError: () => void
}

/** The web view of iOS shows PDF documents by itself. */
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
      // This event also comes after an HTTP error, for the page with the error's text.
      onLoad={() => !hasFailed.current && onLoad()}
      onError={fail}
      onHttpError={fail}
      // If the server sends the document as a download, the web view stays empty and reports no error.
      onFileDownload={({ nativeEvent }) => {
        files.download(nativeEvent.downloadUrl, 'document.pdf').then((file) => setSaved({ uri, file }), fail)
      }}
    />
  )
}
