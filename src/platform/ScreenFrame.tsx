import { type ComponentType, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Metrics, SafeAreaListener } from 'react-native-safe-area-context'
import { colors } from '@/res/colors'
import { isIOS } from '@/res/device'
import { noteScreen, type Screen } from '@/res/screen'
import { useKeyboardRoom } from './keyboardRoom'

export type ScreenFrameProps = { loadApp: () => ComponentType }

/**
 * Loads the app once the phone has told the size of its bars, since styles are calculated from them while modules load.
 * From version 15 on, Android draws apps under its navigation bar. This frame ends above it, as on older versions.
 */
export function ScreenFrame({ loadApp }: ScreenFrameProps) {
  const [App, setApp] = useState<ComponentType | null>(null)
  const [navigationBar, setNavigationBar] = useState(0)
  const keyboard = useKeyboardRoom()

  const follow = (metrics: Metrics) => {
    setNavigationBar(isIOS ? 0 : metrics.insets.bottom)
    if (App) return
    noteScreen(screenOf(metrics))
    const Loaded = loadApp()
    setApp(() => Loaded)
  }
  return (
    <SafeAreaListener onChange={follow}>
      {App && (
        <View style={[styles.frame, { paddingBottom: navigationBar + keyboard }]}>
          <App />
        </View>
      )}
    </SafeAreaListener>
  )
}

function screenOf({ frame, insets }: Metrics): Screen {
  const { width } = frame
  if (isIOS) return { width, height: frame.height, top: insets.top, bottom: insets.bottom }
  // Before Android 15 the window begins below the status bar, until the first screen makes that bar translucent.
  const top = frame.y + insets.top
  return { width, height: frame.y + frame.height - insets.bottom, top, bottom: 0 }
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: colors.white } })
