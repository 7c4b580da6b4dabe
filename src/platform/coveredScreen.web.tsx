import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CoveredScreen } from './coveredScreen'

/**
 * The navigators remove a covered screen from the page's layout. Its views would then measure themselves as 0 × 0, and
 * lists would lose their scroll position and load page after page. So here a covered screen keeps its layout and is
 * only made invisible, which also keeps the keyboard and screen readers away from it.
 */
export const coveredScreen: CoveredScreen = {
  // The stack removes the screens below from the layout, except below a screen of this kind.
  stackOptions: { presentation: 'containedTransparentModal' },
  tabsDetach: false,
  Screen: UnseenUnlessInFront,
}

function UnseenUnlessInFront({ children }: { children: ReactNode }) {
  return <View style={[styles.screen, !useIsFocused() && styles.covered]}>{children}</View>
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  covered: { visibility: 'hidden' } as object, // the framework's types don't have this value
})
