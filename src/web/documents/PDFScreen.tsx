import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Scaffold } from '@/components/Scaffold'
import { KQIndicatorWrapper } from '@/components/tabs/KQIndicatorWrapper'
import type { ScreenProps } from '@/core/navigation'
import { PdfView } from '@/platform/PdfView'
import { colors, images } from '@/res'
import { PDF, type PDFRouteParams } from './pdfRoute'

function PDFScreen({ route: { params } }: ScreenProps<PDFRouteParams>) {
  const [isLoading, setIsLoading] = useState(true)
  return (
    <Scaffold titleBar={{ title: params.title, bottomLine: true, backIcon: images.icClose }}>
      <PdfView uri={params.fileUri} style={styles.document} onLoadEnd={() => setIsLoading(false)} />
      {isLoading && (
        <View style={styles.loading}>
          <KQIndicatorWrapper />
        </View>
      )}
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  document: { flex: 1, backgroundColor: colors.white },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})

export const STACK_CONFIG = { name: PDF, component: PDFScreen }
