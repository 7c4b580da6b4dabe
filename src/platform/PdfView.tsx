import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'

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
  const fail = () => {
    hasFailed.current = true
    onError()
  }
  return (
    <WebView
      source={{ uri }}
      style={style}
      originWhitelist={['https://*', 'http://*', 'file://*']}
      allowingReadAccessToURL={uri}
      sharedCookiesEnabled
      // A refusal's text arrives as well as a document does.
      onLoad={() => !hasFailed.current && onLoad()}
      onError={fail}
      onHttpError={fail}
    />
  )
}
