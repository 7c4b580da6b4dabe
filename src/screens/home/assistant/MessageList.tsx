import { type Ref, useEffect, useEffectEvent, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { AppEvents, EventBus } from '@/core/appEvents'
import { useRootSelector } from '@/core/store/hooks'
import type { AssistantMessage } from '@/core/store/slices/assistantMessages'
import { scrollByHand } from '@/platform/scrollByHand'
import { AnimWrapper } from './AnimWrapper'
import { assitants } from './assitants'
import { MessageView } from './messages/MessageView'

/** The chat, with its newest message at the foot. */
export function MessageList({ ref }: { ref: Ref<FlatList<AssistantMessage>> }) {
  const messages = useRootSelector((state) => state.assistantMessages)
  return (
    <FlatList
      ref={ref}
      inverted
      bounces={false}
      data={messages}
      keyExtractor={({ type, time }) => `${type}_${time}`}
      renderItem={({ item }) => (
        <AnimWrapper disable={item.type === 'UserText'}>
          <MessageView message={item} />
        </AnimWrapper>
      )}
      ItemSeparatorComponent={Gap}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
      {...scrollByHand(foldTodos)}
    />
  )
}

export const foldTodos = () => EventBus.emit(AppEvents.OnAssisantTodosShow, { show: false })

/**
 * Brings the newest message into view whenever there is a new one, a long one from its first line; older ones from the
 * history leave the list be.
 */
export function useFollowNewest(list: { current: FlatList<AssistantMessage> | null }) {
  // Selects the time of the first message alone, so older messages added at the other end don't
  // set off the effect.
  const newest = useRootSelector((state) => state.assistantMessages[0]?.time)
  // The list is flipped, so viewPosition 1, its far end, is the top on screen: a message taller
  // than the list is shown from its beginning.
  const scroll = useEffectEvent(() => list.current?.scrollToIndex({ index: 0, viewPosition: 1, animated: true }))
  // Holds the time last followed, so the same message isn't scrolled to twice.
  const followed = useRef<number>(undefined)
  useEffect(() => {
    if (newest === undefined || newest === followed.current) return
    followed.current = newest
    // If another message arrives within the delay, the cleanup cancels this scroll and the newer
    // message gets its own. Leaving the screen cancels it too.
    const timer = setTimeout(() => scroll(), assitants.scrollToEndDelay)
    return () => clearTimeout(timer)
  }, [newest])
}

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  list: { flex: 1, marginTop: 8 },
  content: { paddingVertical: 10 },
  gap: { height: 20 },
})
