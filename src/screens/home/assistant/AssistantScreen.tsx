/*
 * Assembles the assistant's chat screen and owns the lifetime of a visit. Mounting opens the
 * history database and then greets; unmounting ends the conversation, closes the database and
 * empties the chat. The messages live in the store, so the search bar only has to hand its text to
 * askForSearch, and the list redraws by itself. The heights of the input area and the keyboard are
 * held here to place the bar and the menu.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type FlatList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import { closeDB, initDB } from '@/core/assistantHistory'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { type AssistantMessage, clearAssistantMessage } from '@/core/store/slices/assistantMessages'
import { store } from '@/core/store/store'
import { useRoomForKeyboard } from '@/platform/keyboardRoom'
import { trackAssistantOperation } from '@/platform/trackers'
import { colors, dimensions, images, stylez } from '@/res'
import { TopLayout } from '../todo/TopLayout'
import { askForSearch } from './askAssistant'
import { assistantBusinessHandle } from './assistantBusinessHandle'
import { ASSISTANT } from './assistantRoute'
import { endConversation } from './assistantWelcome'
import { BottomMenu } from './input/BottomMenu'
import { QuickButtons } from './input/QuickButtons'
import { SearchBar } from './input/SearchBar'
import { useMenuAndKeyboard } from './input/useMenuAndKeyboard'
import { foldTodos, MessageList, useFollowNewest } from './MessageList'
import { useHistory } from './useHistory'

/** Miravo, the assistant: today's todos, a chat, and a menu of tools. */
function AssistantScreen({ navigation }: ScreenProps) {
  useConversation(navigation)
  useRoomForKeyboard()
  const list = useRef<FlatList<AssistantMessage>>(null)
  // Shares the list's ref with showHistory: this hook scrolls to the newest message, showHistory
  // to the oldest.
  useFollowNewest(list)
  const history = useHistory()
  const { menu, field, keyboardHeight } = useMenuAndKeyboard()
  // Zero until the first layout. The measured view has the bottom inset as padding, so the height
  // passed to the menu includes it.
  const [inputHeight, setInputHeight] = useState(0)
  const { bottom } = useSafeAreaInsets()

  const showHistory = () => {
    foldTodos()
    setTimeout(() => {
      // The list is inverted, so its end is the oldest message, at the top of the chat. An empty
      // chat has nothing to scroll to.
      if (store.getState().assistantMessages.length > 0) list.current?.scrollToEnd({ animated: true })
      void history.load()
    }, 300)
  }
  // The promise can be left alone because askForSearch catches a failed request itself.
  const search = (keyword: string) => {
    trackAssistantOperation({ module: '搜索栏' })
    void askForSearch(keyword)
  }
  return (
    <Scaffold
      titleBarFloating
      titleBar={{ backIcon: images.icClose, style: stylez.bgTransparent }}
      safeAreaStyle={styles.screen}
    >
      <Image source={images.bgAssistant} style={styles.ground} />
      <TopLayout />
      {history.link !== 'gone' && (
        <KQTouchableOpacity activeOpacity={0.6} style={styles.history} onPress={showHistory}>
          <Text style={styles.historyText}>
            {history.link === 'loading' ? '加载历史消息中...' : '-点击查看历史消息-'}
          </Text>
        </KQTouchableOpacity>
      )}
      <MessageList ref={list} />
      <QuickButtons />
      <View
        style={[styles.input, { paddingBottom: bottom }]}
        onLayout={({ nativeEvent }) => setInputHeight(nativeEvent.layout.height)}
      >
        <SearchBar {...field} onSendPress={search} />
      </View>
      <View style={{ height: keyboardHeight }} />
      <BottomMenu {...menu} bottom={inputHeight} />
    </Scaffold>
  )
}

/** Greets the advisor, and keeps the conversation in the history for the next visits. */
function useConversation(navigation: Navigation) {
  // An effect event reads the current `navigation` without making it a dependency. As a
  // dependency, a new `navigation` would run the cleanup and empty the chat in the middle of a
  // visit.
  const greet = useEffectEvent(() => assistantBusinessHandle(navigation, 'Welcome'))
  useEffect(() => {
    // The database opens asynchronously. Should the user leave before it is ready, this flag keeps
    // the greeting out of a chat that the cleanup has already emptied.
    let isHere = true
    void initDB().then(() => {
      if (isHere) greet()
    })
    // Emptying the store also ends the replies still under way: askAssistant looks for its
    // question there and drops the answer once the question is gone.
    return () => {
      isHere = false
      endConversation()
      void closeDB()
      store.dispatch(clearAssistantMessage())
    }
  }, [])
}

export const STACK_CONFIG = { name: ASSISTANT, component: AssistantScreen }

/**
 * The ground keeps the proportions 375 to 487, so on a screen 750 wide it is 974 high.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: (dimensions.sw * 487) / 375 },
  history: { alignSelf: 'center', paddingTop: 12, paddingBottom: 4, paddingHorizontal: 16 },
  historyText: { fontSize: 12, color: colors.subtitle },
  input: { backgroundColor: colors.white },
})
