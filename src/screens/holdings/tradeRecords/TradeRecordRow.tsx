/*
 * Lays out one trade, with title and details on the left, amount and state on the right. It keeps
 * no state; callers pass finished text and, where needed, colours that override the defaults.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'

type TradeRecordRowProps = {
  title: string
  /** Smaller, under the title; empty ones are left out. */
  details?: string[]
  /**
   * Shown as given, so any sign or placeholder has to be in the text already.
   */
  amount: string
  amountColor?: string
  /**
   * Only undefined leaves the state out; an empty string still renders a text element.
   */
  state?: string
  stateColor?: string
}

/**
 * The text of a detail is also its React key, so two equal details in one row would clash.
 */
export function TradeRecordRow({ title, details = [], amount, amountColor, state, stateColor }: TradeRecordRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <Text style={styles.title}>{title}</Text>
        {details.filter(Boolean).map((detail) => (
          <Text key={detail} style={styles.detail}>
            {detail}
          </Text>
        ))}
      </View>
      <View style={styles.right}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.amount, amountColor && { color: amountColor }]}>
          {amount}
        </Text>
        {state !== undefined && (
          <Text style={[styles.detail, styles.state, stateColor && { color: stateColor }]}>{state}</Text>
        )}
      </View>
    </View>
  )
}

/**
 * The left side is capped at 65% and may shrink while the right side may not, so a long title
 * wraps and leaves room for the amount.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 14,
    backgroundColor: colors.white,
  },
  left: { maxWidth: '65%', flexShrink: 1 },
  title: { fontSize: 15, lineHeight: 21, color: colors.title },
  detail: { marginTop: 6, fontSize: 12, lineHeight: 17, fontVariant: ['tabular-nums'], color: colors.content },
  right: { flexShrink: 0, marginLeft: 12, alignItems: 'flex-end' },
  amount: {
    fontSize: 16,
    lineHeight: 21,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  state: { textAlign: 'right' },
})
