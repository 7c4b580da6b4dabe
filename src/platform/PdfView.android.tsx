import { useEffect, useEffectEvent } from 'react'
import { Pressable, StyleSheet, Text } from 'react-native'
import { colors } from '@/res/colors'
import { nativeDownloadPreviewFile, nativeToast } from './host'
import type { PdfViewProps } from './PdfView'

/** Android's web view can't read documents, so the host shows them in its preview. */
export function PdfView({ uri, style, onLoadEnd }: PdfViewProps) {
  const preview = useEffectEvent(() => {
    nativeDownloadPreviewFile({ uri })
      .catch(() => nativeToast('文件打开失败'))
      .finally(onLoadEnd)
  })
  useEffect(() => {
    if (uri) preview()
  }, [uri])
  return (
    <Pressable style={[styles.box, style]} onPress={() => void nativeDownloadPreviewFile({ uri })}>
      <Text style={styles.text}>点击打开文件</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: colors.primary },
})
