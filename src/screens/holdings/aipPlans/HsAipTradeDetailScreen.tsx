import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestHsTransactionDetail } from '@/core/requests/autoInvest'
import { useLoad } from '@/core/useLoad'
import { HS_AIP_TRADE_DETAIL, type HsAipTradeDetailParams } from './aipTradeRoutes'
import { TradeDetailView } from './TradeDetailView'
import { showTrade } from './tradeDetailRules'

/** A payment into a portfolio of the second provider. */
function HsAipTradeDetailScreen({ route }: ScreenProps<HsAipTradeDetailParams>) {
  const { custUserId, combRequestNo } = route.params
  const { type, data, load } = useLoad(() => requestHsTransactionDetail({ combRequestNo, custUserId }))
  return (
    <Scaffold titleBar={{ title: '交易详情', bottomLine: true }}>
      <StatefulContainer type={type === 'content' && !data ? 'empty' : type} onErrorPress={load}>
        {data && <TradeDetailView trade={showTrade(data, combRequestNo)} />}
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: HS_AIP_TRADE_DETAIL, component: HsAipTradeDetailScreen }
