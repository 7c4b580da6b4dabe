import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { dimensions } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { KQSkeletonText } from './KQSkeletonText'

type KQSkeletonProps = {
  loading: boolean
  /** The outline of the content; without it, that of a paragraph. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A pulsing outline, shown while the content is loading. */
export function KQSkeleton({ loading, children, style }: KQSkeletonProps) {
  const [opacity] = useState(() => new Animated.Value(loading ? 0.5 : 1))

  useEffect(() => {
    if (!loading) return
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 800, easing: Easing.linear, useNativeDriver: canUseNativeDriver })
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0.5)]), { resetBeforeIteration: false })
    pulse.start()
    return () => pulse.stop()
  }, [loading, opacity])

  if (!loading) return null
  return (
    <Animated.View style={[styles.block, style, { opacity }]}>
      {children ?? (
        <>
          <KQSkeletonText indent space size={0.5} />
          <KQSkeletonText wing space />
          <KQSkeletonText wing space />
          <KQSkeletonText wing space />
          <KQSkeletonText indent space size={0.3} />
        </>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ block: { width: dimensions.sw, marginBottom: 20 } })
