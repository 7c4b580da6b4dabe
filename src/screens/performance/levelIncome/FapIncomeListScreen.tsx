/*
 * Connects the shared year list to the pay request. YearIncomeList asks for pages through
 * requestPage and describes each month with listPayMonth; on a press it hands back the month and
 * its name, which go to the detail screen unchanged, so that screen needs no request.
 */
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestFapServiceChargeList } from '@/core/requests/income'
import { stylez } from '@/res'
import { YearIncomeList } from '../YearIncomeList'
import { listPayMonth } from '../yearSections'
import { FAP_INCOME_LIST, pushToFapIncomeDetailScreen } from './levelIncomeRoute'

/** The monthly pay of an advisor who is paid by level. */
function FapIncomeListScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold titleBar={{ title: '收入', bottomLine: true }} style={stylez.bgBackground}>
      <YearIncomeList
        requestPage={(page, rows) => requestFapServiceChargeList({ page, rows })}
        list={listPayMonth}
        onPress={(serviceCharge, monthStr) => pushToFapIncomeDetailScreen(navigation, { serviceCharge, monthStr })}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: FAP_INCOME_LIST, component: FapIncomeListScreen }
