import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { AutoSizeFastImage } from '@/components/media/AutoSizeFastImage'
import { serverUrl } from '@/components/serverUrl'
import { useRootSelector } from '@/core/store/hooks'
import { colors, dimensions, images } from '@/res'

type PersonalStyleProps = {
  path: string
  /** Missing unless the card is being edited. */
  onPress?: () => void
}

/** A photo of the advisor at work. */
export function PersonalStyle({ path, onPress }: PersonalStyleProps) {
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  return (
    <KQTouchableOpacity
      activeOpacity={0.8}
      accessibilityLabel={onPress && '上传个人风采照片'}
      onPress={onPress}
      style={styles.touch}
    >
      {path ? (
        <AutoSizeFastImage
          key={path}
          source={{ uri: serverUrl(path, domain) }}
          width={dimensions.cw}
          defaultHeight={HEIGHT}
          style={styles.ground}
        />
      ) : (
        <Image source={images.icAddPersonalStyle} style={styles.empty} />
      )}
      {path !== '' && onPress && (
        <View style={styles.strip}>
          <Text style={styles.stripText}>修改</Text>
        </View>
      )}
    </KQTouchableOpacity>
  )
}

const HEIGHT = (dimensions.cw * 192) / 343

const styles = StyleSheet.create({
  touch: { borderRadius: 12, overflow: 'hidden' },
  ground: { backgroundColor: colors.background },
  empty: { width: dimensions.cw, height: HEIGHT },
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 40,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(35, 38, 58, 0.55)',
  },
  stripText: { fontSize: 15, color: colors.white },
})
