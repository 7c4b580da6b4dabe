import { LinearGradient } from 'expo-linear-gradient'
import { createContext, type ReactNode, useContext, useState } from 'react'
import { type ImageSourcePropType, type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Image } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import { colors, dimensions, images } from '@/res'
import { wide } from './reportStyles'

type ReportPageProps = {
  title: string
  banner: ImageSourcePropType
  /** The scroll offset at which the title bar has become opaque. */
  solidAt: number
  actions?: TitleBarButtonProps[]
  /** Pictures that lie behind the cards; see `Backdrop`. */
  backdrops: ReactNode
  footer: ReactNode
  modals?: ReactNode
  children: ReactNode
}

type Page = { offset: SharedValue<number>; height: SharedValue<number> }
const PageContext = createContext<Page | null>(null)

/** The page of a finished security plan: cards on a blue ground below a picture. */
export function ReportPage({ title, banner, solidAt, actions, backdrops, footer, modals, children }: ReportPageProps) {
  const offset = useSharedValue(0)
  const height = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y))
  const titleGround = useAnimatedStyle(() => ({ opacity: Math.min(Math.max(offset.get() / solidAt, 0), 1) }))
  return (
    <Scaffold
      titleBarFloating
      titleBar={{ title, titleColor: colors.white, backIconColor: colors.white, actions, style: styles.clear }}
      statusBar={{ barStyle: 'light-content' }}
      safeAreaStyle={styles.clear}
      grounds={<LinearGradient colors={GROUND} style={StyleSheet.absoluteFill} />}
      modals={modals}
    >
      <Animated.ScrollView
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        scrollEventThrottle={1}
        showsVerticalScrollIndicator={false}
        contentInsetAdjustmentBehavior="never"
        contentContainerStyle={styles.page}
      >
        <Image source={banner} style={styles.banner} />
        {backdrops}
        <Image source={images.icVqSecurityBgFour} style={styles.corner} />
        <PageContext.Provider value={{ offset, height }}>{children}</PageContext.Provider>
      </Animated.ScrollView>
      <Animated.View style={[styles.titleGround, titleGround]} />
      {footer}
    </Scaffold>
  )
}

type Top = { top: SharedValue<number>; onLayout: (event: LayoutChangeEvent) => void }

/** Measures the vertical position of a part of the page. */
export function useTop(): Top {
  const top = useSharedValue(Number.POSITIVE_INFINITY)
  return { top, onLayout: ({ nativeEvent }) => top.set(nativeEvent.layout.y) }
}

type BackdropProps = { source: ImageSourcePropType; height: number; place: Top; rise: number }

/** A picture behind the cards that begins `rise` points above a part of the page. */
export function Backdrop({ source, height, place: { top }, rise }: BackdropProps) {
  const follow = useAnimatedStyle(() => {
    const isPlaced = Number.isFinite(top.get())
    return { opacity: isPlaced ? 1 : 0, transform: [{ translateY: isPlaced ? top.get() - rise : 0 }] }
  })
  return (
    <Animated.View style={[styles.backdrop, follow]}>
      <Image source={source} style={{ width: dimensions.sw, height }} />
    </Animated.View>
  )
}

type WhenSeenProps = { margin: number; children: (isSeen: boolean) => ReactNode }

/**
 * Tells a part of the page once `margin` points of it have been scrolled into view. The part has to be a direct child
 * of the page.
 */
export function WhenSeen({ margin, children }: WhenSeenProps) {
  const page = useContext(PageContext)
  const { top, onLayout } = useTop()
  const [isSeen, setIsSeen] = useState(false)
  useAnimatedReaction(
    () => page !== null && page.offset.get() + page.height.get() >= top.get() + margin,
    (isNow, before) => {
      if (isNow && !before) scheduleOnRN(setIsSeen, true)
    },
  )
  return <View onLayout={onLayout}>{children(isSeen)}</View>
}

const GROUND = ['#3765EE', '#3D85E8', '#2037A8'] as const

const styles = StyleSheet.create({
  clear: { backgroundColor: colors.transparent },
  page: { paddingBottom: 63 },
  banner: { position: 'absolute', top: 0, width: dimensions.sw, height: wide(705) },
  backdrop: { position: 'absolute', top: 0 },
  // This picture lies behind the lower end of the last card.
  corner: { position: 'absolute', right: 0, bottom: 0, width: 214, height: 163 },
  titleGround: {
    position: 'absolute',
    top: 0,
    width: dimensions.sw,
    height: dimensions.topBarsHeight,
    backgroundColor: '#3D85E8',
  },
})
