import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { colors, images } from '@/res'

const NOT_RATED = 99
const MOST_STARS = 6

/** A fund's stars, half ones left out. */
export function RatingBarView({ fundGrade }: { fundGrade: number }) {
  if (fundGrade <= 0 || fundGrade >= NOT_RATED) return <Text style={styles.none}>暂无评级</Text>
  const stars = Math.min(Math.floor(fundGrade), MOST_STARS)
  return (
    <View accessible accessibilityLabel={`${stars}星`} style={styles.row}>
      {Array.from({ length: stars }, (_, star) => (
        <Image key={star} source={images.icRateStarMiddleSelected} style={styles.star} />
      ))}
    </View>
  )
}

/** The overall rating under its name. The servers say 99 for a fund that is too young for one. */
export function Rating({ fundStarLevel, labelStyle }: { fundStarLevel: number | null; labelStyle: object }) {
  const isRated = fundStarLevel !== null && fundStarLevel < NOT_RATED
  return (
    <View>
      <Text style={labelStyle}>{isRated ? '综合评级' : '暂无评级'}</Text>
      {isRated && fundStarLevel <= MOST_STARS && <RatingBarView fundGrade={fundStarLevel} />}
    </View>
  )
}

const styles = StyleSheet.create({
  none: { fontSize: 14, color: colors.content },
  row: { flexDirection: 'row', alignItems: 'center', height: 24, gap: 2 },
  star: { width: 16, height: 15 },
})
