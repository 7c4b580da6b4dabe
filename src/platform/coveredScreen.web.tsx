import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CoveredScreen } from './coveredScreen'

/**
 * The navigators take a covered screen out of the page's layout. All on it would then measure itself as 0 × 0, and lists
 * would lose their place and load page after page. So it stays laid out and is only made invisible, which keeps the
 * keyboard and screen readers away as well.
 */
export const coveredScreen: CoveredScreen = {
  // Only under such a screen does the stack leave the others alone.
  stackOptions: { presentation: 'containedTransparentModal' },
  tabsDetach: false,
  Screen: UnseenUnlessInFront,
}

function UnseenUnlessInFront({ children }: { children: ReactNode }) {
  return <View style={[styles.screen, !useIsFocused() && styles.covered]}>{children}</View>
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  covered: { visibility: 'hidden' } as object, // the framework's types know no page
})
