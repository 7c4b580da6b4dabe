import { useEffect, useState } from 'react'
import { Animated, type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { LottieView } from '@/platform/LottieView'
import { dimensions } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { lotties } from '@/res/lotties'

const buttonIconWidth = dimensions.sw * 0.3
const buttonIconHeight = (buttonIconWidth * 117) / 107

/** The cell's picture, the light that runs around it, and the size of both together. */
export const dim = {
  buttonIconWidth,
  buttonIconHeight,
  buttonBgWidth: buttonIconWidth * 1.4,
  buttonBgHeight: buttonIconHeight * 1.4,
  buttonContainerWidth: buttonIconWidth * 1.1,
  buttonContainerHeight: buttonIconHeight * 1.1,
}

type HoneycombButtonProps = {
  /** The name for screen readers; the picture shows it already. */
  name: string
  icSource: ImageSourcePropType
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A cell that grows out of nothing. */
export function HoneycombButton({ name, icSource, onPress, style }: HoneycombButtonProps) {
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const growth = { toValue: 1, delay: 320, duration: 200, useNativeDriver: canUseNativeDriver }
    Animated.timing(progress, growth).start()
  }, [progress])
  return (
    <Animated.View style={[styles.place, style, { opacity: progress, transform: [{ scale: progress }] }]}>
      <KQTouchableOpacity accessibilityLabel={name} activeOpacity={0.9} style={styles.button} onPress={onPress}>
        <Image source={icSource} style={styles.icon} />
        <LottieView source={lotties.honeycomb2} isLooping style={styles.light} />
      </KQTouchableOpacity>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  button: {
    width: dim.buttonContainerWidth,
    height: dim.buttonContainerHeight,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: dim.buttonContainerWidth / 3,
    overflow: 'hidden',
  },
  icon: { width: dim.buttonIconWidth, height: dim.buttonIconHeight },
  light: { position: 'absolute', width: dim.buttonBgWidth, height: dim.buttonBgHeight, pointerEvents: 'none' },
})
