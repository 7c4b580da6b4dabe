/*
 * Shows a partner's page under a title bar that follows the visited addresses, with a progress bar
 * on top. Loads and messages both update the bar, and messages then go on to `onHandleMessage`,
 * which may add buttons or open a viewer. Sharing is a round trip: after a load the app runs
 * `checkNRShare` in the page, the injected script posts `addShareButton` if there is a link, and
 * the button comes back through `setTitleBarActions`.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { ScrollView } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { Scaffold } from '@/components/Scaffold'
import type { WebIndicatorHandle } from '@/components/WebIndicator'
import { isOwnDomainUrl } from '@/core/http/domains'
import type { ScreenProps } from '@/core/navigation'
import { useRootSelector } from '@/core/store/hooks'
import { WebPage } from '@/platform/WebPage'
import type { WebPageState } from '@/platform/WebPage.types'
import { colors, stylez } from '@/res'
import { callInPage } from '../bridge/bridgeScript'
import { arriveAt, nameTitle, putButtons } from '../pageBar'
import { useBrowser } from '../useBrowser'
import { pushToWebScreen } from '../webRoute'
import { HEALTH_CLINIC_WEB, type HealthClinicWebRouteParams } from './healthClinicWebRoute'
import { onHandleMessage } from './onHandleMessage'
import { BRIDGE_INJECT_JS } from './partnerBridgeScript'
import { WebIndicator } from './WebIndicator'

/** In milliseconds. Partners' pages don't say when they know what to share, so the app asks several times. */
const SHARE_CHECKS = [1000, 3000, 5000, 8000]

/** The browser for pages of other companies. The company's own pages open in the one with the bridge. */
function HealthClinicWebScreen({ navigation, route: { params } }: ScreenProps<HealthClinicWebRouteParams>) {
  const appVersion = useRootSelector((state) => state.appInfo.appVersion)
  const { page, setBar, titleBar } = useBrowser(navigation, params)
  const indicator = useRef<WebIndicatorHandle>(null)
  const refShareModal = useRef<ShareModalHandle>(null)

  // The update works on the latest bar, since several events may come before the next render. On
  // the first arrival the caller's title is carried over to the address the page reports, and a
  // usable title from the page then replaces it.
  const follow = (state: WebPageState) => setBar((bar) => nameTitle(arriveAt(bar, state), state))
  // The ref is read when the timer fires, so a check that comes after the page has been unmounted
  // is skipped.
  const checkShare = () => page.current?.runScript(callInPage('window.Orvela.checkNRShare'))

  return (
    <Scaffold titleBar={titleBar} modals={<ShareModal ref={refShareModal} />}>
      <ScrollView style={stylez.flex1} contentContainerStyle={stylez.flex1}>
        <WebPage
          ref={page}
          source={{ uri: params.uri ?? '' }}
          style={styles.page}
          scriptBeforeContent={BRIDGE_INJECT_JS}
          userAgentName={` Orvela/${appVersion}`}
          shouldOpen={({ url, title }) => {
            // One of the company's own addresses is pushed as a new screen and refused here, so
            // the partner's page stays in place behind it.
            const isOwn = isOwnDomainUrl(url)
            if (isOwn) pushToWebScreen(navigation, { uri: url, title })
            return !isOwn
          }}
          onLoadProgress={({ url }, progress) => indicator.current?.updatePropgress(url, progress)}
          onLoad={(state) => {
            follow(state)
            // Each load starts its own four checks, since the next page may have something else to
            // share.
            for (const delay of SHARE_CHECKS) setTimeout(checkShare, delay)
          }}
          onLoadEnd={({ url }) => indicator.current?.updatePropgress(url, 1)}
          onMessage={(message) => {
            // This comes first so that `message.url` is the current address, and buttons stored
            // under it show at once.
            follow(message)
            // `putButtons` replaces the list for the address instead of adding to it, so four
            // successful checks still leave one share button.
            const setTitleBarActions = (buttons: object[]) => setBar((bar) => putButtons(bar, message.url, buttons))
            onHandleMessage(message, { navigation, refWebView: page, refShareModal, setTitleBarActions })
          }}
        />
        <WebIndicator ref={indicator} style={styles.indicator} />
      </ScrollView>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  indicator: { position: 'absolute', top: 0 },
})

export const STACK_CONFIG = { name: HEALTH_CLINIC_WEB, component: HealthClinicWebScreen }
