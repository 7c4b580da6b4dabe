import { useEffect, useRef, useState } from 'react'
import { Animated, Keyboard, StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { CustomModal, type CustomModalHandle } from '@/components/dialogs/CustomModal'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { ScreenProps } from '@/core/navigation'
import { ShareType } from '@/core/requests/planShares'
import { requestPlanDetail } from '@/core/requests/plans'
import { useLoad } from '@/core/useLoad'
import { LottieView } from '@/platform/LottieView'
import { trackVqAccountAddButton, trackVqAccountView, trackVqShareAccountSuccess } from '@/platform/trackers'
import { colors, DANGEROUS_AREA_HEIGHT, dimensions, images } from '@/res'
import { lotties } from '@/res/lotties'
import { readSex } from '../planningCodes'
import { refreshPlans } from '../refreshPlans'
import { pushToVQMainRelatedCustomersScreen } from '../related/relatedCustomersRoute'
import { shareProposal } from '../shareProposal'
import { AddPlanFragment } from './AddPlanFragment'
import { CustomerNameView } from './CustomerNameView'
import { confirmDeletion, deletePlans } from './deletePlans'
import { PlanHubContent } from './PlanHubContent'
import { leavePlans, type PlanDetailParams, VQ_MAIN_PLAN_DETAIL } from './planDetailRoute'

/** All plans of a customer. */
function VQMainPlanDetailScreen({ navigation, route }: ScreenProps<PlanDetailParams>) {
  const customerId = String(route.params.customerId)
  const { type, data, load, refresh, change } = useLoad(() => requestPlanDetail({ customerId }), customerId)
  const [typedName, setTypedName] = useState<string | null>(null)
  const [scroll] = useState(() => new Animated.Value(0))
  const chooser = useRef<CustomModalHandle>(null)
  const dialog = useRef<DialogModalHandle>(null)
  const shareSheet = useRef<ShareModalHandle>(null)

  useEffect(() => trackVqAccountView(), [])
  useAppEvent(AppEvents.onRefreshPlanDetail, refresh)

  const back = () => leavePlans(navigation)
  useScreenBackKey(() => {
    back()
    return true
  })

  const link = () =>
    pushToVQMainRelatedCustomersScreen(navigation, {
      customerId,
      originalUserId: data?.customerUserId || null,
      relatedCallBack({ userName, phoneNum }) {
        change((old) => ({ ...old, userName, phoneNum: phoneNum ?? '', isRelation: true }))
        refreshPlans()
      },
      setOriginalUserIdCallBack: (customerUserId) => change((old) => ({ ...old, customerUserId })),
    })
  const add = () => {
    Keyboard.dismiss()
    chooser.current?.show()
    trackVqAccountAddButton()
  }
  const share = () =>
    shareProposal(shareSheet.current, {
      type: ShareType.HISTORY,
      customerId,
      path: '/wechat/#/miravo/historyplan',
      title: 'TavricMiravo家庭资产配置建议书',
      onShare: (target) => trackVqShareAccountSuccess({ share_type: target }),
    })

  const customer = data && { customerId, customerName: data.userName ?? data.phoneNum, sex: readSex(data.sex) }
  return (
    <Scaffold
      titleBar={{ ...TITLE_BAR, onBackPress: back }}
      statusBar={{ barStyle: 'light-content' }}
      safeAreaStyle={styles.clear}
      grounds={<Grounds scroll={scroll} />}
      modals={
        <>
          {/* An open chooser goes when a reload fails, or it would cover the button that loads again. */}
          {customer && (
            <CustomModal ref={chooser} backdropOpacity={0.9} backClickToDissmiss={false}>
              <AddPlanFragment
                customerId={customerId}
                userName={customer.customerName}
                initUserSex={customer.sex}
                insuranceCurrentNode={data.plansInsuranceList?.currentNode ?? ''}
                onDismissPress={() => chooser.current?.dismiss()}
              />
            </CustomModal>
          )}
          <DialogModal ref={dialog} />
          <ShareModal ref={shareSheet} />
        </>
      }
    >
      <StatefulContainer type={type} onErrorPress={load} style={styles.face}>
        {customer && (
          <>
            <PlanHubContent
              navigation={navigation}
              data={data}
              customer={customer}
              scroll={scroll}
              onLinkPress={link}
              onAddPress={add}
              onDelete={(kind, id) =>
                confirmDeletion(dialog.current, () => deletePlans(kind, id, kind === 'all' ? back : undefined))
              }
            >
              <CustomerNameView
                customerId={customerId}
                customer={data}
                typedName={typedName}
                setTypedName={setTypedName}
                onRenamed={(userName) => change((old) => ({ ...old, userName }))}
              />
            </PlanHubContent>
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

/** The pictures behind the page, which move up with it. */
function Grounds({ scroll }: { scroll: Animated.Value }) {
  const translateY = scroll.interpolate({
    inputRange: [0, BANNER_HEIGHT],
    outputRange: [0, -BANNER_HEIGHT],
    extrapolate: 'clamp',
  })
  return (
    <View style={styles.ground}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <Image source={images.icPlanTopBanner} style={styles.banner} />
        <Image source={images.icPlanContentBg} resizeMode="cover" style={styles.pattern} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  clear: { backgroundColor: colors.transparent },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: '#2F49B0' },
  banner: { width: dimensions.sw, height: BANNER_HEIGHT },
  pattern: { width: dimensions.sw, height: dimensions.deviceHeight },
  face: { backgroundColor: colors.white },
  share: { position: 'absolute', right: 24, bottom: 24 + DANGEROUS_AREA_HEIGHT },
  shareIcon: { width: 100, height: 100 },
})

const TITLE_BAR = {
  title: 'Miravo计划',
  titleColor: colors.white,
  backIconColor: colors.white,
  style: styles.clear,
}

export const STACK_CONFIG = { name: VQ_MAIN_PLAN_DETAIL, component: VQMainPlanDetailScreen }
