/*
 * Shows the weak products of a diagnosis as a heading with their number and one card per product.
 * The list comes in finished and keeps its order; nothing is sorted or judged here. The first
 * cards are plain children of the panel, while the others sit in a collapsible part whose state
 * also sets the toggle's text and the direction of its arrow. A tap on a card leaves for the page
 * of that product, by a route that depends on its kind.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { AnimArrow } from '@/components/AnimArrow'
import { Text } from '@/components/basics'
import { CollapseView } from '@/components/CollapseView'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { useCollapse } from '@/components/useCollapse'
import type { Navigation } from '@/core/navigation'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToSingleFundDetailScreen } from '@/screens/fundDetail/fundDetailRoute'
import { openGroupPage } from '@/screens/products/products/groupPage'
import { BCUnderlineText } from './BCUnderlineText'
import type { WeakProduct } from './diagnosisRules'

/**
 * With 3 products there is no toggle at all; with 5, three cards stay visible and two go into the
 * collapsible part.
 */
const SHOWN = 3

/** The weak products among the holdings. The first few are shown at once, the others on demand. */
export function PerformanceContent({ products }: { products: WeakProduct[] }) {
  // True means folded, so the rest starts hidden. The hook must stay above the early return,
  // because React needs the same hooks to run on every render.
  const { collapse, toggleCollapse } = useCollapse(true)
  if (products.length === 0) return null
  // The index keeps the keys apart when one code occurs twice. It restarts at 0 for the second
  // slice, which causes no clash because the two slices are rendered under different parents.
  const cards = (part: WeakProduct[]) =>
    part.map((product, index) => <WeakProductCard key={`${product.fundCode}${index}`} product={product} />)
  return (
    <View style={styles.panel}>
      <Text style={styles.heading}>在当前持仓中，存在{products.length}只产品影响账户整体收益水平</Text>
      {cards(products.slice(0, SHOWN))}
      {products.length > SHOWN && (
        <>
          <CollapseView collapse={collapse}>{cards(products.slice(SHOWN))}</CollapseView>
          <KQTouchableOpacity activeOpacity={0.6} wait={200} style={styles.toggle} onPress={toggleCollapse}>
            <Text style={styles.toggleText}>{collapse ? '展开全部' : '点击收起'}</Text>
            <AnimArrow
              open={!collapse}
              source={images.icAssetMainProductMore}
              imageStyle={styles.arrow}
              onPress={toggleCollapse}
            />
          </KQTouchableOpacity>
        </>
      )}
    </View>
  )
}

function WeakProductCard({ product }: { product: WeakProduct }) {
  const navigation = useNavigation<Navigation>()
  const { kind, fundCode, fundName, groupUrl, reason } = product
  // A fund is opened by its code and name, a group by its name and URL. A new kind would take the
  // group's way, so it needs a branch of its own here.
  const open = () => {
    if (kind === 'fund') pushToSingleFundDetailScreen(navigation, { fundCode, fundName })
    else openGroupPage(navigation, fundName, groupUrl)
  }
  return (
    <KQTouchableOpacity activeOpacity={0.7} style={styles.card} onPress={open}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {fundName}
        </Text>
        <Text style={styles.tag}>谨慎观察</Text>
      </View>
      <BCUnderlineText
        value={reason}
        enhanceColor="#3370DA"
        underlineColor="#E5EFF8"
        underlineBottom={3}
        textStyle={styles.reason}
      />
    </KQTouchableOpacity>
  )
}

/**
 * The tag has a fixed width and the name takes what is left of the row, so a long name is cut and
 * the tag stays whole.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16 },
  heading: { fontSize: 14, lineHeight: 24, color: colors.title },
  card: { marginTop: 14, padding: 14, borderRadius: 6, backgroundColor: '#F4FAFF' },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8, marginBottom: 14 },
  name: { flex: 1, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  tag: {
    width: 55,
    height: 21,
    lineHeight: 20,
    borderWidth: dimensions.hair,
    borderColor: colors.warning,
    borderRadius: 2,
    fontSize: 12,
    textAlign: 'center',
    color: colors.warning,
  },
  reason: { fontSize: 13, lineHeight: 24, color: '#60718D' },
  toggle: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', columnGap: 3, paddingTop: 16 },
  toggleText: { fontSize: 13, color: '#3370DA' },
  arrow: { width: 12, height: 7 },
})
