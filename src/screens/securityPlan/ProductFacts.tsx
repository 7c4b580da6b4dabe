/*
 * Formats four figures of an insurance product and lays them out as label and value pairs in a
 * grid.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { InsuranceProductOffer } from '@/core/requests/securityPlan'
import { formatHighAMount } from '@/platform/formatters'
import { colors } from '@/res'
import { premiumText } from './report/figures'

/** The cover, the premium and the terms of a product. */
export function ProductFacts({ product }: { product: InsuranceProductOffer }) {
  // The labels also serve as React keys, so they must stay distinct.
  const facts = [
    ['保额', `${formatHighAMount(product.insuranceAmount)}万`],
    ['保险期间', product.guaranteeDeadlineName],
    ['保费', premiumText(product.actualPremium)],
    ['缴费期限', product.paymentDeadlineName],
  ] as const
  return (
    <View style={styles.facts}>
      {facts.map(([name, value]) => (
        <Text key={name} numberOfLines={1} adjustsFontSizeToFit style={styles.fact}>
          {`${name}   `}
          <Text style={styles.value}>{value}</Text>
        </Text>
      ))}
    </View>
  )
}

/**
 * At half the width each, the four facts wrap into two rows, cover and period above premium and
 * payment term. Long values shrink to fit their line.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  fact: { width: '50%', paddingRight: 8, fontSize: 13, lineHeight: 18, color: colors.contentLight },
  value: { color: colors.title, fontVariant: ['tabular-nums'] },
})
