/*
 * Shows how one month's studio income is made up. The title and the total come from the month that
 * the list screen passed along, while the parts are requested by its feId and laid out in two
 * blocks, each with a note on when its data is updated.
 */
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import type { ScreenProps } from '@/core/navigation'
import { requestIncomeMonthDetails } from '@/core/requests/studio'
import { useLoad } from '@/core/useLoad'
import { FeeBreakdown } from '../FeeBreakdown'
import { FeePage } from '../FeePage'
import { WORK_ROOM_INCOME_DETAIL, type WorkRoomIncomeDetailParams } from './workRoomIncomeRoute'

/** The parts of the studio's income in a month. */
function WorkRoomFapIncomeDetailScreen({ route: { params } }: ScreenProps<WorkRoomIncomeDetailParams>) {
  const { serviceCharge, monthStr } = params
  // A missing id is sent as an empty string, not as the text 'undefined'.
  const { type, data, load } = useLoad(() => requestIncomeMonthDetails({ feId: String(serviceCharge.feId ?? '') }))
  // A load that succeeds without data counts as empty; other states pass unchanged. The rows use
  // data?. because they are built even while nothing has arrived.
  return (
    <FeePage>
      <StatefulContainer type={type === 'content' && !data ? 'empty' : type} onErrorPress={() => void load()}>
        <FeeBreakdown
          title={`${monthStr}税前总费用`}
          total={serviceCharge.monthIncome}
          blocks={[
            {
              rows: [
                ['公募服务费', data?.gmServiceFee],
                ['私募认购费', data?.smPurchaseFee],
                ['私募基础管理费', data?.smManagerFee],
                ['私募管理费奖励', data?.smManagerFeeAward],
                ['私募业绩奖励', data?.smPerformanceAward],
                ['公私募方案', data?.gsmProgram],
              ],
              note: '公私募数据在次月15日内更新',
            },
            {
              rows: [
                ['分享收入', data?.shareFee],
                ['其他', data?.otherFee],
              ],
              note: '其他收入在次次月15日内更新',
            },
          ]}
        />
      </StatefulContainer>
    </FeePage>
  )
}

export const STACK_CONFIG = { name: WORK_ROOM_INCOME_DETAIL, component: WorkRoomFapIncomeDetailScreen }
