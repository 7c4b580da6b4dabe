import { LinearGradient } from 'expo-linear-gradient'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { OperaNotice } from '@/components/dialogs/OperaNotice'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { ScrollableWrapper } from '@/components/ScrollableWrapper'
import { UserPermission } from '@/components/UserPermission'
import type { ScreenProps } from '@/core/navigation'
import { BannerCodes, type BannerRecord } from '@/core/requests/banners'
import { useHealthClinic } from '@/core/requests/healthClinic'
import { requestNewHaiBaoCount } from '@/core/requests/posters'
import { requestPrivateWhiteListTestStatus } from '@/core/requests/whiteList'
import { PerCodes } from '@/core/session/permissions'
import { useLoad } from '@/core/useLoad'
import { trackMomentBanner, trackNoticeTrack, trackPromoTrack } from '@/platform/trackers'
import { useVisit } from '@/platform/useVisit'
import { colors, dimensions } from '@/res'
import { pushToGuestArticleListScreen } from '@/screens/acquisition/guestArticles/guestArticleListRoute'
import { GuestMaterialView } from '@/screens/acquisition/guestMaterial/GuestMaterialView'
import { pushToGuestVideoListScreen } from '@/screens/acquisition/guestVideos/guestVideoListRoute'
import { pushToPapersScreen } from '@/screens/acquisition/papers/papersRoute'
import { DataDashboardRoute } from '@/screens/home/panels/DataDashboardTab'
import { ServerMaintainingTipView } from '@/screens/maintenance/ServerMaintainingTipView'
import { WorkRoomPanel } from '@/screens/performance/workRoom/WorkRoomPanel'
import { pushToProductReportHomeScreen } from '@/screens/productReport/home/productReportHomeRoute'
import { pushToProductReportTaskCenterScreen } from '@/screens/productReport/taskCenter/productReportTaskCenterRoute'
import { pushToMorningNewsDetailWeb } from '@/web/fixedPages'
import { pushToHealthClinicWebScreen } from '@/web/healthClinic/healthClinicWebRoute'
import { pushToNoticDetailScreen } from '@/web/notices/noticDetailRoute'
import { BannerCarousel } from '../banner/BannerCarousel'
import { StockMarketPanel } from '../market/StockMarketPanel'
import { AssetsConfigPanel } from '../panels/AssetsConfigPanel'
import { FaotExaminePanel } from '../panels/FaotExaminePanel'
import { FeaturesView } from '../panels/FeaturesView'
import { HomeBasicLawPanel } from '../panels/HomeBasicLawPanel'
import { MiniActivityView } from '../panels/MiniActivityView'
import { PlannerExaminePanel } from '../panels/PlannerExaminePanel'
import { useProductReport } from '../panels/useProductReport'
import { TodayTodoView } from '../todo/TodayTodoView'
import { useTodayTodo } from '../todo/useTodayTodo'
import { HomeToolPanel } from '../tools/HomeToolPanel'
import { WealthAdvisorPanel } from '../wealth/WealthAdvisorPanel'
import { useHomeDuties } from './useHomeDuties'
import { useHomeGeneral } from './useHomeGeneral'

const BAND = ['#313345', '#232535'] as const
const BANNER_DOTS = { color: '#EEEEEE66', indicatorColor: '#EEEEEE' }

/** The first tab: the advisor's progress, today's todos, and entries to the tools. */
function HomeScreen({ navigation }: ScreenProps) {
  const [pulls, setPulls] = useState(0)
  // Everything on the tab is loaded anew when this number grows. A pull counts as a visit.
  const visit = useVisit() + pulls
  useHomeDuties(navigation, visit)
  const { notice, statefulType, refreshing, reload } = useHomeGeneral()
  const [isNoticeClosed, setIsNoticeClosed] = useState(false)
  const newPosters = useLoad(requestNewHaiBaoCount, '', { visit })
  const testStatus = useLoad(requestPrivateWhiteListTestStatus, '', { keepsLast: true, visit })
  const { todos, count } = useTodayTodo(visit)
  const productReport = useProductReport(visit)
  const { hasUQAuth, guaranteeDiagnosisUrl } = useHealthClinic(visit)
  const dialog = useRef<DialogModalHandle>(null)

  const refreshAll = () => {
    reload()
    setPulls(pulls + 1)
  }
  const openNotice = () => {
    if (!notice) return
    pushToNoticDetailScreen(navigation, { newsId: String(notice.newId) })
    trackNoticeTrack({ notice_name: '首页公告栏', notice_title: notice.title })
  }
  const openPolicyDiagnosis = () => {
    if (!guaranteeDiagnosisUrl) return
    trackPromoTrack({ promo_type: '首页-资产诊断', promo_title: '保单健诊' })
    pushToHealthClinicWebScreen(navigation, { uri: guaranteeDiagnosisUrl })
  }

  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))
  return (
    <Scaffold
      statusBar={{ barStyle: 'light-content' }}
      titleBar={{ title: 'Orvela', titleColor: colors.white, hideBackButton: true, style: styles.titleBar }}
      style={styles.body}
      modals={<DialogModal ref={dialog} />}
    >
      <ScrollableWrapper scrollY={scrollY} offset={64} linearColors={[BAND[0], BAND[0]]}>
        <StatefulContainer type={statefulType} onErrorPress={refreshAll}>
          <Animated.ScrollView
            onScroll={onScroll}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            contentInsetAdjustmentBehavior="never"
            refreshControl={
              <KQRefreshControl
                refreshing={refreshing}
                onRefresh={refreshAll}
                tintColor={colors.white}
                colors={[colors.primary]}
                style={styles.refreshControl}
              />
            }
          >
            <LinearGradient colors={BAND} style={styles.band}>
              <WealthAdvisorPanel visit={visit} />
              <HomeToolPanel
                visit={visit}
                newPortCount={newPosters.data ?? 0}
                testStatus={testStatus.data}
                dialogModalRef={dialog}
              />
            </LinearGradient>
            <View style={styles.page}>
              <View style={styles.news}>
                {notice && !isNoticeClosed && (
                  <UserPermission perCode={PerCodes.GG}>
                    <OperaNotice
                      text={notice.title}
                      onContentPress={openNotice}
                      onClosePress={() => setIsNoticeClosed(true)}
                    />
                  </UserPermission>
                )}
                <StockMarketPanel />
              </View>
              <ServerMaintainingTipView />
              <BannerCarousel
                visit={visit}
                code={BannerCodes.Home}
                resizeMode="stretch"
                style={styles.banners}
                imageStyle={styles.banner}
                onTrack={trackBanner}
                {...BANNER_DOTS}
              />
              <TodayTodoView todos={todos} count={count} style={styles.todos} />
              <DataDashboardRoute visit={visit} />
              <HomeBasicLawPanel visit={visit} />
              <PlannerExaminePanel visit={visit} />
              <FaotExaminePanel visit={visit} />
              <WorkRoomPanel visit={visit} />
              <FeaturesView
                hasYDAuth={hasUQAuth}
                {...productReport}
                onYdPress={openPolicyDiagnosis}
                onWeeklyPress={() => pushToProductReportHomeScreen(navigation)}
                onTaskCenterPress={() => pushToProductReportTaskCenterScreen(navigation)}
              />
              <GuestMaterialView
                visit={visit}
                onHeaderPress={(id) => pushToMorningNewsDetailWeb(navigation, { id })}
                onMorePress={() => pushToPapersScreen(navigation, { type: 'morning' })}
                onArticlePress={() => pushToGuestArticleListScreen(navigation)}
                onVideoPress={() => pushToGuestVideoListScreen(navigation)}
              />
              <AssetsConfigPanel />
            </View>
          </Animated.ScrollView>
        </StatefulContainer>
      </ScrollableWrapper>
      <MiniActivityView />
    </Scaffold>
  )
}

const trackBanner = ({ title }: BannerRecord) => trackMomentBanner({ promo_type: '首页中部banner', promo_title: title })

const styles = StyleSheet.create({
  // Overlaps the page by a point: where the app is scaled down, a light seam would show between them.
  titleBar: { zIndex: 1, marginBottom: -1, backgroundColor: BAND[0] },
  body: { backgroundColor: colors.background },
  refreshControl: { backgroundColor: colors.transparent },
  band: { paddingBottom: 12 },
  page: { paddingBottom: dimensions.bottomButtonHeight + 8, backgroundColor: colors.background },
  // The page's white edge lies over the dark band.
  news: {
    marginTop: -12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  banners: { marginTop: 0, marginBottom: 6 },
  banner: { borderRadius: 8 },
  todos: { marginTop: 12 },
})

export const STACK_CONFIG = { name: 'Home', component: HomeScreen }
