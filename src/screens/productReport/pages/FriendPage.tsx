import type { CustomerOperation } from '@/core/requests/weeklyReport'
import { FriendFunnelView } from './FriendFunnelView'
import { FriendHeadView } from './FriendHeadView'
import { handleFriendFunnelData } from './friendCards'
import { ReportPage, type ReportPageProps } from './ReportPage'

type FriendPageProps = ReportPageProps & {
  data?: CustomerOperation
  /** Shows the formula of a rate. */
  onIpress: (message: string) => void
}

/** The numbers of friends who registered, bought and stayed. */
export function FriendPage({ data, onIpress, ...page }: FriendPageProps) {
  return (
    <ReportPage {...page} tipStr="上滑查看客户排行榜">
      <FriendHeadView data={data} onIpress={onIpress} />
      <FriendFunnelView rows={handleFriendFunnelData(data)} />
    </ReportPage>
  )
}
