/*
 * Shows a switch for the biometric unlock and keeps it in line with what the phone can do. On
 * mount, prepare asks the phone for its abilities and reads the stored choice, then either shows
 * that choice or disables the cell. Turning the switch on needs a successful authentication before
 * anything is stored; turning it off stores at once.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Cell } from '@/components/Cell'
import { StorageKeys } from '@/core/storage/storageKeys'
import { biometrics } from '@/platform/biometrics'
import { hapticNotificationSuccess } from '@/platform/haptics'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { useStoredSwitch } from '../useStoredSwitch'
import {
  authenticateForLogin,
  getAuthTypeDesc,
  type LocalAuthType,
  localAuthTypeOf,
  toastLocalAuthLockout,
} from './localAuth'

/** Switches the unlock by finger or face. */
export function LocalAuthCell({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isDisabled, setIsDisabled] = useState(false)
  // Gives the title a name to show until prepare has learned the real kind.
  const [authType, setAuthType] = useState<LocalAuthType>('touch-id')
  const { isOn, show, read, store, putBack } = useStoredSwitch(StorageKeys.UseLocalAuthentiation, false)
  const desc = getAuthTypeDesc(authType)

  const prepare = useEffectEvent(async () => {
    const [hasHardware, kinds, isEnrolled] = await Promise.all([
      biometrics.hasHardware(),
      biometrics.kinds(),
      biometrics.isEnrolled(),
    ])
    const wasOn = await read()
    // All three must hold: a sensor, a known kind, and an enrolled finger or face.
    if (hasHardware && kinds.length > 0 && isEnrolled) {
      setAuthType(localAuthTypeOf(kinds))
      return show(wasOn)
    }
    setIsDisabled(true)
    // If the lock stayed on without a finger or face to open it, every start would lead to the sign-in screen.
    if (wasOn) await store(false)
  })
  useEffect(() => {
    prepare().catch((error) => logger('LocalAuth', 'the phone did not answer', error))
  }, [])

  // The switch moves at once, before the prompt is answered, so a failed prompt or an exception
  // has to end in putBack. Success is announced only if store reports that the value was saved.
  const switchOn = async () => {
    show(true)
    const result = await authenticateForLogin()
    if (!result.success) {
      if (result.lockout) toastLocalAuthLockout({ authType })
      await putBack()
    } else if (await store(true)) {
      nativeToast(`${desc}登录开启成功`)
      hapticNotificationSuccess()
    }
  }
  const change = (value: boolean) => {
    if (!value) return void store(false)
    switchOn().catch((error) => {
      logger('LocalAuth', 'not carried out', error)
      void putBack()
    })
  }
  return (
    <Cell
      style={style}
      title={`${desc}登录`}
      showSwitch
      switchValue={isOn}
      onSwitchChange={change}
      disabled={isDisabled}
      onDisablePress={() => nativeToast('请先在手机系统设置中录入指纹或面容')}
    />
  )
}
