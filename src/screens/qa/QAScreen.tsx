/*
 * Puts the tools for testers on one scrolling screen: the environment selector, the name of the
 * running script engine and a button that clears the storage. The selector works by itself and
 * shares no state with this screen.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import { clearStorage } from '@/core/storage/storage'
import { nativeToast } from '@/platform/host'
import { scriptEngine } from '@/platform/scriptEngine'
import { colors, dimensions } from '@/res'
import { EnvSelector } from './EnvSelector'

/** Tools for testers: other servers, or a phone without any stored data. */
function QAScreen() {
  return (
    <Scaffold titleBar={{ title: 'QA' }} useScrollViewAsBody>
      <Divider size="small" />
      <EnvSelector />
      <Text style={styles.engine}>{scriptEngine()}</Text>
      <KQTouchableOpacity onPress={clear} style={styles.clear} accessibilityRole="button">
        <Text style={styles.clearText}>清空 Storagy 数据</Text>
      </KQTouchableOpacity>
    </Scaffold>
  )
}

/**
 * Both outcomes end in a toast. The failure handler is the second argument of then, so it covers a
 * failed clearing but not an error from the success toast. Nothing here restarts the app
 * afterwards.
 */
function clear() {
  clearStorage().then(
    () => nativeToast('清空 Storagy 数据成功'),
    () => nativeToast('清空 Storagy 数据异常'),
  )
}

const styles = StyleSheet.create({
  engine: { color: colors.contentLight, fontSize: 12, textAlign: 'center' },
  clear: { width: dimensions.sw / 2, height: 48, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  clearText: { color: colors.primary, fontSize: 14 },
})

export const STACK_CONFIG = { name: 'QA', component: QAScreen }
