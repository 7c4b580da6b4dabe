import { useImperativeHandle, useRef, useState } from 'react'
import { WebView } from 'react-native-webview'
import type { ShouldStartLoadRequest, WebViewNativeEvent } from 'react-native-webview/lib/WebViewTypes'
import { linking } from './linking'
import type { WebPageProps, WebPageState } from './WebPage.types'
import { WebPageError } from './WebPageError'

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

  const mayOpen = ({ url, title, isTopFrame }: ShouldStartLoadRequest) => {
    // Android asks for the main frame only, and leaves out to say so.
    const isInnerFrame = isTopFrame === false
    if (/^https?:/.test(url)) return isInnerFrame || (shouldOpen?.({ url, title }) ?? true)
    // A page given as text begins at "about:blank". Pages fill frames with text and files of their own.
    if (/^(about|blob|data):/.test(url)) return isInnerFrame || url.startsWith('about:blank')
    linking.open(url).catch(() => {}) // no app for it on this phone
    return false
  }

  return (
    <WebView
      key={life}
      ref={webView}
      source={source}
      style={style}
      javaScriptEnabled={!props.disableScripts}
      injectedJavaScript={props.scriptAfterLoad}
      injectedJavaScriptBeforeContentLoaded={props.scriptBeforeContent}
      applicationNameForUserAgent={props.userAgentName}
      // All addresses are asked about. The web view itself opens another app only where the phone admits to having it.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayOpen}
      onMessage={({ nativeEvent }) => {
        // The message's address is that of the frame that sent it; Android gives its origin only.
        const { data, url: sender, title, canGoBack } = nativeEvent
        const origin = /^\w+:\/\/[^/?#]*/.exec(sender)?.[0] ?? ''
        onMessage?.({ data, origin, url: currentUrl.current || sender, title, canGoBack })
      }}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(stateOf(nativeEvent))}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(stateOf(nativeEvent), nativeEvent.progress)}
      onLoad={({ nativeEvent }) => onLoad?.(stateOf(nativeEvent))}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(stateOf(nativeEvent))}
      // What asks for a window of its own opens here: by a script, or where none runs by the web view itself.
      setSupportMultipleWindows={!props.disableScripts}
      onOpenWindow={
        props.disableScripts
          ? undefined
          : ({ nativeEvent }) =>
              webView.current?.injectJavaScript(`location.assign(${JSON.stringify(nativeEvent.targetUrl)}); true`)
      }
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      renderError={() => <WebPageError onPress={() => webView.current?.reload()} />}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      downloadingMessage="开始下载"
      lackPermissionToDownloadMessage="没有存储权限，无法下载"
      // Pictures may come over plain HTTP, scripts may not.
      mixedContentMode="compatibility"
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      allowsLinkPreview
      allowsBackForwardNavigationGestures
      automaticallyAdjustContentInsets={false}
      showsHorizontalScrollIndicator={props.showsHorizontalScrollIndicator ?? false}
      nestedScrollEnabled
    />
  )
}
