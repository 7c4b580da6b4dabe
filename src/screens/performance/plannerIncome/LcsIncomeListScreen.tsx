import { FlashList } from '@shopify/flash-list'
import { Divider } from '@/components/Divider'
import { EmptyView } from '@/components/lists/EmptyView'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type LcsMonthFee, useQueryLcsAssessEarning } from '@/core/requests/plannerEarnings'
import { useLogin } from '@/core/store/hooks'
import { formatMoney } from '@/platform/formatters'
import { readFigure } from '@/platform/money'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { stylez } from '@/res'
import { IncomeHeaderView } from '../IncomeHeaderView'
import { IncomeRow } from '../IncomeRow'
import { LCS_INCOME_LIST, pushToLcsIncomeDetailScreen } from './plannerIncomeRoute'

/** The income of an independent planner, month by month. */
function LcsIncomeListScreen({ navigation }: ScreenProps) {
  const { userId } = useLogin()
  const earnings = useQueryLcsAssessEarning({ userId })
  const { refreshing, onRefresh } = useOnRefresh(earnings.refetch)
  const rowText = ({ dataDateStr, totalFee }: LcsMonthFee) => `${dataDateStr ?? ''}：￥${formatMoney(totalFee)}`
  return (
    <Scaffold titleBar={{ title: '收入' }} style={stylez.bgBackground}>
      <QueryContainer result={earnings}>
        <FlashList
          data={earnings.data?.monthFeeList ?? []}
          keyExtractor={({ id }, index) => `${id}${index}`}
          renderItem={({ item }) => (
            <IncomeRow
              text={rowText(item)}
              onPress={() => pushToLcsIncomeDetailScreen(navigation, { id: String(item.id ?? '') })}
            />
          )}
          refreshControl={<KQRefreshControl refreshing={refreshing} onRefresh={() => void onRefresh()} />}
          ItemSeparatorComponent={Divider}
          ListHeaderComponent={<IncomeHeaderView isCard yearIncom={readFigure(earnings.data?.yearEarning) ?? 0} />}
          ListEmptyComponent={<EmptyView isEmpty />}
          contentContainerStyle={stylez.pB30}
        />
      </QueryContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: LCS_INCOME_LIST, component: LcsIncomeListScreen }
