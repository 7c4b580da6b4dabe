/*
 * Shows the advisor's points and three lists of tasks in one scrolling page under a title bar that
 * fades in. useLoad runs requestTasks, and its latest data is copied into the tasks state, from
 * which the head and the panel are both drawn; type then decides between the panel and a notice.
 * The claim buttons of the head and of the rows lead to the same web page. The scroll offset lives
 * in a shared value, written by the scroll handler and read by the title bar's style.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { Divider } from '@/components/Divider'
import { KQIndicator } from '@/components/KQIndicator'
import { QueryLabelView } from '@/components/lists/QueryLabelView'
import { Scaffold } from '@/components/Scaffold'
import { TitleBar } from '@/components/TitleBar'
import { toastError } from '@/core/http/toasts'
import type { ScreenProps } from '@/core/navigation'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import { requestTakeEffectTask, type TakeEffectTasks } from '@/core/requests/taskCenter'
import { useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { useVisit } from '@/platform/useVisit'
import { colors, dimensions, texts } from '@/res'
import { pushToWebScreen } from '@/web/webRoute'
import { HeadView } from './HeadView'
import { PRODUCT_REPORT_TASK_CENTER } from './productReportTaskCenterRoute'
import { EffectView, ExpireView, ProgressView } from './TaskSection'
import { hasToBeClaimedTask } from './taskRules'

/** The advisor's points, and the tasks that bring more. */
function ProductReportTaskCenterScreen({ navigation }: ScreenProps) {
  // Points are claimed on a web page, so they may have changed on the way back.
  const { type, data, error, load } = useLoad(requestTasks, '', { visit: useVisit() })
  useEffect(() => {
    // The advisor may be on that page, or anywhere else, by now.
    if (error && navigation.isFocused()) toastError(error)
  }, [error, navigation])
  // If loading fails later on, the points that are shown are still right.
  const [tasks, setTasks] = useState(data)
  // Setting state while rendering makes React render again at once with the new tasks; the
  // comparison ends the loop, and missing data leaves the old tasks in place.
  if (data && data !== tasks) setTasks(data)
  const fundSite = useRootSelector((state) => state.domains.zirivuDomain)
  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))

  const claim = () =>
    pushToWebScreen(navigation, {
      uri: `${fundSite}/wechat/#/login?fromPage=lcs%2Fcredit`,
      title: '领取积分',
    })
  // While there are no tasks yet, the lists default to empty, so the head can already be drawn
  // with "--" for the points.
  const { takeEffectTaskList = [], receiveList = [], invalidTaskList = [] } = tasks ?? {}
  const hasTasks = takeEffectTaskList.length + receiveList.length + invalidTaskList.length > 0
  // After a failed reload the kept tasks still feed the head, but the lists give way to the error
  // notice, because type is no longer 'content'.
  const showsTasks = type === 'content' && hasTasks
  // The Scaffold gets no title bar of its own: TitleBarView comes after the scroll view and floats
  // over it, so the head can reach up behind the bar.
  return (
    <Scaffold titleBar={null} safeAreaStyle={showsTasks ? styles.ground : styles.yellow}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentInsetAdjustmentBehavior="never"
        contentContainerStyle={styles.content}
      >
        <HeadView
          creditSum={tasks?.creditSum}
          isHasToBeClaimed={hasToBeClaimedTask(takeEffectTaskList, receiveList)}
          onGetBountyPress={claim}
        />
        {showsTasks && tasks && <TaskPanel tasks={tasks} onClaimPress={claim} />}
        {!showsTasks && (
          <View style={styles.notice}>
            {type === 'loading' && <KQIndicator />}
            {type === 'content' && <QueryLabelView icon="no-data" text={texts.defaultNoData} />}
            {type === 'error' && (
              <QueryLabelView icon="no-network" text={texts.networkErrorToReload} onPress={() => void load()} />
            )}
          </View>
        )}
      </Animated.ScrollView>
      <TitleBarView scrollY={scrollY} />
    </Scaffold>
  )
}

/**
 * A failed request throws before the invalidation, so the home tab's count is marked as stale only
 * after an answer.
 */
async function requestTasks() {
  const tasks = await requestTakeEffectTask()
  // The home tab shows the points, too.
  void queryClient.invalidateQueries({ queryKey: [QueryKeys.TaskCenterGetTaskCount] })
  // The answer is held back until this resolves, so the page doesn't show the new tasks before
  // then.
  await appAtRest()
  return tasks
}

/**
 * Each divider needs a section on both sides: with only expired and coming tasks, the first is
 * skipped and the second drawn.
 */
function TaskPanel({ tasks, onClaimPress }: { tasks: TakeEffectTasks; onClaimPress: () => void }) {
  const { takeEffectTaskList, receiveList, invalidTaskList } = tasks
  const hasRunning = takeEffectTaskList.length > 0
  const hasExpired = receiveList.length > 0
  const hasComing = invalidTaskList.length > 0
  return (
    <View style={styles.panel}>
      {hasRunning && <ProgressView tasks={takeEffectTaskList} onClaimPress={onClaimPress} />}
      {hasRunning && hasExpired && <Divider size="middle" />}
      {hasExpired && <ExpireView tasks={receiveList} onClaimPress={onClaimPress} />}
      {(hasRunning || hasExpired) && hasComing && <Divider size="middle" />}
      {hasComing && <EffectView tasks={invalidTaskList} />}
    </View>
  )
}

/** The bar turns white as the page scrolls. */
function TitleBarView({ scrollY }: { scrollY: SharedValue<number> }) {
  // Both colours are white and differ only in alpha, so the bar fades in without a grey tint;
  // halfway through titleBarHeight it is about half opaque.
  const groundStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollY.get(), [0, dimensions.titleBarHeight], ['#FFFFFF00', '#FFFFFFFF']),
  }))
  return (
    <Animated.View style={[styles.titleBar, groundStyle]}>
      <TitleBar title="任务中心" style={styles.clear} />
    </Animated.View>
  )
}

/**
 * The panel's negative margin pulls it up over the lower part of the head, whose height is fixed,
 * and the hidden overflow cuts its content to the rounded corners.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  yellow: { backgroundColor: '#FEE8AD' },
  content: { paddingBottom: 30 },
  panel: {
    marginTop: -175,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  notice: { marginTop: -dimensions.cw / 3, alignItems: 'center' },
  titleBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  clear: { backgroundColor: colors.transparent },
})

export const STACK_CONFIG = { name: PRODUCT_REPORT_TASK_CENTER, component: ProductReportTaskCenterScreen }
