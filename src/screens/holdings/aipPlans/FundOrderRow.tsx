import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { fadeNextChange } from '@/components/fadeNextChange'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights, images } from '@/res'
import type { FundOrderView } from './tradeDetailRules'

/** One fund's order, which opens and closes at a touch. */
export function FundOrderRow({ order }: { order: FundOrderView }) {
  const [isOpen, setIsOpen] = useState(false)
  const toggle = () => {
    fadeNextChange()
    setIsOpen(!isOpen)
  }
  return (
    <View>
      <KQTouchableOpacity aria-expanded={isOpen} style={styles.row} wait={200} onPress={toggle}>
        <View style={styles.lines}>
          <View style={styles.line}>
            <Text style={styles.name}>{order.name}</Text>
            <Text style={styles.amount}>{order.amount}</Text>
          </View>
          <View style={styles.line}>
            <Text style={[styles.small, styles.state]}>{order.state}</Text>
            <Text style={styles.small}>{order.date}</Text>
          </View>
        </View>
        <Image source={isOpen ? images.icArrowUp : images.icArrowDown} style={styles.arrow} />
      </KQTouchableOpacity>
      {isOpen && (
        <View style={styles.details}>
          {order.details.map(([label, value], index) => (
            <View key={index} style={styles.detail}>
              <Text style={styles.small}>{label}</Text>
              <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
                {value}
              </Text>
            </View>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14, paddingHorizontal: 16 },
  lines: { flex: 1, rowGap: 6 },
  line: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  name: { flex: 1, fontSize: 15, lineHeight: 21, color: colors.title },
  amount: {
    fontSize: 15,
    lineHeight: 21,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  state: { flex: 1 },
  small: { fontSize: 12, lineHeight: 17, fontVariant: ['tabular-nums'], color: colors.content },
  arrow: { width: 16, height: 16, marginLeft: 8, tintColor: colors.subtitle },
  details: {
    flexDirection: 'row',
    marginHorizontal: 16,
    marginBottom: 14,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: colors.background,
  },
  detail: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  value: { marginTop: 4, fontSize: 13, fontVariant: ['tabular-nums'], color: colors.title },
})
