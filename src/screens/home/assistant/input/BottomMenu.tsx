import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { clampOffset, staysOpen } from '@/components/tabs/pullUpPanel'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import type { Navigation } from '@/core/navigation'
import { trackAssistantBottom } from '@/platform/trackers'
import { colors, dimensions, fontWeights, images } from '@/res'
import { type AssistantAction, assistantBusinessHandle } from '../assistantBusinessHandle'
import { assitants } from '../assitants'

type BottomMenuProps = {
  isOpen: boolean
  /** The distance between the menu and the lower edge of the screen. */
  bottom: number
  /** Asks the owner to close the menu. */
  onClose: () => void
  /** Called when the menu has slid out. */
  onCloseEnd: () => void
}

/** The assistant's menu, a sheet above the search field. */
export function BottomMenu({ isOpen, bottom, onClose, onCloseEnd }: BottomMenuProps) {
  const [hasContent, setHasContent] = useState(isOpen)
  if (isOpen && !hasContent) setHasContent(true)
  const offset = useSharedValue(HEIGHT)

  const end = useEffectEvent(() => {
    if (isOpen) return
    setHasContent(false)
    onCloseEnd()
  })
  useEffect(() => {
    const finish = () => end()
    offset.set(
      withTiming(isOpen ? 0 : HEIGHT, MOVE, (isFinished) => {
        if (isFinished) scheduleOnRN(finish)
      }),
    )
  }, [isOpen, offset])
  useScreenBackKey(() => {
    onClose()
    return true
  }, isOpen)

  const drag = Gesture.Pan()
    .onUpdate(({ translationY }) => {
      offset.set(clampOffset(translationY, HEIGHT))
    })
    .onEnd(({ velocityY }) => {
      if (staysOpen(offset.get(), velocityY, HEIGHT)) offset.set(withTiming(0, MOVE))
      else scheduleOnRN(onClose)
    })
  const shade = useAnimatedStyle(() => ({ opacity: 0.5 * (1 - offset.get() / HEIGHT) }))
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  if (!hasContent) return null
  return (
    <View style={[styles.area, { bottom, pointerEvents: isOpen ? 'auto' : 'none' }]}>
      <Animated.View style={[styles.shade, shade]} />
      <Pressable accessibilityLabel="关闭菜单" style={styles.beside} onPress={onClose} />
      <Animated.View style={[styles.sheet, place]}>
        <GestureDetector gesture={drag}>
          <View style={styles.handle}>
            <View style={styles.grip} />
          </View>
        </GestureDetector>
        <ScrollView contentContainerStyle={styles.content}>
          <Entries onClose={onClose} />
        </ScrollView>
      </Animated.View>
    </View>
  )
}

type Entry = { label: string; icon: ImageSourcePropType; action: AssistantAction }

const groups: { title: string; entries: Entry[] }[] = [
  {
    title: '常用功能',
    entries: [
      { label: '交易动态', icon: images.icMenuTradingDynamic, action: 'TradeDynamic' },
      { label: '私募帮手', icon: images.icMenuPrivateHelper, action: 'PrivateFundHelp' },
      { label: '生日提醒', icon: images.icMenuBirthdayRemind, action: 'BirthdayRemind' },
      { label: '经营小结', icon: images.icMenuOperateSummary, action: 'BusinessSummary' },
      { label: '私募存续', icon: images.icMenuPrivateFund, action: 'PrivateFundSubsist' },
    ],
  },
  {
    title: '获客素材',
    entries: [
      { label: 'Tavric早报', icon: images.icMenuMorningNews, action: 'MorningPaper' },
      { label: '推广链接', icon: images.icMenuPromoteLinks, action: 'SpreadLink' },
      { label: '个人名片', icon: images.icMenuBusinessCard, action: 'BusinessCard' },
      { label: '产品库', icon: images.icMenuProductsRepo, action: 'ProductLibrary' },
    ],
  },
]

function Entries({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation<Navigation>()
  const press = (label: string, action: AssistantAction, withDialogue: boolean) => {
    onClose()
    trackAssistantBottom({ click_title: label })
    assistantBusinessHandle(navigation, action, withDialogue)
  }
  return (
    <>
      {groups.map(({ title, entries }) => (
        <View key={title}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.entries}>
            {entries.map(({ label, icon, action }) => (
              <KQTouchableOpacity
                key={label}
                activeOpacity={0.6}
                style={styles.entry}
                onPress={() => press(label, action, true)}
              >
                <Image source={icon} resizeMode="contain" style={styles.icon} />
                <Text style={styles.label}>{label}</Text>
              </KQTouchableOpacity>
            ))}
          </View>
        </View>
      ))}
      <KQTouchableOpacity activeOpacity={0.6} style={styles.help} onPress={() => press('帮助中心', 'Help', false)}>
        <Text style={styles.helpTitle}>帮助中心</Text>
        <Text style={styles.helpText}>热门问题都在这里，解决你的展业疑惑</Text>
      </KQTouchableOpacity>
    </>
  )
}

const HEIGHT = Math.min(560, dimensions.sh * 0.8)
const MOVE = { duration: 250, easing: Easing.out(Easing.cubic) }
const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  shade: { ...fill, backgroundColor: colors.black },
  beside: fill,
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.background,
    overflow: 'hidden',
  },
  handle: { height: 28, justifyContent: 'center', alignItems: 'center' },
  grip: { width: 36, height: 4, borderRadius: 2, backgroundColor: colors.grey300 },
  content: { paddingHorizontal: assitants.h, paddingBottom: 24 },
  title: { marginTop: 8, marginBottom: 12, fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  entries: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12, marginBottom: 12 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    width: (assitants.bgFullWidth - 19) / 2,
    height: 58,
    paddingHorizontal: 16,
    borderRadius: assitants.bgRadius,
    backgroundColor: colors.white,
  },
  icon: { width: 24, height: 24 },
  label: { marginLeft: 12, fontSize: 15, color: colors.title },
  help: { marginTop: 8, padding: 16, borderRadius: assitants.bgRadius, backgroundColor: colors.white },
  helpTitle: { fontSize: 15, fontWeight: fontWeights.Bold, color: colors.title },
  helpText: { marginTop: 6, fontSize: 13, color: colors.subtitle },
})
