import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { PlanCustomerDetail } from '@/core/requests/plans'
import { DANGEROUS_AREA_HEIGHT, dimensions, images } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { CommonView } from './CommonView'
import type { deletePlans } from './deletePlans'
import { openGoalPlan, openSecurityPlan, type PlannedCustomer } from './openPlan'
import { PlansInsuranceView } from './PlansInsuranceView'
import { goalKinds } from './planCards'

type PlanHubContentProps = {
  navigation: Navigation
  data: PlanCustomerDetail
  customer: PlannedCustomer
  /** Follows the page's scroll offset. */
  scroll: Animated.Value
  /** The customer's name. */
  children: ReactNode
  onLinkPress: () => void
  onAddPress: () => void
  /** "all" comes with the customer's id in place of a plan's. */
  onDelete: (kind: Parameters<typeof deletePlans>[0], id: string) => void
}

export function PlanHubContent({
  navigation,
  data,
  customer,
  scroll,
  children,
  onLinkPress,
  onAddPress,
  onDelete,
}: PlanHubContentProps) {
  const plans = { education: data.plansChildrenList, pension: data.plansPensionList, freedom: data.plansWealthList }
  return (
    <Animated.ScrollView
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
        useNativeDriver: canUseNativeDriver,
      })}
    >
      {children}
      <KQTouchableOpacity hitSlop={dimensions.hitSlop} style={styles.link} onPress={onLinkPress}>
        <Text style={styles.linkText}>{data.isRelation ? '> 重新关联 <' : '> 关联已有好友 <'}</Text>
      </KQTouchableOpacity>
      <KQTouchableOpacity accessibilityLabel="新增计划" activeOpacity={0.8} onPress={onAddPress}>
        <Image source={images.icAddPlanBtn} style={styles.add} />
      </KQTouchableOpacity>
      <View style={styles.times}>
        <Text style={styles.time}>{`最近更新：${data.updateTime || '- -'}`}</Text>
        <Text style={styles.time}>{`创建于：${data.createTime || '- -'}`}</Text>
      </View>
      {data.plansInsuranceList && (
        <PlansInsuranceView
          data={data.plansInsuranceList}
          onCarPress={(plan) => openSecurityPlan(navigation, customer, plan)}
          onDeletePres={(planId) => onDelete('security', planId)}
        />
      )}
      {goalKinds.map((kind) => (
        <CommonView
          key={kind}
          kind={kind}
          data={plans[kind]}
          onCarPress={(plan) => void openGoalPlan[kind](navigation, customer, plan)}
          onDeletePres={(planId) => onDelete(kind, planId)}
        />
      ))}
      <KQTouchableOpacity
        accessibilityLabel="删除全部计划"
        activeOpacity={0.8}
        onPress={() => onDelete('all', customer.customerId)}
      >
        <Image source={images.icVqDetelePlansDetails} style={styles.deleteAll} />
      </KQTouchableOpacity>
    </Animated.ScrollView>
  )
}

const styles = StyleSheet.create({
  // Leaves room for the share button at the end.
  page: { alignItems: 'center', paddingTop: 20, paddingBottom: 130 + DANGEROUS_AREA_HEIGHT },
  link: { marginTop: 14, marginBottom: 24 },
  linkText: { fontSize: 16, color: '#FFE8B0' },
  add: { width: 143, height: 45 },
  times: { alignItems: 'center', gap: 6, marginTop: 24 },
  time: { fontSize: 15, color: '#9CCBFF' },
  deleteAll: { width: dimensions.sw - 30, height: (dimensions.sw - 30) * 0.18, marginTop: 32 },
})
