import { requestStudioIncome } from '@/core/requests/studio'
import { colors } from '@/res'
import { FeeOverview } from './FeeOverview'
import { useCardReply } from './useCardReply'

type WorkRoomFreeProps = { refreshes: number; onSeeDetailPress: () => void }

/** The fees of the advisor's studio. */
export function WorkRoomFree({ refreshes, onSeeDetailPress }: WorkRoomFreeProps) {
  const income = useCardReply(requestOverview, refreshes)
  if (!income) return null
  return (
    <FeeOverview
      lastMonth={income.lastMonthFee}
      thisYear={income.yearFee}
      detail="查看详情"
      detailColor={colors.primary}
      onPress={onSeeDetailPress}
    />
  )
}

/** The totals come with every page of the months. */
const requestOverview = () => requestStudioIncome({ pageSize: '1', pageNum: '1' })
