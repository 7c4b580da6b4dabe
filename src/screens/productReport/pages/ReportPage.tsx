import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'
import { CommonBottomView } from './CommonBottomView'

export type ReportPageProps = { style?: StyleProp<ViewStyle> }

type Props = ReportPageProps & {
  children: ReactNode
  /** Names the next page. */
  tipStr: string
}

/** A page of the report: its cards, and at the foot the way on. */
export function ReportPage({ style, children, tipStr }: Props) {
  return (
    <View style={[styles.page, style]}>
      <View style={styles.body}>{children}</View>
      <CommonBottomView tipStr={tipStr} />
    </View>
  )
}

export function ReportCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return <View style={[styles.card, style]}>{children}</View>
}

const styles = StyleSheet.create({
  page: { width: dimensions.sw, alignItems: 'center' },
  body: { flexGrow: 1, width: dimensions.cw, paddingTop: 8, gap: 12 },
  card: { width: dimensions.cw, paddingHorizontal: 14, borderRadius: 12, backgroundColor: colors.white },
})
