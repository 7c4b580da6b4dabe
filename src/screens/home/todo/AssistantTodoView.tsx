import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { AnimArrowImage } from '@/components/AnimArrowImage'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQSwiper } from '@/components/tabs/KQSwiper'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { Navigation } from '@/core/navigation'
import type { TodayTodoCounts } from '@/core/requests/assistant'
import { useNow } from '@/platform/useNow'
import { colors, fontWeights, images } from '@/res'
import { assitants } from '../assistant/assitants'
import { handleTodayTodoItemPress } from './handleTodayTodoItemPress'
import { SystemTextView } from './SystemTextView'
import { getTodayTodoWelcomeStr, handleTodosData, type TodayTodoItem } from './todayTodo'
import { todoPages } from './todoPages'

const FOLDING = { duration: 200, easing: Easing.inOut(Easing.cubic) }

type AssistantTodoViewProps = { todos: TodayTodoCounts; style?: StyleProp<ViewStyle> }

/** Today's todos above the chat. They fold away when the advisor uses the chat. */
export function AssistantTodoView({ todos, style }: AssistantTodoViewProps) {
  const items = handleTodosData(todos)
  const [isWelcomeShown, setIsWelcomeShown] = useState(true)
  const [isOpen, setIsOpen] = useState(true)
  const hour = useNow().getHours()
  const { pages, height } = todoPages(items)

  const openness = useSharedValue(0)
  useEffect(() => {
    openness.set(withTiming(isOpen ? 1 : 0, FOLDING))
  }, [isOpen, openness])
  const bodyStyle = useAnimatedStyle(() => ({ height: openness.get() * height }))

  useAppEvent(AppEvents.OnAssisantTodosShow, ({ show }) => {
    setIsWelcomeShown(false)
    setIsOpen(show)
  })

  const toggle = () => {
    setIsWelcomeShown(false)
    if (!isOpen) Keyboard.dismiss()
    setIsOpen(!isOpen)
  }
  return (
    <View style={style}>
      {isWelcomeShown && <SystemTextView data={{ text: `${getTodayTodoWelcomeStr(hour)}，已为您生成本日待办事宜` }} />}
      <View style={styles.card}>
        <KQTouchableOpacity aria-label="本日待办" aria-expanded={isOpen} onPress={toggle}>
          <LinearGradient colors={['#F1E2AD', '#FFF8DF']} start={LEFT} end={RIGHT} style={styles.head}>
            <Text style={styles.title}>本日待办</Text>
            <Text style={styles.count}>共计{items.length}条</Text>
            <AnimArrowImage progress={openness} source={images.icArrowDown} style={styles.arrow} />
          </LinearGradient>
        </KQTouchableOpacity>
        <Animated.View style={[styles.body, bodyStyle]}>
          <KQSwiper width={assitants.bgFullWidth} showIndicator={pages.length > 1}>
            {pages.map((page, index) => (
              <View key={index}>
                {page.map((item) => (
                  <TodoRow key={item.title} item={item} />
                ))}
              </View>
            ))}
          </KQSwiper>
        </Animated.View>
      </View>
    </View>
  )
}

function TodoRow({ item }: { item: TodayTodoItem }) {
  const { icon, title, desc } = item
  const navigation = useNavigation<Navigation>()
  return (
    <KQTouchableOpacity
      aria-label={`${title}，${desc}`}
      activeOpacity={0.6}
      style={styles.row}
      onPress={() => handleTodayTodoItemPress(navigation, item)}
    >
      <Image source={images[icon]} resizeMode="contain" style={styles.icon} />
      <Text numberOfLines={1} style={styles.rowTitle}>
        {title}
      </Text>
      <Text style={styles.desc}>{desc}</Text>
      <Image source={images.icArrowRight} tintColor="#999999" style={styles.rowArrow} />
    </KQTouchableOpacity>
  )
}

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

const styles = StyleSheet.create({
  card: {
    width: assitants.bgFullWidth,
    marginTop: 10,
    marginLeft: assitants.h,
    borderRadius: assitants.bgRadius,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: assitants.h },
  title: { fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  count: { flex: 1, marginLeft: 8, fontSize: 13, color: colors.content },
  arrow: { width: 16, height: 16 },
  body: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', height: 42, paddingHorizontal: assitants.h },
  icon: { width: 15, height: 16, marginRight: 8 },
  rowTitle: { flex: 1, fontSize: 13, color: '#808080' },
  desc: { fontSize: 13, color: '#999999' },
  rowArrow: { width: 12, height: 12, marginLeft: 4 },
})
