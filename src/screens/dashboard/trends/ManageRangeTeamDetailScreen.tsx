/*
 * Shows the trend of one team and, for permission types other than FZR, a list of its members
 * under the chart. One query supplies both the trend and the members. Pressing a member opens the
 * advisor trend screen with that member's id, so the path leads from the team to a single person.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Empty } from '@/components/lists/Empty'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { LoginPermissionType, loginTypeOf } from '@/core/requests/dashboard'
import { type RangeTeam, useQueryManagerRangeTeamDetail } from '@/core/requests/manageRange'
import { colors, fontWeights } from '@/res'
import { Card } from '../Card'
import { joinNames } from '../figures'
import { DashItemType } from '../range/codes'
import { RangeTeamItem } from '../range/RangeTeamItem'
import {
  MANAGE_RANGE_TEAM_DETAIL,
  pushToManageRangeConsultTrendScreen,
  type RangeParams,
  type TeamDetailParams,
} from '../range/rangeRoutes'
import { AreaTrendView } from './AreaTrendView'
import { allMeasures, fewMeasures } from './measures'
import { TrendPage } from './TrendPage'

/** The trend of a team. Institutional advisors also see its members. */
function ManageRangeTeamDetailScreen({ navigation, route }: ScreenProps<TeamDetailParams>) {
  const { permissionType, shopmngTeamname, title } = route.params
  // No isEmpty is given to TrendPage below, because each half handles its own empty list: the
  // chart through AreaTrendTemp, the members through the card in TeamMembersView.
  const result = useQueryManagerRangeTeamDetail({ loginType: loginTypeOf(permissionType), shopmngTeamname })
  // This flag chooses both the measures and whether members appear: FZR gets four measures and no
  // members, the others three measures and the list.
  const isLeader = permissionType === LoginPermissionType.FZR
  return (
    <TrendPage
      title={title}
      result={result}
      renderContent={({ trendList, teamList }) => (
        <>
          <AreaTrendView chartTypes={isLeader ? allMeasures : fewMeasures} trendList={trendList} />
          {!isLeader && <TeamMembersView navigation={navigation} permissionType={permissionType} teamList={teamList} />}
        </>
      )}
    />
  )
}

type TeamMembersViewProps = RangeParams & { navigation: Navigation; teamList: RangeTeam[] }

/**
 * With no members the heading and its note stay, and a card with the empty view takes the place of
 * the rows.
 */
function TeamMembersView({ navigation, permissionType, teamList }: TeamMembersViewProps) {
  return (
    <>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          团队成员
        </Text>
        <Text style={styles.note}>只显示达到20万存量以上的财顾</Text>
      </View>
      {teamList.length === 0 && (
        <Card>
          <Empty style={styles.empty} />
        </Card>
      )}
      {teamList.map((member, index) => {
        // The joined names serve twice, as the text of the row and as the title of the screen it
        // opens.
        const title = joinNames(member.shopmngName, member.shopmngTeamname, member.shopmngAreaname)
        // The type is fixed to wealth advisor, which makes the next screen send consultId as
        // shopmngId and offer the shorter set of measures.
        const params = {
          type: DashItemType.WEALTH_ADVISOR,
          permissionType,
          consultId: member.shopmngId,
          title,
        } as const
        // The index is part of the key so that two rows with the same id still get different keys.
        return (
          <RangeTeamItem
            key={`${member.id}.${index}`}
            title={title}
            rangeDetail={member}
            permissionType={permissionType}
            onPress={() => pushToManageRangeConsultTrendScreen(navigation, params)}
          />
        )
      })}
    </>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 8,
    marginTop: 20,
    marginBottom: 10,
    paddingHorizontal: 16,
  },
  title: { fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  note: { fontSize: 12, color: colors.contentLight },
  empty: { height: 260 },
})

export const STACK_CONFIG = { name: MANAGE_RANGE_TEAM_DETAIL, component: ManageRangeTeamDetailScreen }
