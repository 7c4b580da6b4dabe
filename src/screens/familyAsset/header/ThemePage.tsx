/*
 * Builds the frame of a page about one part of the account: a background picture, an icon, a head
 * and a panel with the caller's content. One shared scroll position, created here and written by
 * the scroll view, drives the picture, the icon, the head and the title bar. The look follows from
 * the theme's category code, while the title bar and the subtitle take their texts from the theme
 * itself.
 */
import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { Image, Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import type { FamilyAssetTheme } from '@/core/requests/familyAssetThemes'
import { colors, dimensions, images } from '@/res'
import { lookOf } from '../accounts'
import { AnimatedBgView } from './AnimatedBgView'
import { CollapsingScrollView } from './CollapsingScrollView'
import { PagePanel } from './PagePanel'
import { ReanimatedTitleBar } from './ReanimatedTitleBar'
import { share } from './scrollShares'

type ThemePageProps = { theme: FamilyAssetTheme; modals?: ReactNode; children: ReactNode }

/** A page about one part of the family account, which its head names and pictures. */
export function ThemePage({ theme, modals, children }: ThemePageProps) {
  const { title, icon } = lookOf(theme.categoryCode)
  const scrollY = useSharedValue(0)
  // Later siblings are drawn on top, so the picture and the icon must come before the scroll view
  // to stay behind its content.
  return (
    <Scaffold
      titleBarFloating
      titleBarElement={<ReanimatedTitleBar title={theme.title} scrollY={scrollY} />}
      safeAreaStyle={styles.ground}
      statusBar={{ barStyle: 'light-content' }}
      modals={modals}
    >
      <AnimatedBgView source={images.icAccountThemeBg} height={PICTURE_HEIGHT} scrollY={scrollY} growth={3} />
      <ThemeIcon icon={icon} scrollY={scrollY} />
      <CollapsingScrollView scrollY={scrollY}>
        <AnimatedView title={title} subtitle={theme.subtitle} scrollY={scrollY} />
        <PagePanel>{children}</PagePanel>
      </CollapsingScrollView>
    </Scaffold>
  )
}

type ThemeIconProps = { icon: ReturnType<typeof lookOf>['icon']; scrollY: SharedValue<number> }

/** Scrolls with the page, but behind it and also behind the title bar, where the page is cut off. */
function ThemeIcon({ icon: { source, width, height, top }, scrollY }: ThemeIconProps) {
  // The icon lies outside the scroll view and is moved by hand. When the page is pulled down the
  // position is negative: the icon moves down with it, and the clamped share keeps it fully
  // opaque.
  const movement = useAnimatedStyle(() => ({
    opacity: 1 - share(scrollY.get(), 2.5 * dimensions.titleBarHeight),
    transform: [{ translateY: -scrollY.get() }],
  }))
  // Only the top is scaled from a width of 375, in step with the picture's height; the icon keeps
  // its own size.
  const place = { top: (dimensions.sw * top) / 375, width, height }
  return <Animated.Image source={source} fadeDuration={0} style={[styles.icon, place, movement]} />
}

type AnimatedViewProps = { title: ImageSourcePropType; subtitle: string; scrollY: SharedValue<number> }

function AnimatedView({ title, subtitle, scrollY }: AnimatedViewProps) {
  // The head fades faster than the icon. After 0.9 title bar heights it is at 0.5, while the icon
  // is still at 0.64.
  const fade = useAnimatedStyle(() => ({ opacity: 1 - share(scrollY.get(), 1.8 * dimensions.titleBarHeight) }))
  return (
    <Animated.View style={[styles.head, fade]}>
      <Image source={title} style={styles.title} />
      <Text numberOfLines={2} style={styles.subtitle}>
        {subtitle}
      </Text>
    </Animated.View>
  )
}

const PICTURE_HEIGHT = (dimensions.sw * 230) / 375
/**
 * At a width of 375 the picture is 230 high. The page starts below the bars, whose height is taken
 * off the head, so the panel begins at 210 and covers the last 20.
 */
const OVERLAP = 20

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.grey100 },
  // The panel below overlaps the picture, so that its round corners are seen.
  head: {
    height: PICTURE_HEIGHT - OVERLAP - dimensions.topBarsHeight,
    paddingBottom: 24,
    paddingHorizontal: 20,
    justifyContent: 'center',
  },
  icon: { position: 'absolute', right: 8 },
  title: { width: 120, height: 34 },
  subtitle: { width: '60%', marginTop: 8, fontSize: 14, lineHeight: 20, color: colors.white },
})
