/*
 * Puts the stock chart and the friends' holdings into one scrolling list, with the chart and the
 * filter tabs as its header. The tab index drives everything about the friends: the query's type,
 * the selected tab and the amounts drawn in a row. Loading, failure and an empty answer are shown
 * through the list's empty component, so the header stays usable in those states. The current
 * grade arrives as a route parameter and is handed on to the chart.
 */
import { FlashList } from '@shopify/flash-list'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { QueryResultView } from '@/components/lists/QueryResultView'
import { TimeDimensionsPicker } from '@/components/pickers/TimeDimensionsPicker'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { useQueryStarWealthCustomers } from '@/core/requests/starRating'
import { colors } from '@/res'
import { pushToWebWithPathAndParams } from '@/web/fixedPages'
import { FriendDetailItem, friendFilters } from './FriendDetailItem'
import { StockScaleView } from './StockScaleView'
import { STAR_RATING_DATA, type StarRatingDataParams } from './starRatingDataRoute'

/** The figures behind the advisor's rating: the stock over time, and the holdings of each friend. */
function StarRatingDataScreen({ navigation, route }: ScreenProps<StarRatingDataParams>) {
  const { bottom } = useSafeAreaInsets()
  const [index, setIndex] = useState(0)
  // The index is part of the request, so choosing a tab asks for another list.
  const friends = useQueryStarWealthCustomers({ type: index })
  // A failed refetch can leave older data in the result. Dropping it empties the list, and that is
  // what brings up the error view.
  const rows = friends.isError ? undefined : friends.data

  const explain = () =>
    pushToWebWithPathAndParams(navigation, { pathAndParams: '/star/rating/data', title: '数据说明' })
  // The header is passed as an element. An inline component would be a new type on each render,
  // and StockScaleView would remount and lose its chosen period. The count reads '--' while rows
  // is undefined and disappears for an empty list, where the notice takes over. Keys include the
  // position, so a userId that occurs twice still gives distinct keys. QueryResultView renders
  // null as content because the list draws the rows itself.
  return (
    <Scaffold
      titleBar={{ title: '评星数据', actions: [{ longText: '数据说明', textSize: 14, onPress: explain }] }}
      safeAreaStyle={styles.ground}
    >
      <FlashList
        // After a failure the list is empty and shows the error.
        data={rows}
        // Rows have another height under another filter.
        extraData={index}
        keyExtractor={({ userId }, position) => `${userId}_${position}`}
        renderItem={({ item }) => <FriendDetailItem index={index} customer={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <>
            <StockScaleView currentStar={route.params.currentStar} />
            <View style={styles.friends}>
              <TimeDimensionsPicker
                title="好友明细"
                options={friendFilters.map(({ name }) => name)}
                tabIndex={index}
                onTabIndexChanged={setIndex}
              >
                {rows?.length !== 0 && (
                  <Text style={styles.count}>
                    已为您筛选出 <Text style={styles.number}>{rows?.length ?? '--'}</Text> 个好友
                  </Text>
                )}
              </TimeDimensionsPicker>
            </View>
          </>
        }
        ListEmptyComponent={
          <QueryResultView
            result={friends}
            style={styles.notice}
            emptyStyle={styles.face}
            errorStyle={styles.face}
            isEmpty={({ length }) => length === 0}
            renderContent={() => null}
          />
        }
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </Scaffold>
  )
}

const Separator = () => <Divider wingLeft={16} style={styles.separator} />

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  friends: { marginTop: 10, backgroundColor: colors.white },
  count: { marginTop: -4, paddingBottom: 12, paddingHorizontal: 16, fontSize: 13, color: colors.contentLight },
  number: { color: colors.primary },
  notice: { minHeight: 320, backgroundColor: colors.white },
  face: { height: 320 },
  separator: { backgroundColor: colors.white },
})

/**
 * The name has to be the constant that pushToStarRatingDataScreen uses, otherwise the push finds
 * no screen.
 */
export const STACK_CONFIG = { name: STAR_RATING_DATA, component: StarRatingDataScreen }
