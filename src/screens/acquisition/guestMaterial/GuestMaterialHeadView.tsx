import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { MorningPaperDetail } from '@/core/requests/guestMaterial'
import { getWeekBuyMediaTime } from '@/platform/dates'
import { colors, images } from '@/res'
import { briefPieces } from './briefPieces'

type GuestMaterialHeadViewProps = {
  data: MorningPaperDetail | null | undefined
  onItemPress: (id: string) => void
  onMorePress: () => void
}

/** Today's morning paper in short. */
export function GuestMaterialHeadView({ data, onItemPress, onMorePress }: GuestMaterialHeadViewProps) {
  const { id = '', brief = '', push_date: date = '' } = data ?? {}
  const pieces = briefPieces(brief)
  return (
    <View style={styles.card}>
      <KQTouchableOpacity aria-label="Tavric早报" activeOpacity={0.6} style={styles.head} onPress={onMorePress}>
        <Image source={images.icMorningTitle} style={styles.title} />
        <View style={styles.date}>
          <Image source={images.icMorningDateBg} style={styles.dateGround} />
          <Text style={styles.dateText}>
            {date.slice(5)} {getWeekBuyMediaTime(date)}
          </Text>
        </View>
        <Image source={images.icArrowRight} tintColor={colors.primary} style={styles.arrow} />
      </KQTouchableOpacity>
      {pieces.length > 0 && (
        <KQTouchableOpacity activeOpacity={0.6} style={styles.body} onPress={() => onItemPress(id)}>
          {pieces.map((piece, index) => (
            <Text key={index} numberOfLines={2} style={styles.piece}>
              {piece}
              {index < pieces.length - 1 && '；'}
            </Text>
          ))}
        </KQTouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingHorizontal: 16, borderRadius: 8, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', height: 48 },
  title: { width: 100, height: 24 },
  date: { width: 83, height: 17, marginLeft: 8, justifyContent: 'center', alignItems: 'center' },
  dateGround: { position: 'absolute', top: 0, left: 0, width: 83, height: 17 },
  dateText: { fontSize: 11, lineHeight: 17, color: colors.primary },
  arrow: { width: 14, height: 14, marginLeft: 'auto' },
  body: { gap: 10, paddingBottom: 16 },
  piece: { fontSize: 14, lineHeight: 21, color: colors.content },
})
