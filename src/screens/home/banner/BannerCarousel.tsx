import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Animated, type ImageResizeMode, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import { PageIndicator } from '@/components/tabs/PageIndicator'
import type { Navigation } from '@/core/navigation'
import { type BannerRecord, requestBannerList } from '@/core/requests/banners'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, images } from '@/res'
import { handlePlannerActionForBanner } from '@/web/handlePlannerAction'

const sliderWidth = dimensions.sw - dimensions.ht
const HEIGHT = (sliderWidth * 90) / 347

type BannerCarouselProps = {
  visit: number
  /** The place in the app whose banners are shown; see `BannerCodes`. */
  code: string
  resizeMode?: ImageResizeMode
  /** The colours of the dots and of the current page's dot. */
  color?: string
  indicatorColor?: string
  /** Called at every touch, whether or not it opens something. */
  onTrack?: (banner: BannerRecord) => void
  /** Replaces the banner's own action. */
  onItemPress?: (banner: BannerRecord) => void
  style?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ViewStyle>
}

/** The company's banners, one a page. Takes no room if there are none. */
export function BannerCarousel(props: BannerCarouselProps) {
  const { visit, code, resizeMode, color, indicatorColor, onTrack, onItemPress, style, imageStyle } = props
  const navigation = useNavigation<Navigation>()
  const { data: banners } = useLoad(() => requestBannerList({ module: code }), code, { keepsLast: true, visit })
  const [scrollX] = useState(() => new Animated.Value(0))

  const press = (banner: BannerRecord) => {
    if (onItemPress) onItemPress(banner)
    else handlePlannerActionForBanner(navigation, banner)
    onTrack?.(banner)
  }
  if (!banners?.length) return null
  return (
    <View style={styles.ground}>
      <View style={[styles.box, style]}>
        <Animated.ScrollView
          horizontal
          pagingEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], { useNativeDriver: false })}
        >
          {banners.map((banner, index) => (
            <KQTouchableOpacity key={index} aria-label={banner.title} onPress={() => press(banner)}>
              <KQImage
                path={banner.image}
                emptySource={null}
                placeholder={images.icPlaceholderBanner}
                resizeMode={resizeMode}
                style={[styles.picture, imageStyle]}
              />
            </KQTouchableOpacity>
          ))}
        </Animated.ScrollView>
        {banners.length > 1 && <PageIndicator items={banners} {...{ scrollX, sliderWidth, color, indicatorColor }} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  box: {
    width: sliderWidth,
    marginHorizontal: dimensions.h,
    marginVertical: dimensions.h2,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { width: sliderWidth, height: HEIGHT },
})
