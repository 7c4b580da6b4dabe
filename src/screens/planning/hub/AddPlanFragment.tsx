import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { colors, dimensions, fontWeights, images } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { VQYLSchedule } from '@/screens/goalPlans/pension/pensionRoute'
import { startPlan } from '../newPlan'
import { SECURITY_PLAN_COMPLETE, VQPlaneSchedule, VQPlanType, type VQSex } from '../planningCodes'

type AddPlanFragmentProps = {
  customerId: string
  userName: string
  initUserSex: VQSex
  /** The progress of the security plan. A customer with a complete one can't add another. */
  insuranceCurrentNode: string
  onDismissPress: () => void
}

/** The kinds of plan that can be added. */
export function AddPlanFragment({
  customerId,
  userName,
  initUserSex,
  insuranceCurrentNode,
  onDismissPress,
}: AddPlanFragmentProps) {
  const navigation = useNavigation<Navigation>()
  const isSecured = insuranceCurrentNode === SECURITY_PLAN_COMPLETE
  const start = (type: VQPlanType) => () =>
    startPlan(navigation, type, {
      customerId,
      customerName: userName,
      sex: initUserSex,
      pageRoute: VQYLSchedule.History,
      securitySchedule: VQPlaneSchedule.AwaitImprove,
    })
  return (
    <View style={styles.chooser}>
      <Appearing delay={0} from={0.5} style={styles.ground}>
        <Image source={images.icVqAddPlansBgModal} style={styles.groundPicture} />
      </Appearing>
      <Text accessibilityRole="header" style={styles.title}>
        选择新增的计划
      </Text>
      <Entry
        name="安全保障"
        delay={0}
        source={isSecured ? images.icVqInsuranceCheckBg : images.icVqInsuranceBg}
        onPress={isSecured ? undefined : start(VQPlanType.Security)}
        style={styles.first}
      />
      <View style={styles.row}>
        <Entry
          name="子女教育"
          delay={50}
          source={images.icVqChilderBg}
          onPress={start(VQPlanType.ChildrensEducation)}
        />
        <Entry name="养老计划" delay={150} source={images.icVqPensionBg} onPress={start(VQPlanType.PensionPlan)} />
      </View>
      <Entry
        name="财务自由"
        delay={100}
        source={images.icVqWealthBg}
        onPress={start(VQPlanType.FinancialFreedom)}
        style={styles.last}
      />
      <KQTouchableOpacity
        accessibilityLabel="关闭"
        hitSlop={dimensions.hitSlop}
        style={styles.close}
        onPress={onDismissPress}
      >
        <Image source={images.icVqAddPlanColse} style={styles.closeIcon} />
      </KQTouchableOpacity>
    </View>
  )
}

type EntryProps = {
  name: string
  delay: number
  source: ImageSourcePropType
  /** Left out when this kind can't be added. */
  onPress?: () => void
  style?: object
}

function Entry({ name, delay, source, onPress, style }: EntryProps) {
  return (
    <Appearing delay={delay} from={0} style={style}>
      <KQTouchableOpacity accessibilityLabel={name} activeOpacity={0.8} disabled={!onPress} onPress={() => onPress?.()}>
        <Image source={source} style={styles.entry} />
      </KQTouchableOpacity>
    </Appearing>
  )
}

type AppearingProps = { delay: number; from: number; style?: object; children: ReactNode }

function Appearing({ delay, from, style, children }: AppearingProps) {
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const move = { toValue: 1, delay, duration: 400, easing: Easing.linear, useNativeDriver: canUseNativeDriver }
    Animated.timing(progress, move).start()
  }, [progress, delay])
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 1] })
  return <Animated.View style={[style, { opacity: progress, transform: [{ scale }] }]}>{children}</Animated.View>
}

const ENTRY_WIDTH = dimensions.sw * 0.3

const styles = StyleSheet.create({
  chooser: { alignItems: 'center' },
  ground: { position: 'absolute', top: 76 },
  groundPicture: { width: 316, height: 305 },
  title: { fontSize: 27, fontWeight: fontWeights.Semibold, color: colors.white },
  first: { zIndex: 1, top: 25 },
  row: { flexDirection: 'row', gap: 80 },
  last: { top: -25 },
  entry: { width: ENTRY_WIDTH, height: (ENTRY_WIDTH * 130) / 111 },
  close: { marginTop: 12 },
  closeIcon: { width: 36, height: 36 },
})
