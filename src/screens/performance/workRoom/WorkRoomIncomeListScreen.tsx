/*
 * Lists studio income by month and opens a month's breakdown on a tap. requestPage fetches the
 * pages, listStudioMonth turns a row into its year, name and total, and YearIncomeList is given
 * both.
 */
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestStudioIncome } from '@/core/requests/studio'
import { stylez } from '@/res'
import { YearIncomeList } from '../YearIncomeList'
import { listStudioMonth } from '../yearSections'
import { pushToWrokRoomFapIncomeDetailScreen, WORK_ROOM_INCOME_LIST } from './workRoomIncomeRoute'

/** The income of the advisor's studio, month by month. */
function WorkRoomIncomeListScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold titleBar={{ title: '收入', bottomLine: true }} style={stylez.bgBackground}>
      <YearIncomeList
        requestPage={requestPage}
        list={listStudioMonth}
        onPress={(serviceCharge, monthStr) =>
          pushToWrokRoomFapIncomeDetailScreen(navigation, { serviceCharge, monthStr })
        }
      />
    </Scaffold>
  )
}

/**
 * Renames the reply's fields to those handed to YearIncomeList. Without a reply the rows are an
 * empty list and the other two undefined. Standing outside the component, it is the same function
 * on each render.
 */
async function requestPage(pageNum: string, pageSize: string) {
  const income = await requestStudioIncome({ pageNum, pageSize })
  return { total: income?.total, rows: income?.monthFeeList ?? [], yearIncome: income?.yearFee }
}

export const STACK_CONFIG = { name: WORK_ROOM_INCOME_LIST, component: WorkRoomIncomeListScreen }
