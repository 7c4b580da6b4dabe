import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { KQIndicator } from '@/components/KQIndicator'
import { LottieView } from '@/platform/LottieView'
import { useVisit } from '@/platform/useVisit'
import { dimensions } from '@/res'
import { lotties } from '@/res/lotties'
import { AssistantTodoView } from './AssistantTodoView'
import { NoThingTodo } from './NoThingTodo'
import { useTodayTodo } from './useTodayTodo'

/** The top of the assistant's screen, with today's todos. */
export function TopLayout({ style }: { style?: StyleProp<ViewStyle> }) {
  const { todos, count, isLoading } = useTodayTodo(useVisit())
  return (
    <View style={[styles.head, style]}>
      <LottieView source={lotties.vqAssistantNoTruning} isLooping style={styles.assistant} />
      {isLoading && <KQIndicator />}
      {!isLoading &&
        (todos && count > 0 ? <AssistantTodoView todos={todos} /> : <NoThingTodo isSure={todos !== null} />)}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { paddingTop: dimensions.statusBarHeight + 6 },
  assistant: { width: 64, height: 45, marginBottom: 24, alignSelf: 'center' },
})
