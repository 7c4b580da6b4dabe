import type { StyleProp, ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'

export type PdfViewProps = {
  /** Web address or local file. */
  uri: string
  style?: StyleProp<ViewStyle>
  /** The document can be read, or could not be loaded. */
  onLoadEnd?: () => void
}

/** iOS reads documents in its web view. */
export function PdfView({ uri, style, onLoadEnd }: PdfViewProps) {
  return (
    <WebView
      source={{ uri }}
      style={style}
      originWhitelist={['https://*', 'http://*', 'file://*']}
      allowingReadAccessToURL={uri}
      sharedCookiesEnabled
      onLoadEnd={onLoadEnd}
    />
  )
}
