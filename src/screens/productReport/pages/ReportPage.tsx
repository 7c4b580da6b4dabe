/*
 * Frames one page of the report: an optional reload button, then the caller's cards, and a hint at
 * the next page underneath. ReportPage lays out the column, and ReportCard draws one white card of
 * the same width to go inside it. Neither loads anything or keeps state; whoever renders the page
 * passes onReload, and its presence alone decides whether the button appears.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, texts } from '@/res'
import { REPORT_BROWN } from '../reportColors'
import { CommonBottomView } from './CommonBottomView'

export type ReportPageProps = {
  style?: StyleProp<ViewStyle>
  /** Set if the page's figures could not be loaded. */
  onReload?: () => void
}

type Props = ReportPageProps & {
  children: ReactNode
  /** Tells what the next page shows. */
  tipStr: string
}

/** The frame of a report page: its cards, with a hint at the next page below them. */
export function ReportPage({ style, onReload, children, tipStr }: Props) {
  return (
    <View style={[styles.page, style]}>
      <View style={styles.body}>
        {onReload && (
          <KQTouchableOpacity activeOpacity={0.7} style={styles.reload} onPress={onReload}>
            <Text style={styles.reloadText}>{texts.networkErrorToReload}</Text>
          </KQTouchableOpacity>
        )}
        {children}
      </View>
      <CommonBottomView tipStr={tipStr} />
    </View>
  )
}

export function ReportCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return <View style={[styles.card, style]}>{children}</View>
}

/**
 * The body grows to fill a taller page, which pushes the hint to the foot, and its gap spaces the
 * reload button like another card.
 */
const styles = StyleSheet.create({
  page: { width: dimensions.sw, alignItems: 'center' },
  body: { flexGrow: 1, width: dimensions.cw, paddingTop: 8, gap: 12 },
  reload: { height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 12, backgroundColor: '#FFF9EA' },
  reloadText: { fontSize: 13, color: REPORT_BROWN },
  card: { width: dimensions.cw, paddingHorizontal: 14, borderRadius: 12, backgroundColor: colors.white },
})
