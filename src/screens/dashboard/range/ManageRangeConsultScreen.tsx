/*
 * Shows a sortable list of advisors and opens the trend of the one that is pressed. The state from
 * useRangeSort feeds both the query and the filter bar in RangeList, so a new filter choice
 * renders the screen again and runs the query with the new order. Each row becomes a card with two
 * rates in its head and the six cells of rangeCells in its body.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { LoginPermissionType } from '@/core/requests/dashboard'
import { type RangeConsultant, useQueryInvestAdvisors } from '@/core/requests/manageRange'
import { colors, fontWeights } from '@/res'
import { FigureGrid } from '../FigureCells'
import { formatCount, formatFixedRate } from '../figures'
import { CONSULT_SORT_RULES, DashItemType } from './codes'
import { RangeCard } from './RangeCard'
import { RangeList, useRangeSort } from './RangeList'
import { rangeCells } from './rangeCells'
import { MANAGE_RANGE_CONSULT, pushToManageRangeConsultTrendScreen } from './rangeRoutes'

/** The institutional advisors of a leader, with their progress towards the target. */
function ManageRangeConsultScreen({ navigation }: ScreenProps) {
  const sorting = useRangeSort(CONSULT_SORT_RULES)
  const result = useQueryInvestAdvisors(sorting.sort)
  return (
    <RangeList
      title="投顾"
      sorting={sorting}
      result={result}
      renderRow={(advisor) => <InvestAdvisorItem advisorDetail={advisor} navigation={navigation} />}
    />
  )
}

type InvestAdvisorItemProps = { advisorDetail: RangeConsultant; navigation: Navigation }

function InvestAdvisorItem({ advisorDetail, navigation }: InvestAdvisorItemProps) {
  const { consultantUserId, consultantUserName, personalAllAmountMonthRate, toUnitAllAmountMonthRate } = advisorDetail
  // This screen gets no role from its route, so the role is fixed to FZR here. The id is a user
  // id, while the wealth list sends a shop-manager id, so `type` has to go with it to tell the two
  // apart.
  const open = () =>
    pushToManageRangeConsultTrendScreen(navigation, {
      type: DashItemType.INVEST_ADVISOR,
      permissionType: LoginPermissionType.FZR,
      consultId: consultantUserId,
      title: consultantUserName,
    })
  // The inner texts inherit size and alignment from the outer one and change just weight and
  // colour. The second label is a string in braces because JSX would drop its leading spaces
  // otherwise.
  const rates = (
    <Text style={styles.rates}>
      目标完成：<Text style={styles.rate}>{formatFixedRate(personalAllAmountMonthRate, 0)}</Text>
      {'  机构目标占比：'}
      <Text style={styles.rate}>{formatFixedRate(toUnitAllAmountMonthRate, 1)}</Text>
    </Text>
  )
  return (
    <RangeCard title={consultantUserName} extra={rates} onPress={open}>
      <FigureGrid isTall cells={rangeCells(advisorDetail, formatCount)} />
    </RangeCard>
  )
}

const styles = StyleSheet.create({
  rates: { flexGrow: 1, paddingHorizontal: 8, fontSize: 12, color: colors.contentLight, textAlign: 'right' },
  rate: { fontWeight: fontWeights.Semibold, color: colors.primary },
})

export const STACK_CONFIG = { name: MANAGE_RANGE_CONSULT, component: ManageRangeConsultScreen }
