/*
 * Draws the top of the task center: a picture, the points on it and, if something can be claimed,
 * a button. All three inputs come from the caller, which decides what a press does; nothing is
 * stored here.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'
import { FESTIVE } from './TaskSection'

type HeadViewProps = { creditSum: number | null | undefined; isHasToBeClaimed: boolean; onGetBountyPress: () => void }

/** The points earned so far, with a button that leads to those that can be claimed. */
export function HeadView({ creditSum, isHasToBeClaimed, onGetBountyPress }: HeadViewProps) {
  // The picture comes first and is positioned absolutely, so it takes no room and the row is
  // painted over it. A sum of 0 is shown as 0; only a missing one becomes "--".
  return (
    <View style={styles.head}>
      <Image source={images.icProductRexTaskTop} style={styles.ground} />
      <View style={styles.row}>
        <View>
          <View style={styles.title}>
            <Image source={images.icProductRexStarMax} style={styles.star} />
            <Text style={styles.titleText}>我获得的积分</Text>
          </View>
          <Text style={styles.total}>{creditSum ?? '--'}</Text>
        </View>
        {isHasToBeClaimed && (
          <KQTouchableOpacity activeOpacity={0.7} onPress={onGetBountyPress}>
            <LinearGradient colors={FESTIVE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.button}>
              <Text style={styles.buttonText}>前往领取积分</Text>
            </LinearGradient>
          </KQTouchableOpacity>
        )}
      </View>
    </View>
  )
}

/**
 * The height follows the screen's width, 372 for a width of 375, and the picture and its frame
 * share it. It must be set before the styles, which read it as the module loads.
 */
export const HEAD_HEIGHT = 0.992 * dimensions.sw

const styles = StyleSheet.create({
  head: { width: dimensions.sw, height: HEAD_HEIGHT },
  ground: { position: 'absolute', width: dimensions.sw, height: HEAD_HEIGHT },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: dimensions.topBarsHeight + 15,
    paddingHorizontal: dimensions.h,
  },
  title: { flexDirection: 'row', alignItems: 'center' },
  star: { width: 23, height: 22, marginRight: 6 },
  titleText: { fontSize: 13, color: '#9B6126' },
  total: {
    marginTop: 4,
    marginLeft: 2,
    fontSize: 30,
    lineHeight: 40,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  button: { width: 102, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 13, color: colors.white },
})
