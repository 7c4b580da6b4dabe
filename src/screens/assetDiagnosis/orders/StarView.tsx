import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'

type StarViewProps = {
  /** The rating, which may fill a star in part. */
  starCount: number
  total: number
  size: number
  /** The gap between two stars. */
  space: number
  fullStarImage: ImageSourcePropType
  emptyStarImage: ImageSourcePropType
}

export const StarView = ({ starCount, total, size, space, fullStarImage, emptyStarImage }: StarViewProps) => {
  const star = { width: size, height: size }
  return (
    <View style={[styles.row, { gap: space }]}>
      {Array.from({ length: total }, (_, index) => {
        const filled = size * Math.min(Math.max(starCount - index, 0), 1)
        return (
          <View key={index} style={star}>
            <Image source={emptyStarImage} style={star} />
            <View style={[styles.filled, { width: filled, height: size }]}>
              <Image source={fullStarImage} style={star} />
            </View>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  filled: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
})
