import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { SchoolCoinRecord } from '@/core/requests/schoolCoins'
import { colors, fontWeights, images } from '@/res'
import { coinDeadlines, coinState } from './goldCoins'

export function SchoolGoldCoinItem({ coinData }: { coinData: SchoolCoinRecord }) {
  const { goldGrantReason, grantGoldNum, bizcollegeAccount, ratingDate } = coinData
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.reason}>
          {goldGrantReason}
        </Text>
        <Image source={images.icGoldCoin} style={styles.coin} />
        <Text style={styles.count}>+{grantGoldNum}</Text>
      </View>
      <View style={styles.row}>
        <Text style={[styles.text, styles.left]}>状态：{coinState(coinData)}</Text>
        <View style={styles.deadlines}>
          {coinDeadlines(coinData).map((deadline) => (
            <Text key={deadline} style={styles.text}>
              {deadline}
            </Text>
          ))}
        </View>
      </View>
      <View style={styles.row}>
        <Text numberOfLines={1} style={[styles.text, styles.left]}>
          领取账户：{bizcollegeAccount || '--'}
        </Text>
        <Text style={styles.text}>评星日：{ratingDate}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  item: { gap: 8, padding: 14, backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  reason: { flex: 1, marginRight: 8, fontSize: 15, color: colors.title },
  coin: { width: 16, height: 16, marginTop: 2, marginRight: 4 },
  count: { fontSize: 15, fontWeight: fontWeights.Semibold, color: colors.title, fontVariant: ['tabular-nums'] },
  text: { fontSize: 13, lineHeight: 18, color: colors.contentLight, fontVariant: ['tabular-nums'] },
  left: { flex: 1, marginRight: 8 },
  deadlines: { alignItems: 'flex-end' },
})
