import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { MorningPaperDetail } from '@/core/requests/guestMaterial'
import { colors, images } from '@/res'
import { BriefPoints } from './BriefPoints'
import { DayBadge } from './DayBadge'

type GuestMaterialHeadViewProps = {
  data: MorningPaperDetail | null | undefined
  onItemPress: (id: string) => void
  onMorePress: () => void
}

/** The first points of today's morning paper. */
export function GuestMaterialHeadView({ data, onItemPress, onMorePress }: GuestMaterialHeadViewProps) {
  const { id = '', brief = '', push_date: day = '' } = data ?? {}
  return (
    <View style={styles.card}>
      <KQTouchableOpacity aria-label="更多早报" activeOpacity={0.6} style={styles.head} onPress={onMorePress}>
        <Image source={images.icMorningTitle} style={styles.title} />
        <DayBadge day={day} />
        <Image source={images.icArrowRight} tintColor={colors.primary} style={styles.arrow} />
      </KQTouchableOpacity>
      <BriefPoints brief={brief} onPress={() => onItemPress(id)} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingHorizontal: 16, borderRadius: 8, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', height: 48 },
  title: { width: 100, height: 24 },
  arrow: { width: 14, height: 14, marginLeft: 'auto' },
})
