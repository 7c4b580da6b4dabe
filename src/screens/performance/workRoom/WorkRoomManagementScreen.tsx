/*
 * Shows a studio's head figures and, below them, its members' sales in a chosen month. The head
 * comes from the route's parameters and isn't requested here, while the members are requested for
 * the month held in state, which MonthBar changes. The leader's id from the same parameters goes
 * with that request.
 */
import { useState } from 'react'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestStudioDetailsPage, type StudioDetailRow } from '@/core/requests/studio'
import { useLoad } from '@/core/useLoad'
import { conversionUnit } from '@/platform/formatters'
import { useNow } from '@/platform/useNow'
import { known, shown } from '../figures'
import { MonthBar } from '../months/MonthBar'
import { type PeopleColumn, PeopleTable } from '../months/PeopleTable'
import { getSixMonths } from '../months/sixMonths'
import { HeadView } from './HeadView'
import {
  pushToWorkRoomMethodScreen,
  WORK_ROOM_MANAGEMENT,
  type WorkRoomManagementParams,
} from './workRoomManagementRoute'

/** The advisor's studio, with its members' sales in each of the last months. */
function WorkRoomManagementScreen({ navigation, route }: ScreenProps<WorkRoomManagementParams | undefined>) {
  const workRoomData = route.params?.workRoomData
  const now = useNow()
  // Starts on the last of the six months. The function runs on the first render only, so a later
  // change of now doesn't move the choice.
  const [month, setMonth] = useState(() => getSixMonths(now).at(-1)!)
  // The arrow function is a new one on each render and hides the month it uses, so the month is
  // passed to useLoad separately too.
  const { type, data: members, load } = useLoad(() => requestMembers(month, workRoomData?.teamLeaderUserId), month)
  const explain = () => pushToWorkRoomMethodScreen(navigation)
  // Only a loaded list of no members counts as empty; while members is undefined, the state from
  // useLoad decides.
  return (
    <Scaffold titleBar={{ title: '工作室管理', actions: [{ longText: '考核办法', textSize: 14, onPress: explain }] }}>
      <HeadView workRoomData={workRoomData} />
      <MonthBar title="月产能明细" titleSize={16} month={month} onChange={setMonth} />
      <StatefulContainer type={members?.length === 0 ? 'empty' : type} onErrorPress={() => void load()}>
        <PeopleTable columns={columns} rows={members ?? []} />
      </StatefulContainer>
    </Scaffold>
  )
}

/** A page size that brings all members at once. */
const EVERYBODY = String(Number.MAX_VALUE)

async function requestMembers(month: string, leaderId: unknown) {
  const page = { pageSize: EVERYBODY, pageNum: '1', yearMonthStr: month }
  // Without an id the key is left out, so the text 'undefined' is never sent as a leader.
  const leader = leaderId ? { teamLeaderUserId: String(leaderId) } : {}
  return (await requestStudioDetailsPage({ ...page, ...leader })).studioDetailsInfo
}

const columns: PeopleColumn<StudioDetailRow>[] = [
  { title: '姓名', width: 70, text: ({ shopmngName }) => shown(shopmngName) },
  { title: '新增交易规模', width: 85, text: ({ allAmountMonth }) => conversionUnit(known(allAmountMonth)) },
  { title: '新增投资额', width: 85, text: ({ allInvestAmountMonth }) => conversionUnit(known(allInvestAmountMonth)) },
  { title: '归属日期', width: 80, text: ({ shopmngDate }) => shown(shopmngDate) },
]

export const STACK_CONFIG = { name: WORK_ROOM_MANAGEMENT, component: WorkRoomManagementScreen }
