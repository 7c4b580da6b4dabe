import { NavigationContext } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { type ReactElement, useContext } from 'react'
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { closeScreen, pushToScreen } from '@/core/navigation'
import { useRootSelector } from '@/core/store/hooks'
import { colors, dimensions, fontWeights, gradients, images } from '@/res'
import { Text } from './basics'
import { Divider } from './Divider'
import { KQTouchableOpacity } from './KQTouchableOpacity'
import { TITLE_BAR_BUTTON_SIZE, TitleBarButton, type TitleBarButtonProps } from './TitleBarButton'

export type TitleBarProps = {
  title?: string
  subTitle?: string
  titleColor?: string
  /** Drawn instead of the title and subtitle. */
  titleElement?: ReactElement
  hideBackButton?: boolean
  /** With null only `backText` is shown. */
  backIcon?: ImageSourcePropType | null
  backIconColor?: string
  iconSize?: number
  backText?: string
  backTextColor?: string
  backTextSize?: number
  /** Without it, the button closes the screen. */
  onBackPress?: () => void
  hideCloseButton?: boolean
  closeIcon?: ImageSourcePropType
  closeIconColor?: string
  onClosePress?: () => void
  /** The first one is at the right edge, the second to its left. There is room for two. */
  actions?: TitleBarButtonProps[]
  bottomLine?: boolean
  gradientBackground?: boolean
  style?: StyleProp<ViewStyle>
}

export function TitleBar({
  title = '',
  subTitle = '',
  titleColor = colors.title,
  titleElement,
  hideBackButton = false,
  backIcon = images.icBack,
  backIconColor = colors.title,
  iconSize = 20,
  backText,
  backTextColor,
  backTextSize,
  onBackPress,
  hideCloseButton = true,
  closeIcon = images.icClose,
  closeIconColor = colors.title,
  onClosePress,
  actions = [],
  bottomLine = false,
  gradientBackground = false,
  style,
}: TitleBarProps) {
  const navigation = useContext(NavigationContext)
  const isTestBuild = useRootSelector((state) => state.appInfo.atTest)

  const goBack = () => {
    if (navigation) closeScreen(navigation)
  }
  const openTestScreen = () => {
    if (isTestBuild && navigation) pushToScreen(navigation, 'QA')
  }

  const content = (
    <>
      <View style={styles.row}>
        <KQTouchableOpacity style={styles.left}>
          {!hideBackButton && (
            <TitleBarButton
              accessibilityLabel={backText || '返回'}
              icon={backIcon}
              iconColor={backIconColor}
              iconSize={iconSize}
              text={backText}
              textColor={backTextColor}
              textSize={backTextSize}
              onPress={onBackPress ?? goBack}
            />
          )}
          {!hideCloseButton && (
            <TitleBarButton
              accessibilityLabel="关闭"
              icon={closeIcon}
              iconColor={closeIconColor}
              onPress={onClosePress}
            />
          )}
        </KQTouchableOpacity>
        <KQTouchableOpacity style={styles.centre} onLongPress={openTestScreen}>
          {titleElement ?? (
            <>
              <Text
                accessibilityRole="header"
                numberOfLines={1}
                style={[styles.title, { color: titleColor }, subTitle ? styles.titleOverSubTitle : undefined]}
              >
                {title}
              </Text>
              {subTitle !== '' && (
                <Text numberOfLines={1} style={[styles.subTitle, { color: titleColor }]}>
                  {subTitle}
                </Text>
              )}
            </>
          )}
        </KQTouchableOpacity>
        <View style={styles.right}>
          {actions.map((action, index) => (
            <TitleBarButton key={index} {...action} />
          ))}
        </View>
      </View>
      {bottomLine && <Divider size="hair" />}
    </>
  )

  if (gradientBackground) {
    return (
      <LinearGradient colors={gradients.brand} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={[styles.bar, style]}>
        {content}
      </LinearGradient>
    )
  }
  return <View style={[styles.bar, styles.white, style]}>{content}</View>
}

const styles = StyleSheet.create({
  bar: { width: dimensions.sw, paddingTop: dimensions.statusBarHeight },
  white: { backgroundColor: colors.white },
  row: { flexDirection: 'row', width: dimensions.sw, height: TITLE_BAR_BUTTON_SIZE },
  left: { flexDirection: 'row', width: 2 * TITLE_BAR_BUTTON_SIZE },
  centre: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  right: { flexDirection: 'row-reverse', width: 2 * TITLE_BAR_BUTTON_SIZE },
  title: { fontSize: 18, textAlign: 'center', fontWeight: fontWeights.Semibold },
  titleOverSubTitle: { fontSize: 16 },
  subTitle: { fontSize: 10, marginTop: 1, textAlign: 'center' },
})
