/*
 * Loads the fees of the month named in the route params and picks one of four layouts for them.
 * requestMonth calls one of two requests and returns a pair in which at most one part is filled;
 * MonthFees reads that pair, together with the params, to choose the layout. The amounts at the
 * top come from the list by way of the params, while the fee sections come from the reply.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScrollView } from '@/components/basics'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestIncomeDetail, requestLCIncomeDetail } from '@/core/requests/income'
import { useLoad } from '@/core/useLoad'
import { stylez } from '@/res'
import { EarlyIncome } from './EarlyIncome'
import { FeeSections } from './FeeSections'
import { hasReceivables } from './incomeMonths'
import { INCOME_DETAIL, type IncomeDetailParams, IsLCtab } from './incomeRoute'
import { isRecent, laterSections, recentSections } from './incomeSections'
import { MonthAmounts } from './MonthAmounts'
import { useFeeInstruction } from './useFeeInstruction'

/** The parts of a month's service fees. */
function IncomeDetailScreen({ route: { params } }: ScreenProps<IncomeDetailParams>) {
  const { bottom } = useSafeAreaInsets()
  const { type, data, load } = useLoad(() => requestMonth(params))
  // Depends on the date alone, so the title is settled before the reply arrives and doesn't change
  // with it.
  const isEarly = !hasReceivables(params.date)
  return (
    <Scaffold
      titleBar={{ title: isEarly ? '服务费收入详情' : '收入', actions: useFeeInstruction() }}
      style={stylez.bgWhite}
    >
      <StatefulContainer type={type} onErrorPress={() => void load()}>
        {data && (
          <ScrollView contentContainerStyle={{ paddingBottom: 20 + bottom }}>
            <MonthFees {...{ month: data, params, isEarly }} />
          </ScrollView>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

type Month = Awaited<ReturnType<typeof requestMonth>>

async function requestMonth({ date, IS_LC }: IncomeDetailParams) {
  const params = { commissionDate: date }
  // These fees come already grouped with their titles, so they skip the field tables that the
  // other reply needs.
  if (IS_LC === IsLCtab.LC) return { detail: null, groups: (await requestLCIncomeDetail(params)).values }
  return { detail: await requestIncomeDetail(params), groups: null }
}

/**
 * The order of the checks matters. Grouped fees come first, then the server's own flag, and the
 * date only decides what is left: an early month whose flag is 1 still gets the recent layout, not
 * EarlyIncome.
 */
function MonthFees({ month, params, isEarly }: { month: Month; params: IncomeDetailParams; isEarly: boolean }) {
  const { detail, groups } = month
  if (groups) {
    const sections = groups.map(({ title, items }) => ({ title, rows: items }))
    return (
      <>
        <MonthAmounts {...params} title="基金服务费" />
        <FeeSections sections={sections} />
      </>
    )
  }
  if (detail && isRecent(detail)) {
    return (
      <>
        <MonthAmounts {...params} />
        <FeeSections sections={recentSections(detail)} hasBands />
      </>
    )
  }
  if (isEarly) return <EarlyIncome detail={detail} date={params.date} income={params.income} />
  return (
    <>
      <MonthAmounts {...params} title="基金服务费" />
      {detail && <FeeSections sections={laterSections(detail)} />}
    </>
  )
}

export const STACK_CONFIG = { name: INCOME_DETAIL, component: IncomeDetailScreen }
