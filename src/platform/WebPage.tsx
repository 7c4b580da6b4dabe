import { useImperativeHandle, useRef, useState } from 'react'
import { WebView } from 'react-native-webview'
import type { ShouldStartLoadRequest, WebViewNativeEvent } from 'react-native-webview/lib/WebViewTypes'
import { linking } from './linking'
import type { WebPageProps, WebPageState } from './WebPage.types'
import { WebPageError } from './WebPageError'

/** Shows web pages inside the app. They share the app's cookies, and so the advisor's session. */
export function WebPage(props: WebPageProps) {
  const { ref, source, style, shouldOpen, onMessage, onLoadStart, onLoadProgress, onLoad, onLoadEnd } = props
  const webView = useRef<WebView>(null)
  const currentUrl = useRef('')
  const [life, setLife] = useState(0)
  // When memory is short, the system ends the process of a page, which leaves an empty view. A new key loads the page
  // again.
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
    // Android calls this for the main frame only, and leaves `isTopFrame` out.
    const isInnerFrame = isTopFrame === false
    if (/^https?:/.test(url)) return isInnerFrame || (shouldOpen?.({ url, title }) ?? true)
    // Pages given as text begin at "about:blank". Web pages may also fill their frames with texts and files of their
    // own.
    if (/^(about|blob|data):/.test(url)) return isInnerFrame || url.startsWith('about:blank')
    linking.open(url).catch(() => {}) // no app on this phone opens the address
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
      // With this, `mayOpen` is called for every address. Otherwise the web view itself would open other apps, and only
      // those that the phone lists as installed.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayOpen}
      onMessage={({ nativeEvent }) => {
        // `url` is the address of the frame that sent the message; Android gives only its origin.
        const { data, url: sender, title, canGoBack } = nativeEvent
        const origin = /^\w+:\/\/[^/?#]*/.exec(sender)?.[0] ?? ''
        onMessage?.({ data, origin, url: currentUrl.current || sender, title, canGoBack })
      }}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(stateOf(nativeEvent))}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(stateOf(nativeEvent), nativeEvent.progress)}
      onLoad={({ nativeEvent }) => onLoad?.(stateOf(nativeEvent))}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.(stateOf(nativeEvent))}
      // Links that ask for a new window open in this view: with the help of a script, or, where scripts are disabled,
      // by the web view itself.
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
      // Pictures may be loaded over plain HTTP, scripts may not.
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
