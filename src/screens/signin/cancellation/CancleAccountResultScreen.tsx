/*
 * Shows that the application was received and offers two ways out: withdrawing it after a
 * confirmation, or leaving it in place. Where each leads depends on isLogin, which tells whether
 * the screen was reached from a sign-in or from the application form. The form passes no value,
 * which counts as false.
 */
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import { closeScreen, returnToScreen, type ScreenProps } from '@/core/navigation'
import { requestCancelAccountApplyWithdrawal } from '@/core/requests/account'
import { logoutToLoginScreen } from '@/core/session/signOut'
import { showAppDialog } from '@/platform/overlay'
import { colors, fontWeights, images } from '@/res'
import { useSwipeBackOff } from '../useSwipeBackOff'
import type { CancleAccountResultParams } from './cancellationRoute'

/** The application is under review, and can still be withdrawn. */
function CancleAccountResultScreen({ navigation, route }: ScreenProps<CancleAccountResultParams>) {
  const { isLogin = false } = route.params
  useSwipeBackOff()

  // Once withdrawn, the account stays in use. After a sign-in, closing uncovers the screen below;
  // after the form, returning to 'Main' also skips the form's own screens.
  const withdraw = () =>
    act('加载中..', null, requestCancelAccountApplyWithdrawal, () =>
      isLogin ? closeScreen(navigation) : returnToScreen(navigation, 'Main'),
    )
  // Leaves the application standing. An advisor who came from the form is still signed in, so this
  // way signs them out; during a sign-in, closing the screen is enough.
  const leave = () => {
    if (isLogin) closeScreen(navigation)
    else logoutToLoginScreen({ needRequestLogout: true })
  }
  // The request is sent from the right button only, so a stray tap on the screen's button changes
  // nothing yet.
  const askToWithdraw = () =>
    showAppDialog({
      message: '确认撤销销户？',
      dialogOptions: {
        leftButtonText: '取消',
        leftButtonTextStyle: { color: colors.content },
        // Does nothing on purpose: cancelling leaves the application as it is.
        onLeftPress: () => {},
        rightButtonText: '确认',
        onRightPress: withdraw,
      },
    })
  return (
    <Scaffold
      titleBar={{ title: isLogin ? '注销账户' : '提交结果', hideBackButton: true, bottomLine: true }}
      style={styles.content}
    >
      <Image source={images.icCancelAccountResult} style={styles.picture} />
      <Text style={styles.title}>销户审核中</Text>
      <Text style={styles.text}>你的申请已提交，预计5个工作日完成处理</Text>
      <KQButton text="撤销销户" style={styles.button} onPress={askToWithdraw} />
      <KQTouchableOpacity style={styles.leave} onPress={leave}>
        <Text style={styles.leaveText}>我知道了</Text>
      </KQTouchableOpacity>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  picture: { marginTop: 64 },
  title: { marginTop: 24, color: colors.title, fontSize: 20, fontWeight: fontWeights.Semibold },
  text: { marginTop: 8, color: colors.content, fontSize: 14 },
  button: { marginTop: 56 },
  leave: { padding: 20 },
  leaveText: { color: colors.content, fontSize: 15 },
})

export const STACK_CONFIG = { name: 'CancleAccountResult', component: CancleAccountResultScreen }
