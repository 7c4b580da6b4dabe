import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { dimensions, gradients } from '@/res'

/** Continues a dark header upwards, so that no white gap appears when the page is pulled down. */
export function RefreshWrapper({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.root}>
      <LinearGradient colors={gradients.brand} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.ground} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  root: { flex: 1, width: dimensions.sw, alignItems: 'center' },
  ground: { position: 'absolute', top: 0, right: 0, bottom: (dimensions.sh * 2) / 5, left: 0 },
})
