/*
 * Shows a month's total in large type and below it blocks of labelled amounts, each with an
 * optional note. The total and the parts go through feeAmount, so they are formatted alike. The
 * rows are then handed to FeeRows as finished text; nothing here adds the parts up or compares
 * them with the total.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { Figure } from '@/platform/money'
import { colors, fontWeights } from '@/res'
import { FeeRows } from './FeeRows'
import { feeAmount } from './figures'

/**
 * Rows are pairs of label and raw amount, shown in the order given.
 */
type FeeBlock = { rows: [label: string, amount: Figure][]; note?: string }
type FeeBreakdownProps = { title: string; total: Figure; blocks: FeeBlock[] }

/** The total of a month and its parts. A part that the server leaves out counts as 0. */
export function FeeBreakdown({ title, total, blocks }: FeeBreakdownProps) {
  // The total is kept on one line and shrinks to fit, while its style fixes the height, so a long
  // amount doesn't move the blocks below.
  const amount = feeAmount(total)
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
          {amount}
        </Text>
      </View>
      <Divider size="small" />
      {blocks.map(({ rows, note }, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider wingHorizontal={20} style={styles.ground} />}
          <View style={styles.block}>
            <FeeRows isBold rows={rows.map(([label, fee]) => ({ label, value: feeAmount(fee) }))} />
            {note && <Text style={styles.note}>{note}</Text>}
          </View>
        </Fragment>
      ))}
    </>
  )
}

/**
 * The divider stands only between blocks, so three blocks get two. Its white ground fills the
 * inset at both ends, where the page would show through.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingVertical: 24, backgroundColor: colors.white },
  title: { fontSize: 14, color: colors.content },
  total: {
    fontSize: 26,
    height: 36,
    marginTop: 6,
    fontWeight: fontWeights.Bold,
    color: colors.primary,
    fontVariant: ['tabular-nums'],
  },
  ground: { backgroundColor: colors.white },
  block: { padding: 20, backgroundColor: colors.white },
  note: { marginTop: 14, fontSize: 13, color: colors.subtitle },
})
