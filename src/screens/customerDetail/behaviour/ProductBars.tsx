import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import type { ProductViews } from '@/core/requests/customerDetail'
import { dimensions } from '@/res'

const HIGHEST = 60

/** One bar a product. Three fill the row; the others are reached by scrolling. */
export function ProductBars({ products }: { products: ProductViews[] }) {
  const most = Math.max(0, ...products.map(({ viewCounts }) => viewCounts))
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.bars}
    >
      {products.map(({ productName, viewCounts }, index) => (
        <View key={index} style={styles.column}>
          <Text style={styles.text}>{`${viewCounts}次`}</Text>
          <View style={[styles.bar, { height: most && (viewCounts / most) * HIGHEST }]} />
          <Text numberOfLines={1} style={[styles.text, styles.name]}>
            {productName}
          </Text>
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { marginHorizontal: 16 },
  bars: { alignItems: 'flex-end' },
  column: { width: (dimensions.sw - 32) / 3, alignItems: 'center', paddingHorizontal: 4 },
  bar: { width: 20, marginVertical: 4, borderRadius: 2, backgroundColor: '#E4D397' },
  text: { fontSize: 14, color: '#333333' },
  name: { height: 17, lineHeight: 17 },
})
