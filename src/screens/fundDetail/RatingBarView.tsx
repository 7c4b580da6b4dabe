import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { colors, images } from '@/res'

/** The grade that the servers send for a fund that is too young for a rating. */
export const NOT_RATED = 99
export const MOST_STARS = 6

/** A fund's rating in stars. Half stars are rounded down. */
export function RatingBarView({ fundGrade }: { fundGrade: number }) {
  if (fundGrade <= 0 || fundGrade >= NOT_RATED) return <Text style={styles.none}>暂无评级</Text>
  const stars = Math.min(Math.floor(fundGrade), MOST_STARS)
  return (
    <View accessible role="img" accessibilityLabel={`${stars}星`} style={styles.row}>
      {Array.from({ length: stars }, (_, star) => (
        <Image key={star} source={images.icRateStarMiddleSelected} style={styles.star} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  none: { fontSize: 14, color: colors.content },
  row: { flexDirection: 'row', alignItems: 'center', height: 24, gap: 2 },
  star: { width: 16, height: 15 },
})
