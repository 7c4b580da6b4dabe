import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { LostWarningOverview } from '@/core/requests/lifecycle'
import { dimensions } from '@/res'
import { adviserGradient } from '../adviserGradient'
import { WarningFigures } from './WarningFigures'

type EarlyWarningInfoProps = { warning: LostWarningOverview | null; style?: StyleProp<ViewStyle> }

export function EarlyWarningInfo({ warning, style }: EarlyWarningInfoProps) {
  return (
    <LinearGradient colors={adviserGradient} style={[styles.ground, style]}>
      <WarningFigures warning={warning} isOnDark />
    </LinearGradient>
  )
}

const styles = StyleSheet.create({ ground: { width: dimensions.sw, paddingTop: 25 } })
