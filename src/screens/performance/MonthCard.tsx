/*
 * Draws a white card with a centred title, a large amount, a line and then the children. The card
 * formats nothing itself, so the amount must arrive as finished text; if it is too wide, its font
 * shrinks to keep it on one line.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { colors, dimensions, fontWeights } from '@/res'

type MonthCardProps = { title: string; titleSize?: number; amount: string; children: ReactNode }

/** A month with its total and, as children, its parts. */
export function MonthCard({ title, titleSize = 13, amount, children }: MonthCardProps) {
  return (
    <View style={styles.card}>
      <Text style={[styles.title, { fontSize: titleSize }]}>{title}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {amount}
      </Text>
      <Divider style={styles.line} contentStyle={styles.line} />
      {children}
    </View>
  )
}

/**
 * The line gets an explicit width: the card's width less its padding of 18 on both sides, so 345
 * gives 309. Change it together with paddingHorizontal below.
 */
const LINE_WIDTH = dimensions.cw - 2 * 18

const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    marginHorizontal: dimensions.h,
    paddingVertical: 16,
    paddingHorizontal: 18,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  title: { color: colors.contentLight, textAlign: 'center' },
  amount: {
    marginTop: 4,
    marginBottom: 14,
    fontSize: 24,
    fontWeight: fontWeights.Bold,
    color: colors.title,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
  },
  line: { width: LINE_WIDTH },
})
