import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { colors } from '@/res/colors'
import { frameSource, watchFrame } from './browser/webFrame'
import { PdfView } from './PdfView'
import type { WebPageHandle, WebPageProps } from './WebPage.types'
import { WebPageError } from './WebPageError'

export function WebPage(props: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const handle = useRef<WebPageHandle>(null)
  const [hasFailed, setHasFailed] = useState(false)
  const [pdf, setPdf] = useState<string | null>(null)
  const fail = () => setHasFailed(true)
  const latestProps = useEffectEvent(() => ({ ...props, onFail: fail, onPdf: setPdf }))

  useEffect(() => {
    if (!frame.current) return
    const watched = watchFrame(frame.current, () => latestProps())
    handle.current = watched
    return watched.stop
  }, [])

  const reload = () => {
    setHasFailed(false)
    setPdf(null)
    handle.current?.reload()
  }
  useImperativeHandle(props.ref, () => ({
    runScript: (script) => handle.current?.runScript(script),
    reload,
    goBack: () => handle.current?.goBack(),
  }))

  return (
    <View style={[{ flex: 1 }, props.style]}>
      <iframe
        ref={frame}
        title="网页"
        {...frameSource(props)}
        allow="clipboard-write; fullscreen"
        style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
      />
      {pdf !== null && <PdfView uri={pdf} style={styles.document} onLoad={() => {}} onError={fail} />}
      {hasFailed && <WebPageError onPress={reload} />}
    </View>
  )
}

const styles = StyleSheet.create({
  document: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
})
