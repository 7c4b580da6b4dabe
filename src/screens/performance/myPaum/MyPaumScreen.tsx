/*
 * Lists the trading volume by month, either from months that the caller passed along or from the
 * screen's own request. Passed months take precedence over loaded ones.
 */
import { FlashList } from '@shopify/flash-list'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { useLoad } from '@/core/useLoad'
import { stylez } from '@/res'
import { FapItemView } from './FapItemView'
import { MY_PAUM, type MyPaumParams } from './myPaumRoute'
import { requestTradingMonths } from './requestTradingMonths'

/** The trading volume of the advisor's friends, month by month. */
function MyPaumScreen({ route }: ScreenProps<MyPaumParams | undefined>) {
  const { bottom } = useSafeAreaInsets()
  // An empty list counts the same as none, so the screen then turns to its own request.
  const given = route.params?.defultList ?? []
  // The hook runs in both cases, as React requires; only its second argument differs.
  const { type, data, load } = useLoad(requestTradingMonths, given.length > 0 ? null : '')
  // Once there are months, their number decides between content and the empty state, and the type
  // from useLoad matters only until then.
  const months = given.length > 0 ? given : data
  return (
    <Scaffold titleBar={{ title: '我的业绩' }} style={stylez.bgBackground}>
      <StatefulContainer
        type={months ? (months.length > 0 ? 'content' : 'empty') : type}
        onErrorPress={() => void load()}
      >
        <FlashList
          data={months}
          keyExtractor={({ DATA_DATE }, index) => `${DATA_DATE}${index}`}
          renderItem={({ item }) => <FapItemView fapItem={item} />}
          contentContainerStyle={[styles.list, { paddingBottom: 20 + bottom }]}
        />
      </StatefulContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({ list: { paddingTop: 12 } })

export const STACK_CONFIG = { name: MY_PAUM, component: MyPaumScreen }
