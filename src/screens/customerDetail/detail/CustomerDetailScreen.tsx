import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { CustomModalHandle } from '@/components/dialogs/CustomModal'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { KQTabBar } from '@/components/tabs/KQTabBar'
import { parseQueryErrorMessage } from '@/core/http/errors'
import { toastError } from '@/core/http/toasts'
import type { ScreenProps } from '@/core/navigation'
import { requestUserPortrait } from '@/core/requests/customers'
import { useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { linking } from '@/platform/linking'
import { trackCustomerDetail, trackCustomerDetailInfo, trackCustomerDetailVq } from '@/platform/trackers'
import { colors, dimensions, gradients, images } from '@/res'
import { BehaviorAnalysis } from '../behaviour/BehaviorAnalysis'
import { HeaderInfoView } from '../header/HeaderInfoView'
import { InvestmentOverView } from '../overview/InvestmentOverView'
import { RecommendProductModal } from '../planning/RecommendProductModal'
import { VQContentCard } from '../planning/VQContentCard'
import { VQEntryModal } from '../planning/VQEntryModal'
import { CUSTOMER_DETAIL, type CustomerRouteParams } from './customerDetailRoute'
import { openPlanHub } from './openPlanHub'
import { PortraitPanel } from './PortraitPanel'
import { RemarkDialog } from './RemarkDialog'
import { useAccessRecords } from './useAccessRecords'
import { type Friend, useCustomerDetail } from './useCustomerDetail'

const tabs = [
  { text: '投资概况', event: '投资概括' },
  { text: '行为分析', event: '行为分析' },
  { text: '用户画像', event: '用户画像' },
]
const PORTRAIT_TAB = 2

/** One friend: identity, plans, holdings and behaviour. */
function CustomerDetailScreen({ navigation, route }: ScreenProps<CustomerRouteParams>) {
  const { userId, idCardNo = '', isSuperClient = false, title = '好友详情' } = route.params
  // Lists hand on what the server sent, a number or its text.
  const isOfflineOnly = Number(route.params.onlyOffline) === 1
  const onlyOffline = isOfflineOnly ? 1 : 0

  const whom: Friend = { userId, idCardNo, isOfflineOnly, view: isSuperClient ? '1' : '' }
  const canPlan = useRootSelector((state) => state.moduleRoleById[state.userId]?.hasVQQX === '1')
  const showsPlans = canPlan && !isSuperClient && !isOfflineOnly
  const friend = useCustomerDetail(whom, showsPlans)
  const { customerInfo, customerTransInfo, assetConf } = friend
  const accessRecords = useAccessRecords(whom)

  const [tabIndex, setTabIndex] = useState(0)
  const [isPortraitWanted, setIsPortraitWanted] = useState(false)
  const portrait = useLoad(() => requestUserPortrait({ userId }), isPortraitWanted ? userId : null)
  const entryModal = useRef<CustomModalHandle>(null)
  const recommendModal = useRef<CustomModalHandle>(null)
  const remarkDialog = useRef<CustomModalHandle>(null)

  useEffect(() => trackCustomerDetail(), [])

  const changeTab = (index: number) => {
    setTabIndex(index)
    trackCustomerDetailInfo({ customer_detail_info_tab: tabs[index]!.event })
    if (index !== PORTRAIT_TAB) return
    setIsPortraitWanted(true)
    if (portrait.type === 'error') void portrait.load()
  }
  const call = () => {
    if (customerInfo?.phoneNum) linking.open(`tel:${customerInfo.phoneNum}`).catch(toastError)
  }
  const createPlan = () => {
    trackCustomerDetailVq()
    entryModal.current?.show()
  }

  const refusal = parseQueryErrorMessage(friend.error) || undefined
  const phone = { icon: images.icIphone, iconColor: colors.white, accessibilityLabel: '拨打电话', onPress: call }
  return (
    <Scaffold
      statusBar={{ barStyle: 'light-content' }}
      titleBar={{
        title,
        titleColor: colors.white,
        backIconColor: colors.white,
        gradientBackground: true,
        actions: isSuperClient ? [] : [phone],
      }}
      modals={
        <>
          <VQEntryModal ref={entryModal} />
          <RecommendProductModal ref={recommendModal} />
          {customerInfo && (
            <RemarkDialog
              ref={remarkDialog}
              customerId={userId}
              name={customerInfo.isVerified ? customerInfo.realName : customerInfo.phoneNum}
              savedRemark={customerInfo.remark}
            />
          )}
        </>
      }
    >
      <StatefulContainer type={friend.type} errorText={refusal} emptyText={refusal} onErrorPress={friend.load}>
        <ScrollView contentContainerStyle={styles.content} scrollEventThrottle={16} onScroll={accessRecords.onScroll}>
          {!isSuperClient && customerInfo && (
            <View>
              <LinearGradient colors={gradients.brand} start={LEFT} end={RIGHT} style={styles.band} />
              <HeaderInfoView
                customerInfo={customerInfo}
                isOfflineOnly={isOfflineOnly}
                onEdit={() => remarkDialog.current?.show()}
              />
            </View>
          )}
          {showsPlans && assetConf && (
            <VQContentCard
              assetConf={assetConf}
              onCreateNewPress={createPlan}
              onGotoHistoryPlan={() => customerInfo && openPlanHub(navigation, customerInfo, userId)}
            />
          )}
          {!isSuperClient && <Divider size="middle" />}
          <KQTabBar
            tabs={tabs.map(({ text }) => ({ text }))}
            tabWidth={dimensions.sw / tabs.length}
            index={tabIndex}
            bottomLine
            onTabChange={changeTab}
          />
          {tabIndex === 0 && customerInfo && customerTransInfo && (
            <InvestmentOverView
              isSuperClient={isSuperClient}
              customerInfo={customerInfo}
              customerTransInfo={customerTransInfo}
              investPlanRoot={friend.investPlanRoot}
              failedParts={friend.failedParts}
              customerId={userId}
              onlyOffline={onlyOffline}
              recommendModalRef={recommendModal}
            />
          )}
          {tabIndex === 1 && <BehaviorAnalysis userId={userId} onlyOffline={onlyOffline} />}
          {tabIndex === PORTRAIT_TAB && (
            <PortraitPanel portrait={portrait} records={accessRecords} onlyOffline={onlyOffline} />
          )}
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

/** A web page may open another friend in the same screen, which then starts with a fresh state. */
function FriendScreen(props: ScreenProps<CustomerRouteParams>) {
  return <CustomerDetailScreen key={props.route.params.userId} {...props} />
}

export const STACK_CONFIG = { name: CUSTOMER_DETAIL, component: FriendScreen }

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

const styles = StyleSheet.create({
  content: { paddingBottom: 30 },
  // Reaches far up, so that pulling the page down uncovers no white.
  band: { position: 'absolute', top: -dimensions.sh, left: 0, right: 0, height: dimensions.sh + 72 },
})
