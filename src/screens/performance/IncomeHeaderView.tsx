/*
 * Draws one sum of money under a title, centred on a white ground. Title and amount are built once
 * and then placed in one of two frames, a plain block or a rounded card with a shadow.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { ShadowView } from '@/components/ShadowView'
import { formatMoney } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights } from '@/res'

type IncomeHeaderViewProps = { title?: string; yearIncom: Figure; isCard?: boolean }

/** The income of this year so far, above the list of months. */
export function IncomeHeaderView({ title = '本年总收入', yearIncom, isCard = false }: IncomeHeaderViewProps) {
  // Callers pass the raw figure and leave the formatting to this view.
  const amount = formatMoney(yearIncom)
  const content = (
    <>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {amount}
      </Text>
    </>
  )
  // The card sits inside a padded view, which leaves room for its shadow and rounded corners at
  // the edges.
  if (!isCard) return <View style={styles.block}>{content}</View>
  return (
    <View style={styles.ground}>
      <ShadowView style={[styles.block, styles.card]}>{content}</ShadowView>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { padding: dimensions.h },
  block: { alignItems: 'center', paddingVertical: 24, backgroundColor: colors.white },
  card: { borderRadius: 12 },
  title: { fontSize: 15, color: colors.content },
  amount: {
    fontSize: 26,
    marginTop: 6,
    height: 36,
    fontWeight: fontWeights.Bold,
    color: colors.primary,
    fontVariant: ['tabular-nums'],
  },
})
