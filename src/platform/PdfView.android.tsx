import { useEffect, useEffectEvent } from 'react'
import { Pressable, StyleSheet, Text } from 'react-native'
import { colors } from '@/res/colors'
import { nativeDownloadPreviewFile, nativeToast } from './host'
import type { PdfViewProps } from './PdfView'

/** Android's web view can't read documents, so the host shows them in its preview. */
export function PdfView({ uri, style, onLoadEnd }: PdfViewProps) {
  const open = () => nativeDownloadPreviewFile({ uri }).catch(() => nativeToast('文件打开失败'))
  const openAtOnce = useEffectEvent(() => void open().then(onLoadEnd))
  useEffect(() => {
    if (uri) openAtOnce()
  }, [uri])
  return (
    <Pressable style={[styles.box, style]} onPress={open}>
      <Text style={styles.text}>点击打开文件</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: colors.primary },
})
