import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestAipTradeDetail } from '@/core/requests/aipPlans'
import { useLoad } from '@/core/useLoad'
import { TRADE_DETAIL, type TradeDetailParams } from './aipTradeRoutes'
import { TradeDetailView } from './TradeDetailView'
import { showOwnTrade } from './tradeDetailRules'

/** A payment into one of the company's own portfolios. */
function TradeDetailScreen({ route }: ScreenProps<TradeDetailParams>) {
  const { custUserId, orderId } = route.params
  const { type, data, refresh } = useLoad(() => requestAipTradeDetail({ custUserId, orderId }))
  return (
    <Scaffold titleBar={{ title: '交易详情', bottomLine: true }}>
      <StatefulContainer type={type === 'content' && !data ? 'empty' : type} onErrorPress={refresh}>
        {data && <TradeDetailView trade={showOwnTrade(data, orderId)} />}
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: TRADE_DETAIL, component: TradeDetailScreen }
