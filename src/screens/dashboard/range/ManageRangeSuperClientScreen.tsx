/*
 * Lists clients with large holdings and opens the details of the one that is pressed. The chosen
 * kind of fund is the one piece of state: the picker shows and changes it, and the query takes it
 * as its parameter, so a new choice gives a new result. RangeCards is used directly instead of
 * RangeList, because the picker takes the place of the filter bar and the explanation must stand
 * above it.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type RangeClient, useQueryManagerRangeSuperClient } from '@/core/requests/manageRange'
import { formatMoney } from '@/platform/formatters'
import { colors, gradients } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { FigureRows } from '../FigureCells'
import { ClientSortPicker } from './ClientSortPicker'
import { SuperClientType } from './codes'
import { RangeCard } from './RangeCard'
import { RangeCards } from './RangeList'
import { MANAGE_RANGE_SUPER_CLIENT } from './rangeRoutes'

/** Friends with large holdings, of all advisors for whom the manager answers. */
function ManageRangeSuperClientScreen({ navigation }: ScreenProps) {
  // The first render asks for None, which getClientSortTypeDesc labels 全部, so no single kind of
  // fund is picked at first.
  const [type, setType] = useState<SuperClientType>(SuperClientType.None)
  const result = useQueryManagerRangeSuperClient({ type })
  // The detail screen gets isSuperClient for each row here, whichever kind of fund is selected.
  // The user name doubles as the title of that screen.
  const open = ({ userId, userName }: RangeClient) =>
    pushToCustomerDetailScreen(navigation, { userId, isSuperClient: true, title: userName })
  return (
    <Scaffold titleBar={{ title: '大客户' }}>
      <Text style={styles.explanation}>
        大客户：25万公募存量以上、定投金额1万以上的客户或证券类私募存量大于0的客户。
      </Text>
      <ClientSortPicker type={type} onChangeType={setType}>
        <RangeCards
          result={result}
          renderRow={(client) => <SuperClientItem client={client} onPress={() => open(client)} />}
        />
      </ClientSortPicker>
    </Scaffold>
  )
}

function SuperClientItem({ client, onPress }: { client: RangeClient; onPress: () => void }) {
  const { userName, userLevelName, gmStockAmount, smStockAmount } = client
  // When the level name is null or undefined, so is the badge, and React draws nothing for it. The
  // gradient runs from left to right, as just x differs between start and end.
  const badge = userLevelName && (
    <LinearGradient colors={gradients.brand} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.badge}>
      <Text style={styles.level}>{userLevelName}</Text>
    </LinearGradient>
  )
  // Unit, area and team are adjacent children of one Text, so they read as one string without
  // separators, and a missing one leaves no gap. Both halves are cut to one line, which keeps the
  // cards equally high when names are long.
  return (
    <RangeCard title={userName} extra={badge} onPress={onPress}>
      <View style={styles.advisor}>
        <Text numberOfLines={1} style={styles.half}>
          {client.shopmngUnitname}
          {client.shopmngAreaname}
          {client.shopmngTeamname}
        </Text>
        <Text numberOfLines={1} style={styles.half}>
          财富顾问：{client.shopmngName}
        </Text>
      </View>
      <FigureRows
        hasTopLine
        cells={[
          { title: '公募存量', value: formatMoney(gmStockAmount) },
          { title: '私募存量', value: formatMoney(smStockAmount) },
        ]}
      />
    </RangeCard>
  )
}

/**
 * A radius of 9 is half the badge's height of 18, which makes its ends round; change the two
 * together. Both texts with `half` have flex 1, so they share the row equally after its gap of 12.
 */
const styles = StyleSheet.create({
  explanation: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 18,
    color: colors.contentLight,
    textAlign: 'justify',
    backgroundColor: colors.background,
  },
  badge: { marginLeft: 8, paddingHorizontal: 8, height: 18, justifyContent: 'center', borderRadius: 9 },
  level: { fontSize: 11, color: colors.white },
  advisor: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingBottom: 10, paddingHorizontal: 12 },
  half: { flex: 1, fontSize: 12, color: colors.contentLight },
})

export const STACK_CONFIG = { name: MANAGE_RANGE_SUPER_CLIENT, component: ManageRangeSuperClientScreen }
