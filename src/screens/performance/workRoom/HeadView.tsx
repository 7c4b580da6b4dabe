/*
 * Fills the dark banner with a studio's leader, team and three monthly figures. The fields are
 * optional, as the data defaults to an empty object, so their values go through helpers before
 * they reach the banner.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { WorkRoomData } from '@/core/requests/studio'
import { conversionUnit } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { DarkBanner } from '../DarkBanner'
import { asPercent, known, MISSING, shown } from '../figures'

/** The studio's leader, with the figures of the running month. */
export function HeadView({ workRoomData = {} }: { workRoomData?: WorkRoomData }) {
  const { fzrName, shopmngTeamName, allAmountMonth, managerNumMonth, activeRateMonth } = workRoomData
  return (
    <DarkBanner
      name={shown(fzrName)}
      badge={
        <View style={styles.badge}>
          <Text style={styles.badgeText}>负责人</Text>
        </View>
      }
      note={`工作室：${shown(shopmngTeamName)}`}
      figures={[
        { label: '本月交易规模', value: conversionUnit(known(allAmountMonth)), unit: '万' },
        { label: '本月新增人力', ...countPeople(managerNumMonth) },
        { label: '月活动率', value: asPercent(activeRateMonth), unit: '%' },
      ]}
    />
  )
}

/** Numbers above ten thousand are shown in 万. */
function countPeople(count: Figure) {
  // Zero as a number counts as missing too, and no unit is returned with it.
  if (!count) return { value: MISSING }
  // The limit itself stays in people: 10000 gives '10000' with 人, while 25000 is converted and
  // gets 万. Number() allows for counts that come as strings.
  return Number(count) > 10_000 ? { value: conversionUnit(count), unit: '万' } : { value: String(count), unit: '人' }
}

const styles = StyleSheet.create({
  badge: { height: 18, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 9, backgroundColor: '#F5C178' },
  badgeText: { fontSize: 11, color: '#141110' },
})
