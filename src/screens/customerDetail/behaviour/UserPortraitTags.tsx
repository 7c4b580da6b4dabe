import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQImage } from '@/components/media/KQImage'
import type { UserPortrait } from '@/core/requests/customers'
import { colors, dimensions } from '@/res'
import { NoData } from './NoData'

type UserPortraitTagsProps = { userPortrait: UserPortrait | null; onlyOffline?: number; style?: StyleProp<ViewStyle> }

/** The friend's picture, surrounded by tags. */
export function UserPortraitTags({ userPortrait, onlyOffline, style }: UserPortraitTagsProps) {
  if (onlyOffline === 1) return null
  if (!userPortrait) return <NoData />
  return (
    <View style={[styles.box, style]}>
      <View style={styles.disc}>
        <KQImage path={userPortrait.headPic} style={styles.picture} />
      </View>
      {tags.map(({ field, colors: tagColors, place }) => {
        // Some texts come with line breaks that are meant for other screens.
        const text = userPortrait[field].replace(/[\r\n]/g, '')
        return text ? (
          <LinearGradient key={field} colors={tagColors} start={LEFT} end={RIGHT} style={[styles.tag, place]}>
            <Text numberOfLines={1} style={styles.text}>
              {text}
            </Text>
          </LinearGradient>
        ) : null
      })}
    </View>
  )
}

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }
const ORANGE = ['#FDA645', '#FF723C'] as const
const BLUE = ['#A1CAFF', '#3F81D8'] as const

const ROUND = 14
const falling = { borderTopLeftRadius: ROUND, borderBottomRightRadius: ROUND }
const rising = { borderTopRightRadius: ROUND, borderBottomLeftRadius: ROUND }

const centreX = dimensions.sw / 2
const centreY = dimensions.sw * 0.3
/** Places a tag by the distance from the centre to its top edge and to its inner edge. */
const rightOf = (x: number, y: number): ViewStyle => ({
  top: centreY + y,
  left: centreX + x,
  maxWidth: centreX - x - dimensions.h,
})
const leftOf = (x: number, y: number): ViewStyle => ({
  top: centreY + y,
  right: centreX + x,
  maxWidth: centreX - x - dimensions.h,
})

const tags = [
  { field: 'constellation', colors: ORANGE, place: { ...falling, ...rightOf(0, -98) } },
  { field: 'lifecycle', colors: BLUE, place: { ...rising, ...leftOf(64, -56) } },
  { field: 'age', colors: BLUE, place: { ...falling, ...rightOf(64, -24) } },
  { field: 'intention', colors: ORANGE, place: { ...falling, ...leftOf(56, 24) } },
  { field: 'rfm', colors: ORANGE, place: { ...rising, ...rightOf(8, 64) } },
] as const

const styles = StyleSheet.create({
  box: {
    width: dimensions.sw,
    height: dimensions.sw * 0.6,
    marginTop: 16,
    justifyContent: 'center',
    alignItems: 'center',
  },
  disc: {
    width: 80,
    height: 80,
    borderRadius: 40,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#EFEFEF',
  },
  picture: { width: 72, height: 72, borderRadius: 36 },
  tag: { position: 'absolute', height: 28, justifyContent: 'center', paddingHorizontal: 11.2 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.white },
})
