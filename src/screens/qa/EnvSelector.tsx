/*
 * Lets a tester pick the servers the app talks to. The stored domain is read once on mount and
 * fills both the current and the selected value; tapping a row changes only the selection. The
 * button is enabled while the two differ, and hands the selection to switchTo, which stores it and
 * restarts the app. The current value isn't updated after a switch, since the restart mounts
 * everything anew.
 */
import { Fragment, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { OVLDomains } from '@/core/http/domains'
import { toastError } from '@/core/http/toasts'
import { getStorageItem, setStorageItem } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { store } from '@/core/store/store'
import { nativeSetAuthFlag } from '@/platform/host'
import { restartApp } from '@/platform/lifecycle'
import { colors, dimensions, images } from '@/res'

/**
 * The domain is what is stored and compared; the name is only shown and used as a key, so both
 * must be unique.
 */
const ENVIRONMENTS = [
  { name: '测试环境', domain: OVLDomains.Test },
  { name: '发布机环境', domain: OVLDomains.Fabuji },
  { name: '生产环境', domain: OVLDomains.Product },
]

/** Switches a test build to other servers. */
export function EnvSelector({ style }: { style?: StyleProp<ViewStyle> }) {
  // Both are empty until the storage answers. Being equal, they keep the button disabled, and no
  // row has a tick as long as the selection matches no domain.
  const [current, setCurrent] = useState('')
  const [selected, setSelected] = useState('')
  useEffect(() => {
    // Without a stored choice the production domain counts as the current one.
    void getStorageItem({ key: StorageKeys.EnvDomain, defaultValue: OVLDomains.Product }).then((domain) => {
      setCurrent(domain)
      setSelected(domain)
    })
  }, [])
  return (
    <View style={[styles.selector, style]}>
      <Text style={styles.label}>当前环境</Text>
      <Text style={styles.current}>{current}</Text>
      {ENVIRONMENTS.map(({ name, domain }, index) => (
        <Fragment key={name}>
          {index > 0 && <Divider wingLeft={dimensions.h} />}
          <KQTouchableOpacity onPress={() => setSelected(domain)} style={styles.row} accessibilityRole="radio">
            <View>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.domain}>{domain}</Text>
            </View>
            {selected === domain && <Image source={images.icTick} style={styles.tick} />}
          </KQTouchableOpacity>
        </Fragment>
      ))}
      <KQButton
        text="确定环境选择"
        style={styles.button}
        disable={selected === current}
        onPress={() => void switchTo(selected)}
      />
    </View>
  )
}

/** The switch takes effect at the next start of the script, which then skips the splash screen. */
async function switchTo(domain: string) {
  // The order matters: both writes must be finished before the restart, or the new start could
  // still find the old domain or flag. If either fails, the error is shown as a toast and the app
  // goes on running without a restart.
  try {
    await setStorageItem({ key: StorageKeys.EnvDomain, value: domain })
    // Carries the login state across the restart. A state other than 'logined' is passed on as
    // 'unlogin'.
    await nativeSetAuthFlag(store.getState().auth === 'logined' ? 'logined' : 'unlogin')
    restartApp()
  } catch (error) {
    toastError(error)
  }
}

const styles = StyleSheet.create({
  selector: { alignItems: 'center' },
  label: { marginTop: 16, color: colors.content, fontSize: 14 },
  current: { marginTop: 4, marginBottom: 16, color: colors.title, fontSize: 16 },
  row: {
    width: dimensions.sw,
    paddingHorizontal: dimensions.h,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  name: { color: colors.title, fontSize: 16 },
  domain: { marginTop: 4, color: colors.contentLight, fontSize: 12 },
  tick: { width: 16, height: 16 },
  button: { marginVertical: 20 },
})
