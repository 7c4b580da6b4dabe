import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import type { HistoryPlanRow } from '@/core/requests/plans'
import { formatMobilePhone } from '@/platform/formatters'
import { colors, dimensions, fontWeights, images } from '@/res'
import { PlanStatus } from '../planningCodes'

type HistoryPlanItemProps = { rowData: HistoryPlanRow; onItemPress: (customerId: string) => void }

/** A customer and how far each kind of plan has come. */
export function HistoryPlanItem({ rowData, onItemPress }: HistoryPlanItemProps) {
  const { customerId, userName, phoneNum, isRelation, lastUpdateTime, planTypeList } = rowData
  return (
    <View style={styles.item}>
      {lastUpdateTime !== '' && <Text style={styles.time}>{`最近更新 ${lastUpdateTime}`}</Text>}
      <KQCard shadow borderRadius={12} style={styles.card} onPress={() => onItemPress(customerId)}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {userName ?? formatMobilePhone(phoneNum)}
          </Text>
          {isRelation && <Text style={styles.phone}>{formatMobilePhone(phoneNum)}</Text>}
        </View>
        <View style={styles.plans}>
          {planTypeList.map(({ planTypeName, status }) => (
            <View key={planTypeName} style={styles.plan}>
              <Text style={styles.kind}>{planTypeName}</Text>
              <PlanMark status={status} />
            </View>
          ))}
        </View>
      </KQCard>
    </View>
  )
}

function PlanMark({ status }: { status: string }) {
  if (status === PlanStatus.Unfinished) return <Text style={styles.unfinished}>待完善</Text>
  if (status === PlanStatus.Generated) return <Image source={images.icVqSelected} style={styles.mark} />
  if (status === PlanStatus.NotStarted) return <Image source={images.icVqUnchecked} style={styles.mark} />
  return null
}

const styles = StyleSheet.create({
  item: { paddingTop: 20 },
  time: { marginBottom: 12, fontSize: 14, textAlign: 'center', color: colors.content },
  card: { paddingHorizontal: 15 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  name: { flex: 1, fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  phone: { marginLeft: 12, fontSize: 16, color: colors.content },
  plans: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingVertical: 25 },
  plan: { flexDirection: 'row', alignItems: 'center', width: '50%', height: 20 },
  kind: { fontSize: 16, color: colors.title },
  mark: { width: 18, height: 18, marginLeft: 10 },
  unfinished: { marginLeft: 10, fontSize: 14, color: '#E84A68' },
})
