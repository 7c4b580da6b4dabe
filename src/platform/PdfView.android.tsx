import Pdf from 'react-native-pdf'
import { colors } from '@/res/colors'
import type { PdfViewProps } from './PdfView'

/** Seconds after which a document is asked for anew: another may have taken its place under the same address. */
const ONE_DAY = 86_400

/** Android's web view can't read documents. */
export function PdfView({ uri, style, onLoad, onError }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri, cache: true, expiration: ONE_DAY }}
      trustAllCerts={false}
      style={[{ flex: 1, backgroundColor: colors.background }, style]}
      onLoadComplete={onLoad}
      onError={onError}
    />
  )
}
