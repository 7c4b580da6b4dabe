/*
 * Shows a banner's picture over the area its parent gives it, with an animated button near the
 * bottom. Only the button reacts to a tap; what the tap does is left to onPress. The banner's
 * title is passed into the animation as its text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { OpeningBanner } from '@/core/requests/banners'
import { LottieView } from '@/platform/LottieView'
import { pags } from '@/res/pags'

type Props = { style?: StyleProp<ViewStyle>; banner: OpeningBanner; onPress: () => void }

/** An advertisement over the whole screen with one animated button. */
export function BannerImageView({ style, banner, onPress }: Props) {
  // The button takes 80% of the frame's width and keeps the ratio 538 to 142: a frame of 400 gives
  // a button 320 wide and about 84 high. The hook renders the button anew when the frame changes.
  const width = useSafeAreaFrame().width * 0.8
  return (
    <View style={[styles.banner, style]}>
      <KQImage path={banner.image} resizeMode="cover" style={styles.picture} />
      <KQTouchableOpacity
        style={[styles.button, { width, height: (width * 142) / 538 }]}
        onPress={onPress}
        accessibilityRole="button"
      >
        <LottieView source={pags.btnSplash} text={banner.title} isLooping style={styles.animation} />
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  button: { position: 'absolute', bottom: 110, alignItems: 'center', justifyContent: 'center' },
  animation: { position: 'absolute', width: '100%', height: '100%' },
})
