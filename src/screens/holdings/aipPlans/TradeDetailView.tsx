import { FlatList, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { LinearGradientProgressBar } from '@/components/charts/LinearGradientProgressBar'
import { Divider } from '@/components/Divider'
import { readFigure } from '@/platform/money'
import { colors, fontWeights, images } from '@/res'
import { FactRow } from '../FactRow'
import { FundOrderRow } from './FundOrderRow'
import type { TradeView } from './tradeDetailRules'

const icons = { process: images.iconProcess, success: images.iconSuccess, withdrawn: images.iconChedan }

/** A payment into a portfolio: its state, the orders for the funds in the portfolio, and its facts. */
export function TradeDetailView({ trade }: { trade: TradeView }) {
  return (
    <FlatList
      data={trade.orders}
      keyExtractor={(_order, index) => String(index)}
      ListHeaderComponent={<Head trade={trade} />}
      ItemSeparatorComponent={OrderDivider}
      renderItem={({ item }) => <FundOrderRow order={item} />}
      ListFooterComponent={<Facts facts={trade.facts} />}
    />
  )
}

const OrderDivider = () => <Divider wingHorizontal={16} />

function Head({ trade }: { trade: TradeView }) {
  const { name, amount, icon, state, progress, prediction, failure, notice } = trade
  return (
    <View>
      <View style={styles.head}>
        <Text style={styles.name}>{name}</Text>
        <View style={styles.amountLine}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
            {readFigure(amount) !== null && <Text style={styles.unit}>￥ </Text>}
            {amount}
          </Text>
          <Image source={icons[icon]} style={styles.icon} />
          <Text style={styles.state}>{state}</Text>
        </View>
        {progress && (
          <>
            <Text style={styles.progressText}>{progress.text}</Text>
            <LinearGradientProgressBar progress={progress.done} maxPropress={progress.total} style={styles.progress} />
          </>
        )}
        {prediction ? <Text style={[styles.note, styles.prediction]}>{prediction}</Text> : null}
        {failure.map((text) => (
          <Text key={text} style={styles.note}>
            {text}
          </Text>
        ))}
      </View>
      {progress && <Divider />}
      {notice ? <Text style={styles.notice}>{notice}</Text> : null}
    </View>
  )
}

function Facts({ facts }: Pick<TradeView, 'facts'>) {
  return (
    <View style={styles.facts}>
      <Divider size="large" />
      {facts.map(([label, value]) => (
        <View key={label}>
          <FactRow label={label} value={value} />
          <Divider wingLeft={16} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingVertical: 20 },
  name: { fontSize: 14, lineHeight: 20, color: colors.content },
  amountLine: { flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  amount: {
    flex: 1,
    fontSize: 28,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  unit: { fontSize: 15 },
  icon: { width: 18, height: 18, marginLeft: 12 },
  state: { marginLeft: 6, fontSize: 14, color: colors.title },
  progressText: { marginTop: 18, fontSize: 13, fontVariant: ['tabular-nums'], color: colors.content },
  progress: { height: 6, marginTop: 8, borderRadius: 3 },
  note: { marginTop: 12, fontSize: 13, lineHeight: 19, color: colors.contentLight },
  prediction: { color: colors.primary },
  notice: {
    paddingHorizontal: 32,
    paddingVertical: 28,
    fontSize: 13,
    lineHeight: 20,
    color: colors.content,
    textAlign: 'center',
  },
  facts: { paddingBottom: 40 },
})
