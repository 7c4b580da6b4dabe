import { requestStudioIncome } from '@/core/requests/studio'
import { colors } from '@/res'
import { FeeOverview } from './FeeOverview'
import { useCardReply } from './useCardReply'

type WorkRoomFreeProps = { refreshes: number; onSeeDetailPress: () => void }

/** The service fees of the advisor's studio. */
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

/** Every page of months brings the totals too, so the smallest page is enough. */
const requestOverview = () => requestStudioIncome({ pageSize: '1', pageNum: '1' })
