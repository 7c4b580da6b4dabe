import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { CustomerAssetConf } from '@/core/requests/customerDetail'
import { colors, dimensions, fontWeights, images } from '@/res'
import { VQButton } from '@/screens/planning/widgets/VQButton'

type VQContentCardProps = {
  assetConf: CustomerAssetConf
  onGotoHistoryPlan: () => void
  onCreateNewPress: () => void
}

/** The state of the friend's plans, or a button to begin the first one. */
export function VQContentCard({ assetConf, onGotoHistoryPlan, onCreateNewPress }: VQContentCardProps) {
  const { planTypeList, lastUpdateTime } = assetConf
  if (planTypeList.length === 0) {
    return (
      <View style={[styles.card, styles.empty]}>
        <View>
          <Text style={styles.title}>资产配置情况</Text>
          <Text style={styles.time}>最近更新：暂未进行配置</Text>
        </View>
        <VQButton
          type="gradient"
          text="新建配置方案"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={onCreateNewPress}
        />
      </View>
    )
  }
  return (
    <KQTouchableOpacity style={styles.card} onPress={onGotoHistoryPlan}>
      <Text style={styles.title}>资产配置情况</Text>
      <Text style={styles.time}>{`最近配置时间：${lastUpdateTime}`}</Text>
      <View style={styles.plans}>
        {planTypeList.map(({ planTypeName, status }) => (
          <View key={planTypeName} style={styles.plan}>
            <Text numberOfLines={1} style={styles.planName}>
              {planTypeName}
            </Text>
            <PlanMark status={status} />
          </View>
        ))}
      </View>
    </KQTouchableOpacity>
  )
}

const AssetConfPlanStatus = { NotStart: '-1', Approvel: '0', Finish: '1' } as const

function PlanMark({ status }: { status: string }) {
  if (status === AssetConfPlanStatus.Approvel) return <Text style={styles.begun}>待完善</Text>
  if (status === AssetConfPlanStatus.NotStart) return <Image source={images.icVqUnchecked} style={styles.mark} />
  if (status === AssetConfPlanStatus.Finish) return <Image source={images.icVqSelected} style={styles.mark} />
  return null
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingTop: 6, paddingBottom: 18, backgroundColor: colors.white },
  empty: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  time: { marginTop: 6, fontSize: 13, color: colors.contentLight },
  button: { width: 120, height: 40, marginHorizontal: 0 },
  buttonText: { fontSize: 16 },
  plans: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14, marginTop: 16 },
  plan: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    width: (dimensions.sw - 100) / 2,
    height: 22,
  },
  planName: { flexShrink: 1, fontSize: 16, color: colors.title },
  mark: { width: 18, height: 18 },
  begun: { fontSize: 13, color: colors.warning },
})
