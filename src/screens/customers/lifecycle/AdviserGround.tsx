import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Image, Text } from '@/components/basics'
import { colors, dimensions, images } from '@/res'
import { adviserGradient } from './adviserGradient'

export const GROUND_HEIGHT = (dimensions.sw * 325) / 375

/** The introduction at the top. It fades out as the page is scrolled over it. */
export function AdviserGround({ scrollY }: { scrollY: SharedValue<number> }) {
  const fading = useAnimatedStyle(() => ({
    opacity: Math.max(0, 0.8 * (1 - scrollY.get() / 200)),
    transform: [{ translateY: -scrollY.get() / 10 }],
  }))
  return (
    <View style={styles.ground}>
      <LinearGradient colors={adviserGradient} style={styles.gradient} />
      <Image source={images.bgSmartInvestAdvise} style={styles.picture} />
      <Animated.View style={[styles.text, fading]}>
        <Text style={styles.description}>
          智能投顾是TavricMiravo基于好友生命周期和流失预警模型搭建的人工智能＋投资顾问的结合体，承担着好友和产品之前的桥梁作用，通过算法和模型定制用户分群，对好友的各类行为进行实时跟踪调整，生成好友经营策略，降低理财师与好友之间的沟通成本，辅助理财师能力提升。
        </Text>
      </Animated.View>
    </View>
  )
}

const PICTURE_HEIGHT = (dimensions.sw * 651) / 751

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: PICTURE_HEIGHT },
  gradient: { position: 'absolute', width: dimensions.sw, height: GROUND_HEIGHT },
  picture: { position: 'absolute', width: dimensions.sw, height: PICTURE_HEIGHT },
  text: { position: 'absolute', right: dimensions.h, bottom: 64, left: dimensions.h },
  description: { fontSize: 15, lineHeight: 25, color: colors.white },
})
