import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { KycOrderDetail } from '@/core/requests/expertOrders'
import { colors, dimensions, fontWeights, gradients } from '@/res'
import { orderStateNameByType, sexName } from './orderStates'

type OrderHeaderProps = {
  detail: KycOrderDetail
  onViewPress: () => void
  onSharePress: () => void
  onShareSimplePress: () => void
}

/** The customer, the priorities of the report and the buttons that open or share it. */
export function OrderHeader({ detail, onViewPress, onSharePress, onShareSimplePress }: OrderHeaderProps) {
  const { zjwzOrder, myself, zjwzKycPriorityList } = detail
  const { memberName, memberAge, countFamilyMember } = myself
  const priorities = zjwzKycPriorityList.map(({ priorityName }) => priorityName).join(' > ')
  const buttons = { 查看方案: onViewPress, 分享完整方案: onSharePress, 分享简约方案: onShareSimplePress }
  return (
    <>
      <LinearGradient colors={gradients.brand} start={LEFT} end={RIGHT} style={styles.band}>
        <Text style={styles.state}>{orderStateNameByType(zjwzOrder.status)}</Text>
      </LinearGradient>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>{`${memberName}的资产配置建议书`}</Text>
        <Text style={styles.person}>
          {`${sexName(myself)}  |  ${memberAge ?? '--'}岁  |  ${countFamilyMember ?? '--'}口之家`}
        </Text>
        <View style={styles.priorities}>
          <Text style={styles.label}>配置优先级：</Text>
          <Text style={styles.order}>{priorities || '未配置'}</Text>
        </View>
        <View style={styles.buttons}>
          {Object.entries(buttons).map(([text, press]) => (
            <KQTouchableOpacity key={text} activeOpacity={0.6} style={styles.button} onPress={press}>
              <Text style={styles.buttonText}>{text}</Text>
            </KQTouchableOpacity>
          ))}
        </View>
      </View>
    </>
  )
}

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

const styles = StyleSheet.create({
  band: { height: 40, justifyContent: 'center', alignItems: 'center' },
  state: { fontSize: 15, fontWeight: fontWeights.Semibold, color: '#E4D397' },
  header: { paddingVertical: 20, paddingHorizontal: dimensions.h },
  title: {
    fontSize: 20,
    lineHeight: 28,
    fontWeight: fontWeights.Semibold,
    textAlign: 'center',
    color: colors.title,
  },
  person: { marginTop: 8, fontSize: 14, textAlign: 'center', color: colors.contentLight },
  priorities: { marginTop: 16, padding: 12, borderRadius: 8, backgroundColor: colors.background },
  label: { fontSize: 13, color: colors.contentLight },
  order: { marginTop: 6, fontSize: 15, lineHeight: 22, color: colors.title },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 16 },
  button: {
    flex: 1,
    height: 36,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.primaryLight,
    borderRadius: 18,
  },
  buttonText: { fontSize: 13, color: colors.primary },
})
