import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { frameSource, watchFrame } from './browser/webFrame'
import type { WebPageHandle, WebPageProps } from './WebPage.types'
import { WebPageError } from './WebPageError'

export function WebPage(props: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const handle = useRef<WebPageHandle>(null)
  const [hasFailed, setHasFailed] = useState(false)
  const latestProps = useEffectEvent(() => ({ ...props, onFail: () => setHasFailed(true) }))

  useEffect(() => {
    if (!frame.current) return
    const watched = watchFrame(frame.current, () => latestProps())
    handle.current = watched
    return watched.stop
  }, [])

  const reload = () => {
    setHasFailed(false)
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
      {hasFailed && <WebPageError onPress={reload} />}
    </View>
  )
}
