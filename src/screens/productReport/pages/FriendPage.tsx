import type { CustomerOperation } from '@/core/requests/weeklyReport'
import { FriendFunnelView } from './FriendFunnelView'
import { FriendHeadView } from './FriendHeadView'
import { handleFriendFunnelData } from './friendCards'
import { ReportPage, type ReportPageProps } from './ReportPage'

type FriendPageProps = ReportPageProps & {
  data?: CustomerOperation
  /** Asked to show how a rate is reckoned. */
  onIpress: (message: string) => void
}

/** How many friends came, bought and stayed. */
export function FriendPage({ data, onIpress, ...page }: FriendPageProps) {
  return (
    <ReportPage {...page} tipStr="上滑查看客户排行榜">
      <FriendHeadView data={data} onIpress={onIpress} />
      <FriendFunnelView rows={handleFriendFunnelData(data)} />
    </ReportPage>
  )
}
