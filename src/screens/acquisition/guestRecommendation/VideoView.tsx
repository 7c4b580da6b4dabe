import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQImage } from '@/components/media/KQImage'
import type { DailyRecommendationReply } from '@/core/requests/dailyRecommendation'
import { colors, dimensions, images } from '@/res'
import { ShareLink } from '../sharing/ShareLink'

type Video = DailyRecommendationReply['hotspotVideoDetail'][number]
type VideoViewProps = {
  videos: Video[]
  onPress: (video: Video) => void
  onSharePress: (video: Video) => void
}

/** One video is as wide as the screen, two stand side by side, and more can be scrolled sideways. */
export function VideoView({ videos, onPress, onSharePress }: VideoViewProps) {
  const size = [SINGLE, HALF][videos.length - 1] ?? IN_STRIP
  return (
    <ScrollView
      horizontal
      scrollEnabled={videos.length > 2}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {videos.map((video) => (
        <VideoCard
          key={video.videoId}
          video={video}
          size={size}
          onPress={() => onPress(video)}
          onSharePress={() => onSharePress(video)}
        />
      ))}
    </ScrollView>
  )
}

type VideoCardProps = { video: Video; size: typeof SINGLE; onPress: () => void; onSharePress: () => void }

const VideoCard = ({ video, size, onPress, onSharePress }: VideoCardProps) => (
  <KQTouchableOpacity style={[styles.card, { width: size.width }]} onPress={onPress}>
    <KQImage path={video.videoImg} emptySource={null} placeholder={images.icPlaceholderBanner} style={size} />
    <View style={styles.foot}>
      <Text numberOfLines={2} style={styles.title}>
        {video.videoTitle}
      </Text>
      <ShareLink onPress={onSharePress} />
    </View>
  </KQTouchableOpacity>
)

const sized = (width: number, ratio: number) => ({ width, height: width * ratio })
const SINGLE = sized(dimensions.cw, 197 / 351)
const HALF = sized((dimensions.sw - 33) / 2, 32 / 57)
const IN_STRIP = sized((dimensions.sw - 75) / 2, 0.56)

const styles = StyleSheet.create({
  strip: { gap: 9, paddingHorizontal: dimensions.h, paddingBottom: 16 },
  card: { borderRadius: 8, backgroundColor: colors.background, overflow: 'hidden' },
  foot: { gap: 8, padding: 10 },
  title: { height: 40, fontSize: 14, lineHeight: 20, color: colors.title },
})
