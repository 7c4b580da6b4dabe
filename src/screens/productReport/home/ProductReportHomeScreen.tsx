import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { QueryContainer } from '@/components/lists/QueryContainer'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import {
  useQueryCustomerOperation,
  useQueryListOfFriends,
  useQueryManagementScaleInfo,
  useQueryPerformanceList,
  useQueryProdCapacityIndex,
  useQueryWeeklySummary,
  useQueryWeekTrade,
} from '@/core/requests/weeklyReport'
import { useLogin } from '@/core/store/hooks'
import { colors, dimensions, fontWeights, images } from '@/res'
import { RerformancePage } from '@/screens/productReport/pages/PerformancePage'
import { DealsPage } from '../pages/DealsPage'
import { EndPage } from '../pages/EndPage'
import { FriendPage } from '../pages/FriendPage'
import { HomePage } from '../pages/HomePage'
import { ManagementPage } from '../pages/ManagementPage'
import { RankingPage } from '../pages/RankingPage'
import { REPORT_GROUND } from '../reportColors'
import { AutoSnapScrollView, type AutoSnapScrollViewHandle } from './AutoSnapScrollView'
import { PRODUCT_REPORT_HOME } from './productReportHomeRoute'

/** The weekly report, page by page. */
function ProductReportHomeScreen({ navigation }: ScreenProps) {
  const { userId } = useLogin()
  const { height } = useSafeAreaFrame()
  const [isOpened, setIsOpened] = useState(false)
  const pages = useRef<AutoSnapScrollViewHandle>(null)
  const dialog = useRef<DialogModalHandle>(null)

  const index = useQueryProdCapacityIndex(userId)
  const summary = useQueryWeeklySummary(userId)
  const operation = useQueryCustomerOperation(userId)
  const friends = useQueryListOfFriends(userId, isOpened)
  const trade = useQueryWeekTrade(userId)
  const [periodIndex, setPeriodIndex] = useState(0)
  const dataDimension = String(periodIndex + 1)
  const performance = useQueryPerformanceList({ staleTime: STALE_TIME, dataDimension, userId })
  const scale = useQueryManagementScaleInfo(userId)

  const page = { minHeight: height - dimensions.topBarsHeight }
  /** One touch loads everything that has failed, on whichever page. */
  const reload = () => {
    const queries = [index, summary, operation, friends, performance, trade, scale]
    for (const { isError, refetch } of queries) if (isError) void refetch()
  }
  const pageOf = ({ isError, isFetching }: { isError: boolean; isFetching: boolean }) => ({
    style: page,
    onReload: isError && !isFetching ? reload : undefined,
  })

  const open = () => {
    setIsOpened(true)
    pages.current?.scrollToPage(1)
  }
  const explain = (message: string) =>
    dialog.current?.show({
      dialogView: {
        message,
        messageTextStyle: styles.explanation,
        buttons: [{ text: '我知道了', textStyle: styles.understood }],
      },
    })
  return (
    <Scaffold
      safeAreaStyle={styles.ground}
      titleBar={{
        title: '产能周报',
        backIcon: images.icCloseBlue,
        backIconColor: colors.primaryBlue,
        iconSize: 13,
        style: styles.ground,
      }}
      modals={<DialogModal ref={dialog} />}
    >
      <QueryContainer result={index} onErrorPress={reload}>
        <AutoSnapScrollView ref={pages} scrollEnabled={isOpened}>
          <HomePage height={page.minHeight} data={index.data} onViewPress={open} />
          <DealsPage {...pageOf(summary)} data={summary.data} />
          <FriendPage {...pageOf(operation)} data={operation.data} onIpress={explain} />
          <RankingPage {...pageOf(friends)} data={friends.data} />
          <RerformancePage
            {...pageOf(trade)}
            {...{ periodIndex, performance }}
            onPeriodChange={setPeriodIndex}
            weekTradeData={trade.data}
            onChartReload={reload}
          />
          <ManagementPage {...pageOf(scale)} data={scale.data} navigation={navigation} />
          <EndPage
            style={page}
            onReCheckPress={() => pages.current?.scrollToPage(0)}
            onLeavePress={() => closeScreen(navigation)}
          />
        </AutoSnapScrollView>
      </QueryContainer>
    </Scaffold>
  )
}

const STALE_TIME = 500 * 60_000

const styles = StyleSheet.create({
  ground: { backgroundColor: REPORT_GROUND },
  explanation: { fontSize: 15, lineHeight: 23 },
  understood: { fontSize: 17, color: colors.primary, fontWeight: fontWeights.Medium },
})

export const STACK_CONFIG = { name: PRODUCT_REPORT_HOME, component: ProductReportHomeScreen }
