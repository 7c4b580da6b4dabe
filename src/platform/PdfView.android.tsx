import Pdf from 'react-native-pdf'
import { colors } from '@/res/colors'
import type { PdfViewProps } from './PdfView'

/** In seconds. After this time a document is downloaded again, since another one may have replaced it. */
const ONE_DAY = 86_400

/** Android's web view can't show PDF documents. */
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
