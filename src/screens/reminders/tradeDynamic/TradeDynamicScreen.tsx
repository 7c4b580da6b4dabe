/*
 * Frames DynamicsByMonth with a title bar and tells it how to draw a trade. DynamicsByMonth passes
 * each trade to renderItem, and the press handler closes over that trade's userId to open the
 * customer, since DynamicItem reports a press without arguments.
 */
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { DynamicsByMonth } from '../dynamic/DynamicsByMonth'
import { DynamicItem } from './DynamicItem'
import { TRADE_DYNAMIC } from './tradeDynamicRoute'

/** The friends' trades, opened from the assistant. */
function TradeDynamicScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold titleBar={{ title: '交易动态' }}>
      <DynamicsByMonth
        renderItem={(dynamic) => (
          <DynamicItem
            dynamic={dynamic}
            onItem={() => pushToCustomerDetailScreen(navigation, { userId: dynamic.userId })}
          />
        )}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: TRADE_DYNAMIC, component: TradeDynamicScreen }
