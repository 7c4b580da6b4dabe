import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import type { ScreenProps } from '@/core/navigation'
import { LoginPermissionType } from '@/core/requests/dashboard'
import { type RangeConsultant, useQueryInvestAdvisors } from '@/core/requests/manageRange'
import { colors, fontWeights } from '@/res'
import { FigureGrid } from '../FigureCells'
import { formatCount, formatRate } from '../figures'
import { RangeCard } from './RangeCard'
import { RangeList, useRangeSort } from './RangeList'
import { rangeCells } from './rangeCells'
import { MANAGE_RANGE_CONSULT, pushToManageRangeConsultTrendScreen } from './rangeRoutes'
import { CONSULT_SORT_RULES } from './sortRules'

/** A leader's institutional advisors, and how far each has come. */
function ManageRangeConsultScreen({ navigation }: ScreenProps) {
  const sorting = useRangeSort(CONSULT_SORT_RULES)
  const result = useQueryInvestAdvisors(sorting.sort)
  const open = ({ consultantUserId, consultantUserName }: RangeConsultant) =>
    pushToManageRangeConsultTrendScreen(navigation, {
      type: 'invest_advisor',
      permissionType: LoginPermissionType.FZR,
      consultId: consultantUserId,
      title: consultantUserName,
    })
  return (
    <RangeList
      title="投顾"
      sorting={sorting}
      result={result}
      renderRow={(consultant) => (
        <RangeCard
          title={consultant.consultantUserName}
          extra={
            <Text style={styles.rates}>
              目标完成：<Text style={styles.rate}>{formatRate(consultant.personalAllAmountMonthRate, 0)}</Text>
              {'  机构目标占比：'}
              <Text style={styles.rate}>{formatRate(consultant.toUnitAllAmountMonthRate, 1)}</Text>
            </Text>
          }
          onPress={() => open(consultant)}
        >
          <FigureGrid isTall cells={rangeCells(consultant, formatCount)} />
        </RangeCard>
      )}
    />
  )
}

const styles = StyleSheet.create({
  rates: { flexGrow: 1, paddingHorizontal: 8, fontSize: 12, color: colors.contentLight, textAlign: 'right' },
  rate: { fontWeight: fontWeights.Semibold, color: colors.primary },
})

export const STACK_CONFIG = { name: MANAGE_RANGE_CONSULT, component: ManageRangeConsultScreen }
