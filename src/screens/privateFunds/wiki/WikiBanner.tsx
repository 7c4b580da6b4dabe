import { useNavigation } from '@react-navigation/native'
import { Animated, StyleSheet, View } from 'react-native'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import { KQPagination } from '@/components/tabs/KQPagination'
import type { Navigation } from '@/core/navigation'
import type { WikiBannerItem } from '@/core/requests/wiki'
import { dimensions, images } from '@/res'
import { pushToWebScreen } from '@/web/webRoute'
import { useCarousel } from '../useCarousel'

const WIDTH = dimensions.sw - 40

/** A carousel of pictures. */
export function WikiBanner({ banners }: { banners: WikiBannerItem[] }) {
  const navigation = useNavigation<Navigation>()
  const loops = banners.length > 1
  const { props, page } = useCarousel({ count: banners.length, width: WIDTH, interval: 5000, loops })
  const pages = loops ? [banners.at(-1)!, ...banners, banners[0]!] : banners
  return (
    <View style={styles.banner}>
      <Animated.ScrollView {...props} style={styles.pager}>
        {pages.map((banner, index) => {
          const { LINK: uri, CDNFilePath, FILEPATH } = banner
          const link = uri && {
            'aria-label': `图片${banners.indexOf(banner) + 1}`,
            onPress: () => pushToWebScreen(navigation, { uri }),
          }
          return (
            <KQTouchableOpacity key={index} {...link}>
              <KQImage path={CDNFilePath || FILEPATH} placeholder={images.icPlaceholderBanner} style={styles.picture} />
            </KQTouchableOpacity>
          )
        })}
      </Animated.ScrollView>
      {loops && <KQPagination dotsLength={banners.length} activeDotIndex={page} style={styles.dots} />}
    </View>
  )
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', marginTop: 16 },
  pager: { width: WIDTH, borderRadius: 8 },
  picture: { width: WIDTH, height: WIDTH * 0.3 },
  dots: { marginTop: 8 },
})
