/*
 * Forms the head of the private fund shelf: a backdrop, a swiper of featured funds and a grid of
 * category links. Tapping a featured fund opens its detail page, while a grid entry opens the
 * product list with its category passed along. Both lists default to empty, so the header can be
 * drawn without any shelf data.
 */
import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { Navigation } from '@/core/navigation'
import type { PrivateCategory, PrivateShelfProduct } from '@/core/requests/privateProducts'
import { colors, dimensions, images } from '@/res'
import { pushToPrivateAllProductsScreen } from '../allProducts/privateAllProductsRoute'
import { night } from '../night'
import { pushToPrivateAppointProductDetailScreen } from '../productDetail/privateAppointProductDetailRoute'
import { PrivateShelfSwiper } from './PrivateShelfSwiper'
import { rootOf } from './shelfRules'

/**
 * An upper limit for the swiper: of eight featured funds the first five are shown, of three all
 * three.
 */
const PICKS = 5

type HeaderViewProps = {
  topList?: PrivateShelfProduct[]
  categoryList?: PrivateCategory[]
  /** The advisor's open reservations. */
  undoneCount: number
}

/** The featured private funds, and a link for each strategy. */
export function HeaderView({ topList = [], categoryList = [], undoneCount }: HeaderViewProps) {
  const navigation = useNavigation<Navigation>()
  // The children of this root fill the grid. When there is no root, the grid holds just the entry
  // for all products.
  const root = rootOf(categoryList, 'INVESTMENT_STRATEGY')
  // A currentCategoryId of null means that no single category was picked, which is what the entry
  // for all products passes.
  const open = (currentCategoryId: string | null) => {
    // Without a strategy root the first category stands in, and with an empty list the id is an
    // empty text, so the parameter is a string in either case.
    const rootCategoryId = root?.id ?? categoryList[0]?.id ?? ''
    pushToPrivateAllProductsScreen(navigation, { rootCategoryId, currentCategoryId, categoryList })
  }
  return (
    <View style={styles.header}>
      <Image source={images.icPrivateShelfBg} resizeMode="cover" style={styles.ground} />
      <LinearGradient colors={FADE} style={styles.ground} />
      <Image source={images.icHighZone} resizeMode="contain" style={styles.title} />
      <Text style={styles.subtitle}>精选产品 尊享服务</Text>
      {undoneCount > 0 && <Text style={styles.undone}>{`您有${undoneCount}笔预约正在处理`}</Text>}
      <PrivateShelfSwiper
        items={topList.slice(0, PICKS)}
        style={styles.pager}
        onItemPress={({ productId }) => pushToPrivateAppointProductDetailScreen(navigation, { productId })}
      />
      <View style={styles.grid}>
        {root?.childCategoryList.map(({ id, uri, categoryName }) => (
          <Entry key={id} name={categoryName} onPress={() => open(id)}>
            <KQImage path={uri} emptySource={images.icPrivateAll} style={styles.icon} />
          </Entry>
        ))}
        <Entry name="所有产品" onPress={() => open(null)}>
          <Image source={images.icPrivateAll} style={styles.icon} />
        </Entry>
      </View>
    </View>
  )
}

/**
 * An entry is a quarter of the grid's width, so four fit in a row and further ones wrap. Holding
 * the name to one line keeps the rows even.
 */
function Entry({ name, children, onPress }: { name: string; children: ReactNode; onPress: () => void }) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.entry} onPress={onPress}>
      {children}
      <Text numberOfLines={1} style={styles.entryName}>
        {name}
      </Text>
    </KQTouchableOpacity>
  )
}

/**
 * Runs from full transparency to the shelf's ground colour, so the lower edge of the picture
 * blends into what follows.
 */
const FADE = ['rgba(38, 40, 56, 0)', night.ground] as const

/**
 * Picture and gradient share the ground style and so cover the same area; being absolute, they
 * take no room in the layout. The height keeps the ratio of 1125 to 690: a width of 375 gives 230.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: 24, paddingBottom: 12 },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: (dimensions.sw * 690) / 1125 },
  title: { width: 160, height: 44 },
  subtitle: { marginTop: 4, fontSize: 13, letterSpacing: 2, color: '#F3E3B6' },
  undone: {
    marginTop: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: night.gold,
    backgroundColor: 'rgba(228, 211, 151, 0.14)',
  },
  pager: { marginTop: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', width: dimensions.sw, marginTop: 20 },
  entry: { alignItems: 'center', width: dimensions.sw / 4, marginBottom: 16 },
  icon: { width: 44, height: 44, borderRadius: 22 },
  entryName: { marginTop: 8, paddingHorizontal: 4, fontSize: 12, color: colors.white },
})
