/*
 * Shows the login settings, with two switches bound to stored flags that are read after mounting.
 * The path switch stores each change directly. The gesture switch has a condition: it is stored as
 * on only if a pattern exists, so turning it on without one opens the setup modal first, whose
 * callbacks decide what is stored.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { Cell } from '@/components/Cell'
import { Divider } from '@/components/Divider'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { getStorageItem } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { dimensions } from '@/res'
import { LocalAuthCell } from '../biometrics/LocalAuthCell'
import { GestureSetupModal, type GestureSetupModalHandle } from '../gesture/GestureSetupModal'
import { pushToGestureSettingsScreen } from '../gesture/gestureSettingsRoute'
import { pushToModifyLoginPasswordScreen } from '../password/passwordRoutes'
import { useStoredSwitch } from '../useStoredSwitch'
import { LOGIN_SETTINGS } from './loginSettingsRoute'

/** Settings for the password and for unlocking the app. */
function LoginSettingsScreen({ navigation }: ScreenProps) {
  const gestureSetup = useRef<GestureSetupModalHandle>(null)
  const gesture = useStoredSwitch(StorageKeys.UseGesturePassword, false)
  const path = useStoredSwitch(StorageKeys.GesturePathVisibility, true)

  // An effect event, so the switch objects, used inside, needn't be dependencies of the effect.
  // Reading again after later renders could put an older stored value over a fresh tap.
  const readSwitches = useEffectEvent(async () => {
    gesture.show(await gesture.read())
    path.show(await path.read())
  })
  // The void turns the promise into undefined, as an effect may return only a cleanup function or
  // nothing.
  useEffect(() => void readSwitches(), [])

  // Shows the new position at once, before storage has answered. Turning off is stored without
  // looking for a pattern. Turning on without a pattern shows the switch as on while the modal is
  // open; then declining stores false and a finished setup stores true.
  const changeGesture = async (isOn: boolean) => {
    gesture.show(isOn)
    if (!isOn || (await hasPattern())) return gesture.store(isOn)
    gestureSetup.current?.show({
      onIgnorePress: () => gesture.store(false),
      onSetupSuccess: () => gesture.store(true),
    })
  }
  return (
    <Scaffold titleBar={{ title: '登录设置', bottomLine: true }} modals={<GestureSetupModal ref={gestureSetup} />}>
      <Cell title="修改登录密码" showArrow onPress={() => pushToModifyLoginPasswordScreen(navigation)} />
      <Line />
      <LocalAuthCell />
      <Line />
      <Cell title="修改手势密码" showArrow onPress={() => pushToGestureSettingsScreen(navigation)} />
      <Line />
      <Cell title="使用手势密码" showSwitch switchValue={gesture.isOn} onSwitchChange={changeGesture} />
      <Line />
      <Cell title="显示手势轨迹" showSwitch switchValue={path.isOn} onSwitchChange={path.store} />
      <Line />
    </Scaffold>
  )
}

const Line = () => <Divider wingLeft={dimensions.h} />

/**
 * Tells only whether something is stored for the advisor: a missing item comes back as the very
 * default it is compared with. The content itself isn't checked.
 */
async function hasPattern(): Promise<boolean> {
  const pattern = await getStorageItem({
    key: StorageKeys.GesturePasswordValue,
    autoWithUserId: true,
    defaultValue: '',
  })
  return pattern !== ''
}

export const STACK_CONFIG = { name: LOGIN_SETTINGS, component: LoginSettingsScreen }
