/*
 * Shows one month's pay as a total with its blocks. There is no request and so no loading or error
 * state: the month arrives whole in the route params, and payBlocks splits it for FeeBreakdown.
 */
import type { ScreenProps } from '@/core/navigation'
import { FeeBreakdown } from '../FeeBreakdown'
import { FeePage } from '../FeePage'
import { payBlocks } from '../payBlocks'
import { FAP_INCOME_DETAIL, type FapIncomeDetailParams } from './levelIncomeRoute'

/** The parts of a month's pay. The list has loaded all of them. */
function FapIncomeDetailScreen({ route: { params } }: ScreenProps<FapIncomeDetailParams>) {
  const { serviceCharge, monthStr } = params
  return (
    <FeePage>
      <FeeBreakdown
        title={`${monthStr}税前总费用`}
        total={serviceCharge.total}
        blocks={payBlocks(serviceCharge, serviceCharge.otherTotal)}
      />
    </FeePage>
  )
}

export const STACK_CONFIG = { name: FAP_INCOME_DETAIL, component: FapIncomeDetailScreen }
