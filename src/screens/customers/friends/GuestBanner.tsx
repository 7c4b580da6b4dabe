/*
 * Draws a golden banner with an icon, two lines of fixed text and an arrow. The whole banner is
 * one button, and a tap pushes the recommendation screen onto the navigation it was given. It
 * holds no state and loads nothing itself.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToGuestRecommendationScreen } from '@/screens/acquisition/guestRecommendation/guestRecommendationRoute'

/** Opens today's recommended material for friends. */
export function GuestBanner({ navigation }: { navigation: Navigation }) {
  // The touchable wraps the gradient, so the margins set on the banner lie inside the touchable.
  return (
    <KQTouchableOpacity activeOpacity={0.8} onPress={() => pushToGuestRecommendationScreen(navigation)}>
      <LinearGradient colors={['#FFF8E6', '#F6E6BE']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.banner}>
        <View style={styles.disc}>
          <Image source={images.icGuestRecommendation} style={styles.icon} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>每日推荐</Text>
          <Text style={styles.text}>精选获客素材，一键分享给好友</Text>
        </View>
        <Image source={images.icArrowRight} style={styles.arrow} />
      </LinearGradient>
    </KQTouchableOpacity>
  )
}

/**
 * The height follows the width at 20 to 117, so a width of 351 gives 60. The contents have fixed
 * sizes and are centred, and `texts` takes the room that the disc and the arrow leave over.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    width: dimensions.cw,
    height: (dimensions.cw * 20) / 117,
    marginHorizontal: dimensions.h,
    marginBottom: dimensions.h,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, marginLeft: 12 },
  title: { fontSize: 15, fontWeight: fontWeights.Semibold, color: colors.title },
  text: { marginTop: 2, fontSize: 12, color: colors.contentLight },
  arrow: { width: 16, height: 16, tintColor: colors.primary },
})
