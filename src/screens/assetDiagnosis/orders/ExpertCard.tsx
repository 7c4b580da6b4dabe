import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { KycExpertRow } from '@/core/requests/expertOrders'
import { colors, dimensions, fontWeights, images } from '@/res'
import { StarView } from './StarView'

export function ExpertCard({ expert, onPress }: { expert: KycExpertRow; onPress: () => void }) {
  const { expertName, pictureUrl, averageScore, orderCount, description, labels } = expert
  const score = averageScore ?? 0
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.card} onPress={onPress}>
      <View style={styles.columns}>
        {pictureUrl ? (
          <KQImage path={pictureUrl} style={styles.photo} />
        ) : (
          <View style={[styles.photo, styles.noPhoto]}>
            <Image source={images.icAvatar} style={styles.face} />
          </View>
        )}
        <View style={styles.facts}>
          <Text numberOfLines={1} style={styles.name}>
            {expertName}
          </Text>
          <View style={styles.rating}>
            <StarView
              starCount={score}
              total={5}
              size={11}
              space={2}
              fullStarImage={images.icStartFull}
              emptyStarImage={images.icStartEmpty}
            />
            <Text style={styles.score}>{score.toFixed(1)}</Text>
            <Text style={styles.count}>{`累计方案${orderCount ?? 0}例`}</Text>
          </View>
          <Text numberOfLines={3} style={styles.description}>
            {description}
          </Text>
        </View>
      </View>
      {labels.length > 0 && (
        <View style={styles.labels}>
          {labels.map((label) => (
            <Text key={label} style={styles.label}>
              {label}
            </Text>
          ))}
        </View>
      )}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: dimensions.h,
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 12,
  },
  columns: { flexDirection: 'row' },
  photo: { width: 90, height: 120, borderRadius: 8 },
  noPhoto: { justifyContent: 'center', alignItems: 'center', backgroundColor: colors.background },
  face: { width: 60, height: 60 },
  facts: { flex: 1, marginLeft: 12 },
  name: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  rating: { flexDirection: 'row', alignItems: 'center', marginTop: 8, marginBottom: 8 },
  score: {
    flex: 1,
    marginLeft: 6,
    fontSize: 13,
    fontWeight: fontWeights.Semibold,
    fontVariant: ['tabular-nums'],
    color: colors.title,
  },
  count: { fontSize: 12, color: colors.contentLight },
  description: { fontSize: 13, lineHeight: 20, color: colors.content },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  label: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.primaryLight,
    borderRadius: 4,
    fontSize: 11,
    color: colors.primary,
  },
})
