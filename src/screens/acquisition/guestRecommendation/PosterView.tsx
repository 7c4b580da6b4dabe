import { StyleSheet } from 'react-native'
import { ScrollView } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { DailyRecommendationReply } from '@/core/requests/dailyRecommendation'
import { dimensions, images } from '@/res'

type Poster = DailyRecommendationReply['hotspotPosterDetailPageMap']['hotspotPosterDetail'][number]
type PosterViewProps = { posters: Poster[]; onPress: (poster: Poster, index: number) => void }

export const PosterView = ({ posters, onPress }: PosterViewProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {posters.map((poster, index) => (
      <KQTouchableOpacity key={index} aria-label={`海报${index + 1}`} onPress={() => onPress(poster, index)}>
        <KQImage
          path={poster.backimgUrl}
          emptySource={null}
          placeholder={images.icPlaceholderBanner}
          style={styles.picture}
        />
      </KQTouchableOpacity>
    ))}
  </ScrollView>
)

const WIDTH = (dimensions.sw - 75) / 2

const styles = StyleSheet.create({
  strip: { gap: 9, paddingHorizontal: dimensions.h, paddingBottom: 16 },
  picture: { width: WIDTH, height: (WIDTH * 112) / 75, borderRadius: 8 },
})
