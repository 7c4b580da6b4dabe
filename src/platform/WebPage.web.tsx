import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { watchFrame } from './browser/webFrame'
import type { WebPageHandle, WebPageProps, WebSource } from './WebPage.types'

export function WebPage(props: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const handle = useRef<WebPageHandle>(null)
  const latestProps = useEffectEvent(() => props)

  useEffect(() => {
    if (!frame.current) return
    const watched = watchFrame(frame.current, () => latestProps())
    handle.current = watched
    return watched.stop
  }, [])

  useImperativeHandle(props.ref, () => ({
    runScript: (script) => handle.current?.runScript(script),
    reload: () => handle.current?.reload(),
    goBack: () => handle.current?.goBack(),
  }))

  return (
    <View style={[{ flex: 1 }, props.style]}>
      <iframe
        ref={frame}
        title="网页"
        {...frameSource(props.source)}
        allow="clipboard-write; fullscreen"
        style={{ position: 'absolute', width: '100%', height: '100%', border: 0 }}
      />
    </View>
  )
}

function frameSource(source: WebSource) {
  if ('uri' in source) return { src: source.uri || undefined }
  const base = source.baseUrl ? `<base href="${source.baseUrl.replaceAll('"', '&quot;')}">` : ''
  return { srcDoc: source.html.replace(/<head[^>]*>|^/i, (start) => start + base) }
}
