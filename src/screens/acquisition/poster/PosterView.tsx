/*
 * Draws one cell of the two-column poster list: a cropped picture over a placeholder, with a badge
 * if the poster is new. The caller says on which side the cell stands, as the margins of the two
 * sides differ.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { IconPlaceholder } from '@/components/media/IconPlaceholder'
import { serverUrl } from '@/components/serverUrl'
import type { PosterTemplate } from '@/core/requests/posters'
import { useRootSelector } from '@/core/store/hooks'
import { CachedImage } from '@/platform/CachedImage'
import { dimensions, images } from '@/res'

type PosterViewProps = { poster: PosterTemplate; isLeft: boolean; onPress: () => void }

/** A poster in a list with two columns. Only the upper part of a tall one is visible. */
export function PosterView({ poster: { name, url, isNew }, isLeft, onPress }: PosterViewProps) {
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  // The placeholder stays mounted and is covered by the image that fades in over it. The badge is
  // placed outside the picture's view, whose rounded corners would clip it. `isNew` is a string,
  // so it must be compared with '1': a '0' would count as true.
  return (
    <KQTouchableOpacity aria-label={name} style={isLeft ? styles.left : styles.right} onPress={onPress}>
      <View style={styles.picture}>
        <IconPlaceholder style={styles.fill} />
        <CachedImage
          source={{ uri: serverUrl(url, domain) }}
          contentPosition="top"
          transition={200}
          style={styles.fill}
        />
      </View>
      {isNew === '1' && <Image source={images.icPosterNew} style={styles.badge} />}
    </KQTouchableOpacity>
  )
}

/**
 * Leaves room for three equal gaps. With a screen of 375 and `dimensions.h` of 16, a picture is
 * (375 - 48) / 2 = 163.5 wide. In columns of 187.5, the left one runs from 16 to 179.5 and the
 * right one from 187.5 + 8 = 195.5 to 359, which leaves 16 at each edge and between them.
 */
const WIDTH = (dimensions.sw - 3 * dimensions.h) / 2

const styles = StyleSheet.create({
  left: { width: WIDTH, marginTop: dimensions.h, marginLeft: dimensions.h },
  right: { width: WIDTH, marginTop: dimensions.h, marginLeft: dimensions.h / 2 },
  picture: { width: WIDTH, height: WIDTH * 1.5, borderRadius: 8, overflow: 'hidden' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  badge: { position: 'absolute', top: 0, left: 0, width: 32, height: 34 },
})
