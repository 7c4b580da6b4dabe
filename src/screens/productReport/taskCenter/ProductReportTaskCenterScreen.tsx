import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import { TitleBar } from '@/components/TitleBar'
import { KQIndicator } from '@/components/tabs/KQIndicator'
import type { ScreenProps } from '@/core/navigation'
import type { TakeEffectTasks } from '@/core/requests/taskCenter'
import { useRootSelector } from '@/core/store/hooks'
import { colors, dimensions, texts } from '@/res'
import { pushToWebScreen } from '@/web/webRoute'
import { HeadView } from './HeadView'
import { PRODUCT_REPORT_TASK_CENTER } from './productReportTaskCenterRoute'
import { EffectView, ExpireView, ProgressView } from './TaskSection'
import { hasToBeClaimedTask } from './taskRules'
import { useTasks } from './useTasks'

/** The advisor's points, and the tasks that bring more. */
function ProductReportTaskCenterScreen({ navigation }: ScreenProps) {
  const { type, tasks, retry } = useTasks()
  const fundSite = useRootSelector((state) => state.domains.zirivuDomain)
  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))

  const claim = () =>
    pushToWebScreen(navigation, {
      uri: `${fundSite}/wechat/#/login?fromPage=lcs%2Fcredit`,
      title: '领取积分',
    })
  const { takeEffectTaskList = [], receiveList = [], invalidTaskList = [] } = tasks ?? {}
  const hasTasks = takeEffectTaskList.length + receiveList.length + invalidTaskList.length > 0
  const showsTasks = type === 'content' && hasTasks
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
            {type === 'content' && (
              <>
                <DefaultIcon type="no-data" />
                <Text style={styles.noticeText}>{texts.defaultNoData}</Text>
              </>
            )}
            {type === 'error' && (
              <KQTouchableOpacity style={styles.failure} onPress={retry}>
                <DefaultIcon type="no-network" />
                <Text style={styles.noticeText}>{texts.networkErrorToReload}</Text>
              </KQTouchableOpacity>
            )}
          </View>
        )}
      </Animated.ScrollView>
      <TitleBarView scrollY={scrollY} />
    </Scaffold>
  )
}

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

/** Turns white as the content comes up under it. */
function TitleBarView({ scrollY }: { scrollY: SharedValue<number> }) {
  const groundStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollY.get(), [0, dimensions.titleBarHeight], ['#FFFFFF00', '#FFFFFFFF']),
  }))
  return (
    <Animated.View style={[styles.titleBar, groundStyle]}>
      <TitleBar title="任务中心" style={styles.clear} />
    </Animated.View>
  )
}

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
  failure: { alignItems: 'center' },
  noticeText: { marginTop: 24, fontSize: 16, color: colors.empty },
  titleBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  clear: { backgroundColor: colors.transparent },
})

export const STACK_CONFIG = { name: PRODUCT_REPORT_TASK_CENTER, component: ProductReportTaskCenterScreen }
