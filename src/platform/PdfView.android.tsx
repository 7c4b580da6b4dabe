import Pdf from 'react-native-pdf'
import { colors } from '@/res/colors'
import type { PdfViewProps } from './PdfView'

/** Android's web view can't read documents. */
export function PdfView({ uri, style, onLoadEnd }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri, cache: true }}
      trustAllCerts={false}
      style={[{ flex: 1, backgroundColor: colors.background }, style]}
      onLoadComplete={onLoadEnd}
      onError={onLoadEnd}
    />
  )
}
