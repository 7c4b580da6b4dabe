import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { useRootSelector } from '@/core/store/hooks'
import { refreshReduxAppInfo } from '@/core/store/refresh'
import { useAppVersionTipStore } from '@/core/version/useAppVersionTipStore'
import { performNativeCheckVersion } from '@/core/version/versionService'
import { clipboard } from '@/platform/clipboard'
import { nativeGetPushToken, nativeToast } from '@/platform/host'
import { linking } from '@/platform/linking'
import { settings } from '@/platform/settings'
import { colors, fontWeights, images } from '@/res'
import { isIOS } from '@/res/device'
import { pushToPrivacyWeb } from '@/web/fixedPages'
import { pushToWebScreen } from '@/web/webRoute'
import { ABOUT } from './aboutRoute'

function AboutScreen({ navigation }: ScreenProps) {
  const { appVersion, bundleVersion, bundleCode } = useRootSelector((state) => state.appInfo)
  const hasNewVersion = useAppVersionTipStore().appVersionTip !== null
  useEffect(() => void refreshReduxAppInfo(), [])
  return (
    <Scaffold titleBar={{ title: '关于我们' }}>
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={images.icAboutLogo} style={styles.logo} />
        <Text style={styles.name}>Orvela</Text>
        <Text style={styles.version}>{`Version ${appVersion}(${bundleVersion}.${bundleCode})`}</Text>
        <Divider wingHorizontal={INSET} />
        <Row title="隐私条款" onPress={() => pushToPrivacyWeb(navigation)} />
        {!isIOS && <Row title="版本更新" isNew={hasNewVersion} onPress={checkVersion} />}
        <Row title="联系我们" onPress={() => open(`tel:${settings.hotline}`)} />
        {isIOS && hasNewVersion && <Row title="版本更新" isNew onPress={() => open(settings.pages.appStore)} />}
        <View style={styles.gap} />
        <SmallLine text={`Orvela备案号：${settings.filingNumber}`} onPress={() => openFiling(navigation)} />
        <SmallLine text={settings.rightsNotice} onLongPress={copyPushToken} />
        <SafeAreaBottom />
      </ScrollView>
    </Scaffold>
  )
}

function Row({ title, isNew = false, onPress }: { title: string; isNew?: boolean; onPress: () => void }) {
  return (
    <>
      <KQTouchableOpacity style={styles.row} onPress={onPress}>
        <Text style={styles.title}>{title}</Text>
        {isNew && (
          <View style={styles.badge}>
            <Text style={styles.badgeText}>New</Text>
          </View>
        )}
        <Image source={images.icArrowRight} style={styles.arrow} />
      </KQTouchableOpacity>
      <Divider wingHorizontal={INSET} />
    </>
  )
}

type SmallLineProps = { text: string; onPress?: () => void; onLongPress?: () => void }

function SmallLine({ text, ...presses }: SmallLineProps) {
  return (
    <KQTouchableOpacity style={styles.smallLine} {...presses}>
      <Text style={styles.small}>{text}</Text>
    </KQTouchableOpacity>
  )
}

/** A phone that can't dial or has no app store tells the advisor itself. */
const open = (url: string) => void linking.open(url).catch(() => {})

/** If there is a new version, the host shows it. */
function checkVersion() {
  const check = async () => {
    const { hasNewAppVersion, hasNewHotfixVersion } = await performNativeCheckVersion()
    if (!hasNewAppVersion && !hasNewHotfixVersion) nativeToast('当前已是最新版本')
  }
  act('检查更新..', null, check, undefined, {
    onError: (error) => nativeToast((error as Partial<Error>).message || '未发现新版本'),
  })
}

async function openFiling(navigation: Navigation) {
  const { filingNumber, pages } = settings
  pushToWebScreen(navigation, { uri: pages.filingLookup, title: '' })
  try {
    await clipboard.write(filingNumber)
    nativeToast(`已为您复制APP备案号：\n${filingNumber}`)
  } catch {
    // The number is on the screen anyway.
  }
}

/** The support team asks advisors for it. */
async function copyPushToken() {
  try {
    const { token } = await nativeGetPushToken()
    await clipboard.write(token)
  } catch {
    // A phone without push messages has no token.
  }
}

const INSET = 40

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', paddingTop: 40, paddingBottom: 16 },
  logo: { width: 84, height: 84 },
  name: { marginTop: 16, fontSize: 28, lineHeight: 36, fontWeight: fontWeights.Bold, color: colors.title },
  version: { marginTop: 8, marginBottom: 48, fontSize: 15, color: colors.content },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', height: 56, paddingHorizontal: INSET },
  title: { flex: 1, fontSize: 15, color: colors.title },
  badge: {
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    justifyContent: 'center',
    backgroundColor: colors.warning,
  },
  badgeText: { fontSize: 12, color: colors.white },
  arrow: { width: 20, height: 20, tintColor: colors.content },
  gap: { flex: 1, minHeight: 48 },
  smallLine: { paddingVertical: 4 },
  small: { fontSize: 12, lineHeight: 18, color: colors.content, textAlign: 'center' },
})

export const STACK_CONFIG = { name: ABOUT, component: AboutScreen }
