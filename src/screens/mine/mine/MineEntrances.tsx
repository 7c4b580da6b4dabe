import { Fragment } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { logoutToLoginScreen } from '@/core/session/signOut'
import { useAppVersionTipStore } from '@/core/version/useAppVersionTipStore'
import { showAppDialog } from '@/platform/overlay'
import { colors, dimensions, images } from '@/res'
import { pushToPromoteLinksScreen } from '@/screens/acquisition/promoteLinks/promoteLinksRoute'
import { pushToHelpCenterScreen } from '@/screens/home/helpCenter/helpCenterRoute'
import { pushToCancleAccountScreen } from '@/screens/signin/cancellation/cancellationRoute'
import { pushToLoginSettingsScreen } from '@/screens/signin/settings/loginSettingsRoute'
import { pushToAboutScreen } from '../about/aboutRoute'
import { pushToSignedAgreementScreen } from '../signedAgreement/signedAgreementRoute'

type Entrance = {
  title: string
  icon: ImageSourcePropType
  size: [width: number, height: number]
  open: (navigation: Navigation) => void
}

const ABOUT = '关于我们'

const ENTRANCES: Entrance[] = [
  { title: '已签协议', icon: images.icMePact, size: [16, 18], open: pushToSignedAgreementScreen },
  { title: '登录设置', icon: images.icMeLogin, size: [17, 20], open: pushToLoginSettingsScreen },
  {
    title: '消息设置',
    icon: images.icMeNews,
    size: [18, 16],
    open: (navigation) => pushToPromoteLinksScreen(navigation, { type: 'setting' }),
  },
  { title: '帮助中心', icon: images.icMeHelp, size: [19, 20], open: pushToHelpCenterScreen },
  { title: ABOUT, icon: images.icMeAbout, size: [16, 19], open: pushToAboutScreen },
  { title: '注销账户', icon: images.icMeCancelAccount, size: [18, 19], open: pushToCancleAccountScreen },
  { title: '退出登录', icon: images.icMeSignOut, size: [17, 18], open: askToSignOut },
]

export function MineEntrances({ navigation }: { navigation: Navigation }) {
  const { appVersionTip } = useAppVersionTipStore()
  return (
    <View style={styles.panel}>
      {ENTRANCES.map(({ title, icon, size: [width, height], open }, index) => (
        <Fragment key={title}>
          {index > 0 && <Divider style={styles.line} wingLeft={TITLE_LEFT} />}
          <KQTouchableOpacity style={styles.row} onPress={() => open(navigation)}>
            <View style={styles.icon}>
              <Image source={icon} style={{ width, height }} />
            </View>
            <Text style={styles.title}>{title}</Text>
            {title === ABOUT && appVersionTip && <View aria-label="有新版本" style={styles.dot} />}
            <View style={styles.gap} />
            <Image source={images.icArrowRight} style={styles.arrow} />
          </KQTouchableOpacity>
        </Fragment>
      ))}
    </View>
  )
}

function askToSignOut() {
  showAppDialog({
    message: '确定退出当前账户？',
    dialogOptions: {
      leftButtonText: '取消',
      leftButtonTextStyle: { color: colors.content },
      onLeftPress() {},
      rightButtonText: '确认退出',
      rightButtonTextStyle: { color: colors.primary },
      onRightPress: () => logoutToLoginScreen({ needRequestLogout: true }),
    },
  })
}

const ICON = 20
const TITLE_LEFT = 16 + ICON + 13

const styles = StyleSheet.create({
  panel: { width: dimensions.cw, marginTop: 16, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  line: { width: dimensions.cw },
  row: { flexDirection: 'row', alignItems: 'center', height: 54, paddingLeft: 16, paddingRight: 10 },
  icon: { width: ICON, height: ICON, marginRight: 13, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, color: colors.title },
  dot: { width: 8, height: 8, marginLeft: 8, borderRadius: 4, backgroundColor: colors.warning },
  gap: { flex: 1 },
  arrow: { width: 21, height: 21, tintColor: '#C3C3C3' },
})
