import { QueryContainer } from '@/components/lists/QueryContainer'
import type { ScreenProps } from '@/core/navigation'
import { useQueryLcsAssessEarningDetail } from '@/core/requests/plannerEarnings'
import { useLogin } from '@/core/store/hooks'
import { FeeBreakdown } from '../FeeBreakdown'
import { FeePage } from '../FeePage'
import { payBlocks } from '../payBlocks'
import { LCS_INCOME_DETAIL, type LcsIncomeDetailParams } from './plannerIncomeRoute'

/** The parts of an independent planner's income in a month. */
function LcsIncomeDetailScreen({ route: { params } }: ScreenProps<LcsIncomeDetailParams>) {
  const { userId } = useLogin()
  const month = useQueryLcsAssessEarningDetail({ userId, id: params.id })
  const pay = month.data?.earningDetail ?? {}
  return (
    <FeePage>
      <QueryContainer result={month}>
        <FeeBreakdown title="本月税前总费用" total={month.data?.earningDetailSum} blocks={payBlocks(pay, pay.other)} />
      </QueryContainer>
    </FeePage>
  )
}

export const STACK_CONFIG = { name: LCS_INCOME_DETAIL, component: LcsIncomeDetailScreen }
