import { View } from 'react-native'
import type { PdfViewProps } from './PdfView'

/** The browser's own viewer, without its tools. */
export function PdfView({ uri, style, onLoadEnd }: PdfViewProps) {
  return (
    <View style={style}>
      <iframe
        title="PDF"
        src={`${uri}#toolbar=0&navpanes=0&view=FitH`}
        onLoad={onLoadEnd}
        style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
      />
    </View>
  )
}
