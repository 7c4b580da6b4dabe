import { QueryContainer } from '@/components/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { useQueryLcsAssessEarningDetail } from '@/core/requests/plannerEarnings'
import { useLogin } from '@/core/store/hooks'
import { stylez } from '@/res'
import { FeeBreakdown } from '../FeeBreakdown'
import { payBlocks } from '../payBlocks'
import { LCS_INCOME_DETAIL, type LcsIncomeDetailParams } from './plannerIncomeRoute'

/** How a month of an independent planner is made up. */
function LcsIncomeDetailScreen({ route: { params } }: ScreenProps<LcsIncomeDetailParams>) {
  const { userId } = useLogin()
  const month = useQueryLcsAssessEarningDetail({ userId, id: params.id })
  const pay = month.data?.earningDetail ?? {}
  return (
    <Scaffold
      useScrollViewAsBody
      titleBar={{ title: '收入' }}
      style={stylez.bgBackground}
      scrollView={{ contentContainerStyle: stylez.pB30 }}
    >
      <QueryContainer result={month}>
        <FeeBreakdown title="本月税前总费用" total={month.data?.earningDetailSum} blocks={payBlocks(pay, pay.other)} />
      </QueryContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: LCS_INCOME_DETAIL, component: LcsIncomeDetailScreen }
