/*
 * Shows the performance chart over the whole screen, turned by 90°, with a title bar above it and
 * a narrow column at its side. The caller owns the visibility, and both the back key and the close
 * button merely call onDismiss. Period and result pass through to FullFundChart, which works out
 * its size from the same screen dimensions.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { colors, dimensions, images, isIPhoneX } from '@/res'
import { FullFundChart, type NormalFundChartProps } from './NormalFundChart'

/**
 * Closing has no effect until the caller sets isShown to false in answer to onDismiss.
 */
type FullChartModalProps = NormalFundChartProps & {
  isShown: boolean
  onDismiss: () => void
  fundName: string
  fundCode: string
}

/** The performance chart for a phone held sideways. The app itself stays upright, so the content is rotated. */
export function FullChartModal({ isShown, onDismiss, fundName, fundCode, ...chart }: FullChartModalProps) {
  // The box is as wide as the device is high and swaps its sides by turning: on a screen of 400 by
  // 800 it is laid out 800 wide and 400 high, then covers 400 by 800.
  return (
    <Layer isShown={isShown} animation="fade" onBackKey={onDismiss} style={styles.ground}>
      <View style={[styles.turned, { width: dimensions.deviceHeight }]}>
        <View style={styles.column}>
          <Text style={styles.columnText}>业绩走势</Text>
        </View>
        <View style={styles.main}>
          <View style={styles.titleBar}>
            <Text numberOfLines={1} style={styles.title}>
              {fundName}（{fundCode}）
            </Text>
            <KQTouchableOpacity accessibilityLabel="关闭" activeOpacity={0.6} style={styles.close} onPress={onDismiss}>
              <Image source={images.icCloseBlue} tintColor={colors.primary} style={styles.closeIcon} />
            </KQTouchableOpacity>
          </View>
          <FullFundChart {...chart} />
        </View>
      </View>
    </Layer>
  )
}

/**
 * Without flexShrink: 0 the box would be squeezed to the screen's width before it is turned. After
 * the clockwise turn its left edge is at the top of the phone, which is why the status bar's
 * height is a left padding, and the close button ends up at the bottom. The column's text is
 * turned by a further 270°, making 360° in all, so it reads upright on an upright phone.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.white, overflow: 'hidden' },
  turned: {
    height: dimensions.sw,
    paddingLeft: dimensions.statusBarHeight,
    flexDirection: 'row',
    flexShrink: 0,
    backgroundColor: colors.white,
    transform: [{ rotate: '90deg' }],
  },
  column: {
    width: dimensions.titleBarHeight,
    justifyContent: 'center',
    alignItems: 'center',
    borderRightWidth: dimensions.hair,
    borderRightColor: colors.line,
  },
  columnText: {
    width: 150,
    fontSize: 18,
    color: colors.primary,
    textAlign: 'center',
    transform: [{ rotate: '270deg' }],
  },
  main: { flex: 1 },
  titleBar: {
    height: dimensions.titleBarHeight,
    paddingLeft: 20,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.background,
  },
  title: { flex: 1, fontSize: 18, color: colors.title },
  close: {
    width: 65,
    height: 49,
    marginRight: isIPhoneX() ? 15 : 0,
    justifyContent: 'center',
    alignItems: 'center',
  },
  closeIcon: { width: 11, height: 15 },
})
