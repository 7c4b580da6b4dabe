import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { getWeekBuyMediaTime } from '@/platform/dates'
import { colors, images } from '@/res'

/** "05-08 周三" for 2030-05-08; an empty text without a day. */
export const shortDay = (day: string) => `${day.slice(5)} ${getWeekBuyMediaTime(day)}`.trim()

/** The day of a morning paper. */
export const DayBadge = ({ day }: { day: string }) => (
  <View style={styles.badge}>
    <Image source={images.icMorningDateBg} style={styles.ground} />
    <Text style={styles.text}>{shortDay(day)}</Text>
  </View>
)

const styles = StyleSheet.create({
  badge: { width: 83, height: 17, marginLeft: 8, justifyContent: 'center', alignItems: 'center' },
  ground: { position: 'absolute', top: 0, left: 0, width: 83, height: 17 },
  text: { fontSize: 11, lineHeight: 17, color: colors.primary },
})
