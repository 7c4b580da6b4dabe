import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { type CustomerBehavior, requestCoutomerBehavior } from '@/core/requests/customerDetail'
import { useLoad } from '@/core/useLoad'
import { dimensions } from '@/res'
import { BehaviorGroupView } from './BehaviorGroupView'
import { behaviorGroups } from './behaviorGroups'
import { LatelyComments } from './LatelyComments'
import { NoData } from './NoData'

type BehaviorAnalysisProps = { userId: string; onlyOffline?: number }

/** The friend's recent activity in the app. Friends without an app account have none. */
export function BehaviorAnalysis({ userId, onlyOffline }: BehaviorAnalysisProps) {
  return onlyOffline === 1 ? <StatefulContainer type="empty" /> : <LatelyDone userId={userId} />
}

function LatelyDone({ userId }: { userId: string }) {
  const { type, data, load } = useLoad(() => requestCoutomerBehavior(userId))
  return (
    <StatefulContainer type={type} onErrorPress={load}>
      {data && <Doings behavior={data} />}
    </StatefulContainer>
  )
}

function Doings({ behavior }: { behavior: CustomerBehavior }) {
  const groups = behaviorGroups(behavior)
  const { latelyComment } = behavior
  return (
    <View>
      <View style={styles.period}>
        <View style={styles.line} />
        <Text style={styles.periodText}>{'  仅展示近7天数据  '}</Text>
        <View style={styles.line} />
      </View>
      {groups.map((group) => (
        <BehaviorGroupView key={group.hint} group={group} />
      ))}
      {latelyComment.length > 0 && <LatelyComments comments={latelyComment} />}
      {groups.length === 0 && latelyComment.length === 0 && <NoData />}
    </View>
  )
}

const styles = StyleSheet.create({
  period: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', marginTop: 17 },
  line: { width: 24, height: dimensions.hair, backgroundColor: '#E5E5E5' },
  periodText: { fontSize: 13, color: '#B3B3B3' },
})
