/*
 * Lists all returns of a fund, using the same head and rows as the preview on the detail page.
 */
import { Fragment } from 'react'
import { Divider } from '@/components/Divider'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { RateHead, RateRow } from './historyRows'
import { PRIVATE_HISTORY_INCOME, type PrivateHistoryIncomeParams } from './privateHistoryRoutes'

function PrivateHistoryIncomeScreen({ route }: ScreenProps<PrivateHistoryIncomeParams>) {
  // The rows come from the route's params, so this screen makes no request and shows the list it
  // was opened with.
  return (
    <Scaffold useScrollViewAsBody titleBar={{ title: '历史收益', bottomLine: true }}>
      <RateHead />
      {route.params.rateList.map((item) => (
        <Fragment key={item.title}>
          <RateRow {...item} />
          <Divider />
        </Fragment>
      ))}
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: PRIVATE_HISTORY_INCOME, component: PrivateHistoryIncomeScreen }
