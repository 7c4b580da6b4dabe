import { StyleSheet, View } from 'react-native'
import { dimensions } from '@/res'

/** Keeps the end of a screen's content above the tab bar. */
export function CustomBottomTabBarPlaceHolder() {
  return <View style={styles.strip} />
}

const styles = StyleSheet.create({ strip: { width: dimensions.sw, height: dimensions.bottomTabBarHeight } })
