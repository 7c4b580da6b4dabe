/*
 * Loads the details of one clue, named by the route params, and lists its viewers under a header
 * with the title and totals. The same load feeds the header, the rows and the state that
 * StatefulContainer shows. Pulling down refreshes it, and a press on the error face loads again. A
 * press on the header passes the params and the loaded details to openClue, which picks the screen
 * to open.
 */
import { FlashList } from '@shopify/flash-list'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type ClueDetail, type ClueId, requestClueDetail } from '@/core/requests/clues'
import { NewspaperType } from '@/core/requests/materials'
import { useLoad } from '@/core/useLoad'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, fontWeights, images } from '@/res'
import { DetailViewer } from './DetailViewer'
import { MARKETING_CLUES_DETAIL } from './marketingCluesRoute'
import { openClue } from './openClue'

/** The friends who have opened something that the advisor shared. */
function MarketingCluesDetailScreen({ navigation, route: { params } }: ScreenProps<ClueId>) {
  // face is the state of the load, such as an error, and is handed to the container unless the
  // list turns out empty.
  const { type: face, data: detail, load, refresh } = useLoad(() => requestClueDetail(params))
  const { refreshing, onRefresh } = useOnRefresh(refresh)
  // Read from the route, not from the details, so it is known before they arrive.
  const isLive = params.type === NewspaperType.Live
  // No header exists until the details have loaded, since openClue needs them to choose its
  // target.
  const header = detail && (
    <Header detail={detail} isLive={isLive} onPress={() => openClue(navigation, { ...params, detail })} />
  )
  // Without details this is false, not true, so loading and failure keep their own face. It is
  // true just when details have come with no rows.
  const isEmpty = detail?.rows.length === 0
  // With no viewers the header stands above the container, so the title and totals stay visible
  // next to the empty face; otherwise it scrolls with the list. The row keys end in the index
  // because two viewers can share a nickname and a date.
  return (
    <Scaffold titleBar={{ title: '线索详情', bottomLine: true }} safeAreaStyle={styles.ground}>
      {isEmpty && header}
      <StatefulContainer type={isEmpty ? 'empty' : face} onErrorPress={() => void load()}>
        <FlashList
          data={detail?.rows}
          ListHeaderComponent={header}
          refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
          keyExtractor={({ nickName, recViewDate }, index) => `${nickName}_${recViewDate}_${index}`}
          renderItem={({ item }) => <DetailViewer viewer={item} isLive={isLive} />}
          contentContainerStyle={styles.list}
        />
      </StatefulContainer>
    </Scaffold>
  )
}

type HeaderProps = { detail: ClueDetail; isLive: boolean; onPress: () => void }

/**
 * Live content gets no arrow, and its band doesn't dim under a touch. An empty publishDate leaves
 * out the brackets too.
 */
function Header({ detail, isLive, onPress }: HeaderProps) {
  const { title, publishDate, shareTimes, viewTimes, viewPeopleNum } = detail
  return (
    <View style={styles.header}>
      <KQTouchableOpacity activeOpacity={isLive ? 1 : 0.6} style={styles.band} onPress={onPress}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {publishDate !== '' && <Text style={styles.day}>({publishDate})</Text>}
        {!isLive && <Image source={images.icArrowRight} tintColor={colors.primary} style={styles.arrow} />}
      </KQTouchableOpacity>
      <View style={styles.figures}>
        <Figure name="分享次数" value={shareTimes} />
        <Figure name="查看次数" value={viewTimes} />
        <Figure name="查看人数" value={viewPeopleNum} />
      </View>
    </View>
  )
}

/**
 * Null means that the figure is unknown and shows as "--", while 0 shows as 0. Long numbers shrink
 * to fit their third of the row.
 */
const Figure = ({ name, value }: { name: string; value: number | null }) => (
  <View style={styles.figure}>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
      {value ?? '--'}
    </Text>
    <Text style={styles.name}>{name}</Text>
  </View>
)

/**
 * The title may shrink, so a long one is cut off within the band and leaves room for the date and
 * the arrow.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  list: { paddingBottom: 24 },
  header: { marginBottom: 6, backgroundColor: colors.white },
  band: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 24,
    backgroundColor: '#FBF6EA',
  },
  title: { flexShrink: 1, fontSize: 16, fontWeight: fontWeights.Medium, color: colors.primary },
  day: { marginLeft: 4, fontSize: 13, color: colors.primary },
  arrow: { width: 12, height: 12, marginLeft: 4 },
  figures: { flexDirection: 'row', paddingVertical: 18 },
  figure: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  value: { fontSize: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  name: { fontSize: 12, color: colors.subtitle },
})

export const STACK_CONFIG = { name: MARKETING_CLUES_DETAIL, component: MarketingCluesDetailScreen }
