import { useFocusEffect } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { type ReactElement, type ReactNode, useCallback } from 'react'
import {
  type ScrollViewProps,
  StatusBar,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context'
import { colors, dimensions, gradients, insets } from '@/res'
import { isIOS } from '@/res/device'
import { BigTitle, type BigTitleProps } from './BigTitle'
import { ScrollView } from './basics'
import { TitleBar, type TitleBarProps } from './TitleBar'
import { CustomBottomTabBarPlaceHolder } from './tabs/CustomBottomTabBarPlaceHolder'

type StatusBarSettings = { translucent?: boolean; barStyle?: StatusBarStyle; backgroundColor?: string }

export type ScaffoldProps = {
  children?: ReactNode
  /** The style of the screen's body, whether it scrolls or not. */
  style?: StyleProp<ViewStyle>
  safeAreaStyle?: StyleProp<ViewStyle>
  safeArea?: Omit<SafeAreaViewProps, 'style' | 'children'>
  statusBar?: StatusBarSettings
  disableStatusBarConfig?: boolean
  /** Null removes the title bar. */
  titleBar?: TitleBarProps | null
  titleBarElement?: ReactElement
  useBigTitle?: boolean
  bigTitle?: BigTitleProps
  /** The title bar lies over the body, which begins at the top of the screen. */
  titleBarFloating?: boolean
  useScrollViewAsBody?: boolean
  scrollView?: ScrollViewProps
  useGradientBackfround?: boolean
  bottomTabBarPlaceHolder?: boolean
  /** Backgrounds behind the body. They are visible where `safeAreaStyle` is transparent. */
  grounds?: ReactNode
  /** Dialogs and sheets, drawn above everything. */
  modals?: ReactNode
}

/** The frame of every screen, with its status bar, title bar, body, backgrounds and dialogs. */
export function Scaffold({
  children,
  style,
  safeAreaStyle,
  safeArea,
  statusBar,
  disableStatusBarConfig = false,
  titleBarFloating = false,
  useScrollViewAsBody = false,
  scrollView,
  useGradientBackfround = false,
  bottomTabBarPlaceHolder = false,
  grounds,
  modals,
  ...title
}: ScaffoldProps) {
  useStatusBar(statusBar, disableStatusBarConfig)
  const titleElement = titleOf(title)
  return (
    <View style={styles.fill}>
      {grounds}
      <SafeAreaView edges={SIDES} {...safeArea} style={[styles.frame, safeAreaStyle]}>
        {useGradientBackfround && (
          <LinearGradient
            colors={gradients.brand}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.gradient}
          />
        )}
        {!titleBarFloating && titleElement}
        {useScrollViewAsBody ? (
          <ScrollView style={[styles.fill, style]} scrollIndicatorInsets={insets.right1} {...scrollView}>
            {children}
          </ScrollView>
        ) : (
          <View style={[styles.fill, style]}>{children}</View>
        )}
        {bottomTabBarPlaceHolder && <CustomBottomTabBarPlaceHolder />}
      </SafeAreaView>
      {titleBarFloating && <View style={styles.floatingTitle}>{titleElement}</View>}
      {modals}
    </View>
  )
}

type TitleProps = Pick<ScaffoldProps, 'titleBar' | 'titleBarElement' | 'useBigTitle' | 'bigTitle'>

function titleOf({ titleBar, titleBarElement, useBigTitle, bigTitle }: TitleProps) {
  if (useBigTitle) return <BigTitle {...bigTitle} />
  if (titleBarElement) return titleBarElement
  return titleBar === null ? null : <TitleBar {...titleBar} />
}

/** Each screen sets the status bar when it comes to the front, so leaving a screen needn't reset it. */
function useStatusBar(
  { translucent = true, barStyle = 'dark-content', backgroundColor = colors.transparent }: StatusBarSettings = {},
  isDisabled: boolean,
) {
  useFocusEffect(
    useCallback(() => {
      if (isDisabled) return
      StatusBar.setBarStyle(barStyle, false)
      if (isIOS) return
      StatusBar.setTranslucent(translucent)
      StatusBar.setBackgroundColor(backgroundColor)
    }, [translucent, barStyle, backgroundColor, isDisabled]),
  )
}

// The title bar itself leaves room for the status bar, so that its background reaches the top.
const SIDES = ['left', 'right'] as const

const styles = StyleSheet.create({
  fill: { flex: 1 },
  frame: { flex: 1, backgroundColor: colors.white },
  gradient: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: dimensions.sh / 2 },
  floatingTitle: { position: 'absolute', top: 0, left: 0, right: 0 },
})
