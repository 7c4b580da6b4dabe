import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { stylez } from '@/res'
import { FeeBreakdown } from '../FeeBreakdown'
import { payBlocks } from '../payBlocks'
import { FAP_INCOME_DETAIL, type FapIncomeDetailParams } from './levelIncomeRoute'

/** A month's pay, all of which the list has brought already. */
function FapIncomeDetailScreen({ route: { params } }: ScreenProps<FapIncomeDetailParams>) {
  const { serviceCharge, monthStr } = params
  return (
    <Scaffold
      useScrollViewAsBody
      titleBar={{ title: '收入' }}
      style={stylez.bgBackground}
      scrollView={{ contentContainerStyle: stylez.pB30 }}
    >
      <FeeBreakdown
        title={`${monthStr}税前总费用`}
        total={serviceCharge.total}
        blocks={payBlocks(serviceCharge, serviceCharge.otherTotal)}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: FAP_INCOME_DETAIL, component: FapIncomeDetailScreen }
