/*
 * Connects a web page to the app. The route's parameters choose what is loaded, and the page's
 * events flow back into the title bar's state, the progress indicator and the bridge. Messages go
 * to `onHandleMessage` with refs to the dialogs, the scroll view and the page, so the bridge can
 * act on the screen without owning it. The latest address is kept in a ref, since late answers
 * must be compared with the current value and not with the one of an earlier render.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView } from '@/components/basics'
import { PhotoActionSheet, type PhotoActionSheetHandle } from '@/components/dialogs/PhotoActionSheet'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { FilePreviewer, type FilePreviewerHandle } from '@/components/media/FilePreviewer'
import { Scaffold } from '@/components/Scaffold'
import { WebIndicator, type WebIndicatorHandle } from '@/components/WebIndicator'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import { appNavigateToScreen } from '@/core/appNavigation'
import type { ScreenProps } from '@/core/navigation'
import { useLogin, useRootSelector } from '@/core/store/hooks'
// biome-ignore lint/style/noRestrictedImports: the page itself asks for the box
import { dismissAppLoading } from '@/platform/overlay'
import { WebPage } from '@/platform/WebPage'
import type { WebPageState, WebSource } from '@/platform/WebPage.types'
import { colors, stylez } from '@/res'
import { isIOS } from '@/res/device'
import { BRIDGE_INJECT_JS } from './bridge/bridgeScript'
import { onHandleMessage } from './bridge/onHandleMessage'
import { isPdf, PDF } from './documents/pdfRoute'
import { arriveAt, nameTitle, putButtons } from './pageBar'
import { useBrowser } from './useBrowser'
import { WEB, type WebRouteParams } from './webRoute'

/** The browser for the company's own pages, which can call functions of the app. */
function WebScreen({ navigation, route }: ScreenProps<WebRouteParams | undefined>) {
  const { uri, title, action, extraOptions } = route.params ?? {}
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const appVersion = useRootSelector((state) => state.appInfo.appVersion)
  const { userInfo } = useLogin()
  const { page, bar, setBar, titleBar } = useBrowser(navigation, { uri, title, buttons: action })
  const scrollViewRef = useRef<ScrollView>(null)
  const indicator = useRef<WebIndicatorHandle>(null)
  const shareModalRef = useRef<ShareModalHandle>(null)
  const photoActionSheetRef = useRef<PhotoActionSheetHandle>(null)
  const filePreviewerRef = useRef<FilePreviewerHandle>(null)

  /** The latest address that the browser has told. */
  const address = useRef('')

  useAppEvent(AppEvents.OnEditPersonalInfo, () => page.current?.reload())
  useEffect(() => () => dismissAppLoading(), []) // the page may have opened the loading box

  // Called both after a load and with each message, since a page can change its title without
  // loading again.
  const takeTitle = (state: WebPageState) => {
    // Some pages report their domain as the title.
    if (!state.title.includes('.com')) setBar((bar) => nameTitle(bar, state))
  }

  return (
    <Scaffold
      titleBar={titleBar}
      modals={
        <>
          <ShareModal ref={shareModalRef} disableTimeline={bar.url.includes('/wechat/#/private/detail')} />
          <PhotoActionSheet ref={photoActionSheetRef} />
          <FilePreviewer ref={filePreviewerRef} />
        </>
      }
    >
      <ScrollView ref={scrollViewRef} style={stylez.flex1} contentContainerStyle={stylez.flex1}>
        <WebPage
          ref={page}
          source={sourceOf(route.params, domain)}
          style={styles.page}
          scriptAfterLoad={BRIDGE_INJECT_JS}
          userAgentName={isIOS ? ` Orvela/${appVersion}` : undefined}
          shouldOpen={(request) => {
            // A PDF gets a screen of its own. Returning false keeps this page where it is, so
            // going back from the PDF leads to it again.
            if (!isPdf(request.url)) return true
            appNavigateToScreen(PDF, { fileUri: request.url, title: request.title })
            return false
          }}
          onLoadStart={({ url, canGoBack }) => {
            // From here on `isStillThere` is false for messages of the page before, unless both
            // have the same address.
            address.current = url
            setBar((bar) => ({ ...bar, canGoBack }))
          }}
          onLoadProgress={({ url }, progress) => indicator.current?.updatePropgress(url, progress)}
          onLoad={(state) => {
            address.current = state.url
            // Both updates are functions and run in this order, so `nameTitle` gets the bar that
            // `arriveAt` has returned.
            setBar((bar) => arriveAt(bar, state))
            takeTitle(state)
          }}
          onLoadEnd={({ url }) => indicator.current?.updatePropgress(url, 1)}
          onMessage={(message) => {
            // A page may change its address without a load, for example behind the "#". Taking the
            // address from the message first means that the sender counts as the current page when
            // its message is handled.
            address.current = message.url
            onHandleMessage(message, {
              navigation,
              extraOptions,
              userInfo,
              scrollViewRef,
              webViewRef: page,
              shareModalRef,
              photoActionSheetRef,
              filePreviewerRef,
              // `message.url` stays fixed for this message while the ref moves on, so the check
              // can be repeated after every wait.
              isStillThere: () => address.current === message.url,
              // A page may set its buttons before it has finished loading.
              setTitleBarActions: (buttons) => setBar((bar) => putButtons(bar, message.url, buttons)),
            })
            takeTitle(message)
          }}
        />
        <WebIndicator ref={indicator} style={styles.indicator} />
      </ScrollView>
    </Scaffold>
  )
}

/**
 * The first that is given wins: an address, then HTML, then a ready source, and otherwise an empty
 * address. HTML gets the app's domain as its base, so that relative links in it can be resolved.
 */
function sourceOf({ uri, html, source }: WebRouteParams = {}, domain: string): WebSource {
  if (uri) return { uri: uri.trim() }
  return html ? { html, baseUrl: domain } : (source ?? { uri: '' })
}

/**
 * The indicator lies over the top of the page, so it doesn't shift the content.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  indicator: { position: 'absolute', top: 0 },
})

export const STACK_CONFIG = { name: WEB, component: WebScreen }
