import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Keyboard, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { CustomModal, type CustomModalHandle } from '@/components/CustomModal'
import { DialogModal, type DialogModalHandle } from '@/components/DialogModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import { ShareModal, type ShareModalHandle } from '@/components/ShareModal'
import { StatefulContainer } from '@/components/StatefulContainer'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import { AppEvents, EventBus } from '@/core/appEvents'
import type { ScreenProps } from '@/core/navigation'
import { ShareType } from '@/core/requests/planShares'
import { requestPlanDetail } from '@/core/requests/plans'
import { useLoad } from '@/core/useLoad'
import { LottieView } from '@/platform/LottieView'
import { trackVqAccountAddButton, trackVqAccountView, trackVqShareAccountSuccess } from '@/platform/trackers'
import { colors, DANGEROUS_AREA_HEIGHT, dimensions, images } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { lotties } from '@/res/lotties'
import { readSex } from '../planningCodes'
import { pushToVQMainRelatedCustomersScreen, type Related } from '../related/relatedCustomersRoute'
import { shareProposal } from '../shareProposal'
import { AddPlanFragment } from './AddPlanFragment'
import { CommonView } from './CommonView'
import { CustomerNameView } from './CustomerNameView'
import { deletePlans } from './deletePlans'
import { openGoalPlan, openSecurityPlan } from './openPlan'
import { PlansInsuranceView } from './PlansInsuranceView'
import { goalKinds } from './planCards'
import { leavePlans, type PlanDetailParams, VQ_MAIN_PLAN_DETAIL } from './planDetailRoute'

/** Everything that is planned for a customer. */
function VQMainPlanDetailScreen({ navigation, route }: ScreenProps<PlanDetailParams>) {
  const customerId = String(route.params.customerId)
  const { type, data, load, refresh, change } = useLoad(() => requestPlanDetail({ customerId }), customerId)
  const [scroll] = useState(() => new Animated.Value(0))
  const isChanged = useRef(false)
  const chooser = useRef<CustomModalHandle>(null)
  const dialog = useRef<DialogModalHandle>(null)
  const shareSheet = useRef<ShareModalHandle>(null)

  const reload = useEffectEvent(refresh)
  useEffect(() => {
    trackVqAccountView()
    const subscription = EventBus.on(AppEvents.onRefreshPlanDetail, () => void reload())
    return () => subscription.remove()
  }, [])

  const back = () => {
    if (isChanged.current) EventBus.emit(AppEvents.onRefreshHistoryPlan)
    leavePlans(navigation)
  }
  useScreenBackKey(() => {
    back()
    return true
  })

  const askToDelete = (remove: () => Promise<void>) =>
    dialog.current?.show({
      dialogView: {
        title: '温馨提示',
        message: '删除后，您和您的好友将无法看到该计划。',
        messageTextStyle: styles.message,
        buttons: [
          { text: '坚持删除', textStyle: styles.delete, onPress: () => void remove() },
          { text: '暂不删除', textStyle: styles.keep },
        ],
      },
    })
  const deletePlan = (kind: Parameters<typeof deletePlans>[0]) => (planId: string) =>
    askToDelete(async () => {
      if (await deletePlans(kind, planId)) await refresh()
    })
  const deleteAll = () =>
    askToDelete(async () => {
      if (!(await deletePlans('all', customerId))) return
      isChanged.current = true
      back()
    })
  const link = () =>
    pushToVQMainRelatedCustomersScreen(navigation, {
      customerId,
      originalUserId: data?.customerUserId || null,
      relatedCallBack({ userName, phoneNum, customerUserId }: Related) {
        change((old) => ({ ...old, userName, phoneNum: phoneNum ?? '', customerUserId, isRelation: true }))
        isChanged.current = true
        void refresh()
      },
    })
  const renamed = () => {
    isChanged.current = true
    return refresh()
  }
  const share = () =>
    shareProposal(shareSheet.current, {
      type: ShareType.HISTORY,
      customerId,
      path: '/wechat/#/miravo/historyplan',
      title: 'TavricMiravo家庭资产配置建议书',
      onShare: (target) => trackVqShareAccountSuccess({ share_type: target }),
    })

  const customer = data && {
    customerId,
    customerName: data.userName ?? data.phoneNum,
    sex: readSex(data.sex),
  }
  return (
    <Scaffold
      titleBar={{
        title: 'Miravo计划',
        titleColor: colors.white,
        backIconColor: colors.white,
        style: styles.clear,
        onBackPress: back,
      }}
      statusBar={{ barStyle: 'light-content' }}
      safeAreaStyle={styles.clear}
      grounds={<Grounds scroll={scroll} />}
      modals={
        <>
          <CustomModal ref={chooser} backdropOpacity={0.9} backClickToDissmiss={false}>
            {customer && (
              <AddPlanFragment
                customer={customer}
                insuranceCurrentNode={data.plansInsuranceList?.currentNode ?? ''}
                onDismissPress={() => chooser.current?.dismiss()}
              />
            )}
          </CustomModal>
          <DialogModal ref={dialog} />
          <ShareModal ref={shareSheet} />
        </>
      }
    >
      <StatefulContainer type={type} onErrorPress={load} style={styles.face}>
        {customer && (
          <>
            <Animated.ScrollView
              contentContainerStyle={styles.page}
              keyboardShouldPersistTaps="handled"
              scrollEventThrottle={16}
              onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
                useNativeDriver: canUseNativeDriver,
              })}
            >
              <CustomerNameView customerId={customerId} customer={data} onRenamed={renamed} />
              <KQTouchableOpacity hitSlop={dimensions.hitSlop} style={styles.link} onPress={link}>
                <Text style={styles.linkText}>{data.isRelation ? '> 重新关联 <' : '> 关联已有好友 <'}</Text>
              </KQTouchableOpacity>
              <KQTouchableOpacity
                accessibilityLabel="新增计划"
                activeOpacity={0.8}
                onPress={() => {
                  Keyboard.dismiss()
                  chooser.current?.show()
                  trackVqAccountAddButton()
                }}
              >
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
                  onDeletePres={deletePlan('security')}
                />
              )}
              {goalKinds.map((kind) => (
                <CommonView
                  key={kind}
                  kind={kind}
                  data={
                    {
                      education: data.plansChildrenList,
                      pension: data.plansPensionList,
                      freedom: data.plansWealthList,
                    }[kind]
                  }
                  onCarPress={(plan) => void openGoalPlan[kind](navigation, customer, plan)}
                  onDeletePres={deletePlan(kind)}
                />
              ))}
              <KQTouchableOpacity accessibilityLabel="删除全部计划" activeOpacity={0.8} onPress={deleteAll}>
                <Image source={images.icVqDetelePlansDetails} style={styles.deleteAll} />
              </KQTouchableOpacity>
            </Animated.ScrollView>
            <KQTouchableOpacity accessibilityLabel="分享" style={styles.share} onPress={share}>
              <LottieView source={lotties.plandetail} isLooping style={styles.shareIcon} />
            </KQTouchableOpacity>
          </>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

const BANNER_HEIGHT = (dimensions.sw * 785) / 750

/** The picture at the top goes up with the page. */
function Grounds({ scroll }: { scroll: Animated.Value }) {
  const translateY = scroll.interpolate({
    inputRange: [0, BANNER_HEIGHT],
    outputRange: [0, -BANNER_HEIGHT],
    extrapolate: 'clamp',
  })
  return (
    <View style={styles.ground}>
      <Animated.Image source={images.icPlanTopBanner} style={[styles.banner, { transform: [{ translateY }] }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  clear: { backgroundColor: colors.transparent },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: '#2F49B0' },
  banner: { width: dimensions.sw, height: BANNER_HEIGHT },
  face: { backgroundColor: colors.white },
  page: { alignItems: 'center', paddingTop: 20, paddingBottom: 130 + DANGEROUS_AREA_HEIGHT },
  link: { marginTop: 14, marginBottom: 24 },
  linkText: { fontSize: 16, color: '#FFE8B0' },
  add: { width: 143, height: 45 },
  times: { alignItems: 'center', gap: 6, marginTop: 24 },
  time: { fontSize: 15, color: '#9CCBFF' },
  deleteAll: { width: dimensions.sw - 30, height: (dimensions.sw - 30) * 0.18, marginTop: 32 },
  share: { position: 'absolute', right: 24, bottom: 24 + DANGEROUS_AREA_HEIGHT },
  shareIcon: { width: 100, height: 100 },
  message: { textAlign: 'left' },
  delete: { color: colors.title },
  keep: { color: colors.primaryBlue },
})

export const STACK_CONFIG = { name: VQ_MAIN_PLAN_DETAIL, component: VQMainPlanDetailScreen }
