import { useImperativeHandle, useRef, useState } from 'react'
import { Pressable, StyleSheet, Text } from 'react-native'
import { WebView } from 'react-native-webview'
import type { WebViewNativeEvent } from 'react-native-webview/lib/WebViewTypes'
import { colors } from '@/res/colors'
import type { WebPageProps, WebPageState } from './WebPage.types'

/** Shows web pages inside the app. They share its cookies, and with them the advisor's session. */
export function WebPage(props: WebPageProps) {
  const { ref, source, style, shouldOpen, onMessage, onLoadStart, onLoadProgress, onLoad, onLoadEnd } = props
  const webView = useRef<WebView>(null)
  const currentUrl = useRef('')
  const [life, setLife] = useState(0)
  // The system ends a page's process when it needs the memory; what is left is an empty view.
  const revive = () => setLife(life + 1)

  useImperativeHandle(ref, () => ({
    runScript: (script) => webView.current?.injectJavaScript(script),
    reload: () => webView.current?.reload(),
    goBack: () => webView.current?.goBack(),
  }))

  const stateOf = ({ url, title, canGoBack }: WebViewNativeEvent): WebPageState => {
    currentUrl.current = url
    return { url, title, canGoBack }
  }

  return (
    <WebView
      key={life}
      ref={webView}
      source={source}
      style={style}
      injectedJavaScript={props.scriptAfterLoad}
      injectedJavaScriptBeforeContentLoaded={props.scriptBeforeContent}
      applicationNameForUserAgent={props.userAgentName}
      onShouldStartLoadWithRequest={(request) => !request.isTopFrame || (shouldOpen?.(request) ?? true)}
      onMessage={({ nativeEvent }) => {
        // Android gives the sender's origin in place of the page's address.
        const { data, url: sender, title, canGoBack } = nativeEvent
        const origin = /^\w+:\/\/[^/?#]*/.exec(sender)?.[0] ?? ''
        onMessage?.({ data, origin, url: currentUrl.current || sender, title, canGoBack })
      }}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(stateOf(nativeEvent))}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(stateOf(nativeEvent), nativeEvent.progress)}
      onLoad={({ nativeEvent }) => onLoad?.(stateOf(nativeEvent))}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(stateOf(nativeEvent))}
      onOpenWindow={({ nativeEvent }) =>
        webView.current?.injectJavaScript(`location.assign(${JSON.stringify(nativeEvent.targetUrl)}); true`)
      }
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      renderError={() => (
        <Pressable style={styles.error} onPress={() => webView.current?.reload()}>
          <Text style={styles.errorText}>网页打开失败，点击重新加载</Text>
        </Pressable>
      )}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      mixedContentMode="always"
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      automaticallyAdjustContentInsets={false}
      showsHorizontalScrollIndicator={false}
      nestedScrollEnabled
    />
  )
}

const styles = StyleSheet.create({
  error: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  errorText: { fontSize: 14, color: colors.content },
})
