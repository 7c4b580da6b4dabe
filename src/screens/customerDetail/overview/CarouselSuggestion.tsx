import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { PriFundProposal } from '@/core/requests/customerDetail'
import { colors, dimensions, images } from '@/res'
import { pushToXtProposalWeb } from '@/web/fixedPages'
import { proposalText } from './overviewRules'
import { Pagination } from './Pagination'

const sliderWidth = dimensions.sw - 40

/** Advice on the friend's private funds that are about to end, one card each. */
export function CarouselSuggestion({ items }: { items: PriFundProposal[] }) {
  const scrollX = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x))
  return (
    <View style={styles.panel}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {items.map((item) => (
          <ProposalCard key={item.id} item={item} />
        ))}
      </Animated.ScrollView>
      {items.length > 1 && (
        <View style={styles.dots}>
          {items.map(({ id }, index) => (
            <Pagination key={`${index}_${id}`} index={index} scrollX={scrollX} sliderWidth={sliderWidth} />
          ))}
        </View>
      )}
    </View>
  )
}

function ProposalCard({ item }: { item: PriFundProposal }) {
  const navigation = useNavigation<Navigation>()
  return (
    <KQTouchableOpacity style={styles.card} onPress={() => pushToXtProposalWeb(navigation, { id: item.id })}>
      <View style={styles.texts}>
        <Text style={styles.title}>续投建议书</Text>
        <Text numberOfLines={1} style={styles.text}>
          {proposalText(item)}
        </Text>
      </View>
      <Image source={images.icArrowRight} style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  panel: { paddingVertical: 15, paddingHorizontal: 20 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: sliderWidth,
    height: 75,
    paddingLeft: 15,
    paddingRight: 10,
    borderRadius: 5,
    backgroundColor: '#F8F8F8',
  },
  texts: { flex: 1 },
  title: { marginBottom: 3, fontSize: 18, color: colors.title },
  text: { fontSize: 15, color: '#999999' },
  arrow: { width: 20, height: 20, tintColor: '#CCCCCC' },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: 9 },
})
