/*
 * Fetches and lays out the dashboard that the leaders' and the advisors' screens share. Three
 * queries go out with the same loginType, and QueriesContainer hands their data to renderContent
 * in the order of the result array. The board feeds the names, the targets and the ranges, while
 * stock and stars have sections of their own. loginType decides what is fetched and whose name is
 * shown; permissionType is passed on to the targets and ranges, which choose their layout by it.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScrollView, Text } from '@/components/basics'
import { QueriesContainer } from '@/components/lists/QueriesContainer'
import type { Navigation } from '@/core/navigation'
import {
  type LoginPermissionType,
  type LoginType,
  useQueryAdviserDataBoard,
  useQueryAdviserStarSystem,
  useQueryAdvisorStockData,
} from '@/core/requests/dashboard'
import { colors, dimensions, stylez } from '@/res'
import { StarSystemView } from '../stars/StarSystemView'
import { AgencyTargetView } from './AgencyTargetView'
import { ManageRangeView } from './ManageRangeView'
import { StockCard } from './StockCard'

/**
 * The two types are set separately and must suit each other. A user with FZR_TG sees the advisors'
 * board with loginType 2, and the leaders' board with loginType 1 and the permission FZR.
 */
type DataBoardViewProps = {
  navigation: Navigation
  permissionType: LoginPermissionType | null
  loginType: LoginType
}

/** The dashboard of a manager, who is a leader or an institutional advisor. */
export function DataBoardView({ navigation, permissionType, loginType }: DataBoardViewProps) {
  // The bottom inset is added to the padding of the scrolled content, so the last card can be
  // scrolled clear of the system's bar while the list still runs to the screen's edge.
  const { bottom } = useSafeAreaInsets()
  // These are query results, not data. Inside renderContent the names board and stock stand for
  // the loaded data instead. The stars section is left out if every value in its data is falsy,
  // for example null or 0.
  const board = useQueryAdviserDataBoard({ loginType })
  const stock = useQueryAdvisorStockData({ loginType })
  const stars = useQueryAdviserStarSystem({ loginType })
  return (
    <QueriesContainer
      style={stylez.flex1_bgBackground}
      emptyStyle={stylez.flex1}
      errorStyle={stylez.flex1}
      result={[board, stock, stars]}
      renderContent={([board, stock, starSystem]) => (
        <ScrollView contentContainerStyle={{ paddingBottom: bottom + dimensions.h }}>
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.name}>
              {loginType === 1
                ? `理财负责人：${board.chargeUserName || '--'}`
                : `投顾姓名：${board.consultantUserName || '--'}`}
            </Text>
            <Text numberOfLines={1} style={[styles.name, styles.place]}>
              所属机构：{board.shopmngUnitname || '--'}
            </Text>
          </View>
          <AgencyTargetView permissionType={permissionType} dashboardData={board} />
          <ManageRangeView navigation={navigation} permissionType={permissionType} dashboardData={board} />
          <StockCard stock={stock} />
          {Object.values(starSystem).some(Boolean) && (
            <StarSystemView navigation={navigation} starSystem={starSystem} />
          )}
        </ScrollView>
      )}
    />
  )
}

/**
 * Shrinking is weighted by width and factor. If both texts are equally wide and 90 too wide
 * together, the manager's name gives up 10 and the institution's 80.
 */
const styles = StyleSheet.create({
  names: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 14,
    marginBottom: 2,
    paddingHorizontal: 16,
  },
  name: { flexShrink: 1, fontSize: 13, color: colors.content },
  // The name of the institution is shortened before the manager's.
  place: { flexShrink: 8 },
})
