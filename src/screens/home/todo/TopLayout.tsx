import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { TodayTodoCounts } from '@/core/requests/assistant'
import { LottieView } from '@/platform/LottieView'
import { dimensions } from '@/res'
import { lotties } from '@/res/lotties'
import { AssistantTodoView } from './AssistantTodoView'
import { NoThingTodo } from './NoThingTodo'

type TopLayoutProps = { todos: TodayTodoCounts | null; style?: StyleProp<ViewStyle> }

/** The head of the assistant's screen: itself, and what waits for the advisor. */
export function TopLayout({ todos, style }: TopLayoutProps) {
  const total = Object.values(todos ?? {}).reduce((sum, count) => sum + count, 0)
  return (
    <View style={[styles.head, style]}>
      <LottieView source={lotties.vqAssistantNoTruning} isLooping style={styles.assistant} />
      {todos && total > 0 ? <AssistantTodoView todos={todos} /> : <NoThingTodo />}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { paddingTop: dimensions.statusBarHeight + 6 },
  assistant: { width: 64, height: 45, marginBottom: 24, alignSelf: 'center' },
})
