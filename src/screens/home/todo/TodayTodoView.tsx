import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AnimArrow } from '@/components/AnimArrow'
import { Image, Text } from '@/components/basics'
import { CollapseView } from '@/components/CollapseView'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { TodayTodoCounts } from '@/core/requests/assistant'
import { useUser } from '@/core/store/hooks'
import { LottieView } from '@/platform/LottieView'
import { trackAssistantEntry } from '@/platform/trackers'
import { useNow } from '@/platform/useNow'
import { colors, dimensions, fontWeights, images } from '@/res'
import { lotties } from '@/res/lotties'
import { pushToAssistantScreen } from '../assistant/assistantRoute'
import { TodayTodoItemView } from './TodayTodoItemView'
import { getTodayTodoHello, getTodayTodoWelcomeStr, handleTodosData } from './todayTodo'

const OPEN_ROWS = 3

type TodayTodoViewProps = {
  todos: TodayTodoCounts | null
  /** The number of kinds of todo. */
  count: number
  style?: StyleProp<ViewStyle>
}

/** The assistant's greeting on the home tab, and today's todos. */
export function TodayTodoView({ todos, count, style }: TodayTodoViewProps) {
  const navigation = useNavigation<Navigation>()
  const realName = useUser()?.realName
  const hour = useNow().getHours()
  const openAssistant = () => {
    pushToAssistantScreen(navigation)
    trackAssistantEntry()
  }
  return (
    <View style={[styles.card, style]}>
      <Image source={images.icHomeTodoBg} resizeMode="stretch" style={styles.ground} />
      <KQTouchableOpacity aria-label="Miravo助手" activeOpacity={0.6} style={styles.head} onPress={openAssistant}>
        <LottieView source={lotties.vqAssistantNoTruning} isLooping style={styles.assistant} />
        <View style={styles.greeting}>
          <Text style={styles.welcome}>{getTodayTodoWelcomeStr(hour)}，</Text>
          {count > 0 ? (
            <Text style={styles.hello}>
              本日您有<Text style={styles.count}> {count} </Text>条待办！
            </Text>
          ) : (
            <Text numberOfLines={1} style={styles.hello}>
              {getTodayTodoHello(realName, hour)}
            </Text>
          )}
        </View>
      </KQTouchableOpacity>
      {count > 0 && <TodoRows todos={todos} />}
    </View>
  )
}

function TodoRows({ todos }: { todos: TodayTodoCounts | null }) {
  const [isFolded, setIsFolded] = useState(true)
  const items = handleTodosData(todos)
  const newMaterial = todos?.countNewestToDoToday ?? 0
  const rows = items.map((item) => <TodayTodoItemView key={item.title} item={item} />)
  return (
    <>
      {rows.slice(0, OPEN_ROWS)}
      {rows.length > OPEN_ROWS && (
        <>
          <CollapseView collapse={isFolded}>{rows.slice(OPEN_ROWS)}</CollapseView>
          <AnimArrow
            open={!isFolded}
            source={images.icArrowDownGray}
            imageStyle={styles.arrow}
            hitSlop={AROUND_ARROW}
            accessibilityLabel="其他待办"
            style={styles.toggle}
            onPress={() => setIsFolded(!isFolded)}
          />
        </>
      )}
      {newMaterial > 0 && (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{newMaterial}</Text>
        </View>
      )}
    </>
  )
}

const AROUND_ARROW = { top: 20, right: 20, bottom: 20, left: 20 }

const styles = StyleSheet.create({
  card: {
    width: dimensions.cw,
    marginHorizontal: dimensions.h,
    borderRadius: 8,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.cw, height: dimensions.cw * 0.32011331444759206 },
  head: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  assistant: { width: 34, height: 33 },
  greeting: { flex: 1, marginLeft: 10 },
  welcome: { fontSize: 12, color: colors.subtitle },
  hello: { marginTop: 2, fontSize: 15, color: colors.content },
  count: { fontWeight: fontWeights.Bold, color: colors.title },
  toggle: { height: 28 },
  arrow: { width: 12, height: 5 },
  badge: {
    position: 'absolute',
    top: 24.5,
    right: 16,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: '#EB4D3D',
    pointerEvents: 'none',
  },
  badgeText: { fontSize: 12, lineHeight: 20, fontWeight: fontWeights.Bold, color: colors.white },
})
