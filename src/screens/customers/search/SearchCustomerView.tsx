import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { SearchCustomerItem } from '@/core/requests/customers'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, images } from '@/res'

type SearchCustomerViewProps = { customer: SearchCustomerItem; onPress: () => void; style?: StyleProp<ViewStyle> }

export function SearchCustomerView({ customer, onPress, style }: SearchCustomerViewProps) {
  const { userName, phoneNum, kqtStock, fundStock, useableAmount } = customer
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.card, style]} onPress={onPress}>
      <View style={styles.nameLine}>
        <Text numberOfLines={1} style={styles.name}>{`${userName || '--'}（${phoneNum}）`}</Text>
        <Image source={images.icArrowRight} style={styles.arrow} />
      </View>
      <View style={styles.line} />
      <View style={styles.stocks}>
        <Stock label="Tavric投存量" amount={kqtStock} />
        <Stock label="Tavric基金存量" amount={fundStock} />
      </View>
      <Text style={styles.label}>
        可用余额（元）<Text style={styles.balance}>{formatMoney(useableAmount)}</Text>
      </Text>
    </KQTouchableOpacity>
  )
}

function Stock({ label, amount }: { label: string; amount: number | null }) {
  return (
    <View style={styles.stock}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {formatMoney(amount)}
      </Text>
    </View>
  )
}

const EDGE = '#f3f3f3'

const styles = StyleSheet.create({
  card: {
    marginHorizontal: dimensions.h,
    marginBottom: 15,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderWidth: 1.5,
    borderColor: EDGE,
    borderRadius: 8,
    backgroundColor: colors.white,
    shadowColor: EDGE,
    shadowOpacity: 0.7,
    shadowOffset: { width: 7, height: 2 },
    shadowRadius: 8,
    elevation: 4,
  },
  nameLine: { flexDirection: 'row', alignItems: 'center', paddingBottom: 10 },
  name: { flex: 1, fontSize: 14, color: colors.title },
  arrow: { width: 20, height: 20, marginLeft: 8, tintColor: colors.content },
  line: { height: 0.5, backgroundColor: colors.line },
  stocks: { flexDirection: 'row', paddingVertical: 15 },
  stock: { flex: 1, gap: 5 },
  label: { fontSize: 14, color: colors.content },
  amount: { fontSize: 16, fontVariant: ['tabular-nums'], color: colors.title },
  balance: { fontVariant: ['tabular-nums'], color: colors.title },
})
