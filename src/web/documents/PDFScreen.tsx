/*
 * Shows a PDF under a cover that holds the loading indicator or, after a failure, an icon. A
 * single progress value decides which of the two layers are mounted, and the callbacks of the
 * document move it on.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DefaultIcon } from '@/components/DefaultIcon'
import { KQIndicatorWrapper } from '@/components/KQIndicatorWrapper'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { PdfView } from '@/platform/PdfView'
import { colors, images } from '@/res'
import { PDF, type PDFRouteParams } from './pdfRoute'

function PDFScreen({ route: { params } }: ScreenProps<PDFRouteParams>) {
  // The document must be mounted while 'loading', as only its own callbacks end that state.
  // 'failed' unmounts it, so a new attempt needs the screen to be opened again.
  const [progress, setProgress] = useState<'loading' | 'shown' | 'failed'>('loading')
  return (
    <Scaffold titleBar={{ title: params.title, bottomLine: true, backIcon: images.icClose }}>
      {progress !== 'failed' && (
        <PdfView
          uri={params.fileUri}
          style={styles.document}
          onLoad={() => setProgress('shown')}
          onError={() => setProgress('failed')}
        />
      )}
      {progress !== 'shown' && (
        <View style={styles.cover}>
          {progress === 'loading' ? <KQIndicatorWrapper /> : <DefaultIcon type="no-network" />}
        </View>
      )}
    </Scaffold>
  )
}

/**
 * The cover lies over the whole document, and without pointerEvents 'none' it would catch the
 * touches meant for what is below.
 */
const styles = StyleSheet.create({
  document: { flex: 1, backgroundColor: colors.white },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center', pointerEvents: 'none' },
})

export const STACK_CONFIG = { name: PDF, component: PDFScreen }
