/*
 * Shows a row of four counts, each of which opens the list behind it. The counts come from the
 * board that is already loaded, so nothing is fetched here. Three entries are the same for
 * everyone, and the permission type decides which fourth one joins them and at which end. An entry
 * carries its own open function, so the row can draw them all alike.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { type DataBoard, LoginPermissionType } from '@/core/requests/dashboard'
import { colors, dimensions, fontWeights } from '@/res'
import { Card, CardHead } from '../Card'
import {
  pushToManageRangeAreaScreen,
  pushToManageRangeConsultScreen,
  pushToManageRangeSuperClientScreen,
  pushToManageRangeTeamScreen,
  pushToManageRangeWealthScreen,
} from '../range/rangeRoutes'

type ManageRangeViewProps = {
  navigation: Navigation
  permissionType: LoginPermissionType | null
  dashboardData: DataBoard
}

/** The number of places and people that the manager answers for. Each opens their list. */
export function ManageRangeView({ navigation, permissionType, dashboardData }: ManageRangeViewProps) {
  // Handed to the three shared lists, whose screens need to know in which role they were opened.
  // The area screen, for one, derives the loginType of its query from it.
  const params = { permissionType }
  const shared = [
    { title: '地市', count: dashboardData.areaNum, open: () => pushToManageRangeAreaScreen(navigation, params) },
    { title: '团队', count: dashboardData.teamNum, open: () => pushToManageRangeTeamScreen(navigation, params) },
    {
      title: '财顾',
      count: dashboardData.starConsultantNum,
      open: () => pushToManageRangeWealthScreen(navigation, params),
    },
  ]
  // For leaders only, and placed first. This list is opened without a permission type.
  const consultants = {
    title: '投顾',
    count: dashboardData.consultantNum,
    open: () => pushToManageRangeConsultScreen(navigation),
  }
  // For those who aren't FZR, and placed last. It takes no parameters either.
  const clients = {
    title: '大客户',
    count: dashboardData.primaryClientNum,
    open: () => pushToManageRangeSuperClientScreen(navigation),
  }
  // FZR gets 投顾, 地市, 团队, 财顾; any other type, null included, gets 地市, 团队, 财顾, 大客户. Titles are the
  // keys of the row, so they must stay distinct. A count of 0 is shown as 0, and only a missing
  // one becomes "--".
  const entries = permissionType === LoginPermissionType.FZR ? [consultants, ...shared] : [...shared, clients]
  return (
    <Card>
      <CardHead title="管理范围" note="只展示达到一定条件的数据" />
      <View style={styles.row}>
        {entries.map(({ title, count, open }, index) => (
          <KQTouchableOpacity key={title} activeOpacity={0.6} style={styles.entry} onPress={open}>
            {index > 0 && <View style={styles.separator} />}
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.count}>{count ?? '--'}</Text>
          </KQTouchableOpacity>
        ))}
      </View>
    </Card>
  )
}

/**
 * The entries share the width equally. The separator is centred in an entry by its numbers: 17
 * above, 34 high and 17 below make 68. It is positioned absolutely so that it doesn't push the
 * text off centre.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', margin: 12, borderRadius: 8, backgroundColor: '#FAFAFC' },
  entry: { flex: 1, height: 68, alignItems: 'center', justifyContent: 'center' },
  separator: {
    position: 'absolute',
    top: 17,
    left: 0,
    height: 34,
    borderLeftWidth: dimensions.hair,
    borderColor: '#DADAE2',
  },
  title: { fontSize: 12, color: colors.contentLight },
  count: {
    marginTop: 4,
    fontSize: 16,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
})
