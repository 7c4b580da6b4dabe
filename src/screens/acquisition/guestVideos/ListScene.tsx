/*
 * Lists the videos of one channel in two columns, page by page. LoadMoreList asks for pages
 * through load, which adds the channel to the request, and draws each video as a VideoItem. A
 * press counts the video as read and then pushes its detail screen, handing over the video's id
 * alone.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { KQImage } from '@/components/media/KQImage'
import type { Navigation } from '@/core/navigation'
import { type AcquisitionVideo, requestVideoList } from '@/core/requests/guestVideos'
import { countReading } from '@/core/requests/materialRecord'
import { colors, dimensions, images } from '@/res'
import { pushToGuestVideoDetailScreen } from './guestVideoDetailRoute'

type VideoListProps = { navigation: Navigation; videoChannelId: string }

export function ListScene({ navigation, videoChannelId }: VideoListProps) {
  // The list counts pages in numbers, but the request takes them as strings.
  const load = ({ pageToLoad, pageSize }: PageLoad) =>
    requestVideoList({ pageNo: String(pageToLoad), pageSize: String(pageSize), videoChannelId })
  // The count isn't awaited, so the detail screen opens without waiting for it.
  const open = ({ videoId }: AcquisitionVideo) => {
    countReading(videoId, '2')
    pushToGuestVideoDetailScreen(navigation, { videoId })
  }
  return (
    <LoadMoreList
      numColumns={2}
      onLoad={load}
      keyExtractor={({ videoId }) => videoId}
      ListHeaderComponent={<View style={styles.top} />}
      renderFlatItem={({ item, index }) => (
        <VideoItem key={item.videoId} video={item} isLeft={index % 2 === 0} onPress={() => open(item)} />
      )}
    />
  )
}

type VideoItemProps = { video: AcquisitionVideo; isLeft: boolean; onPress: () => void }

/** A video in a list with two columns. */
function VideoItem({ video: { videoTitle, videoImg, videoShareNum }, isLeft, onPress }: VideoItemProps) {
  return (
    <KQTouchableOpacity style={[styles.card, isLeft ? styles.left : styles.right]} onPress={onPress}>
      <KQImage path={videoImg} emptySource={null} placeholder={images.icPlaceholderBanner} style={styles.cover} />
      <Text numberOfLines={2} style={styles.title}>
        {videoTitle}
      </Text>
      <Text style={styles.shares}>{videoShareNum}人转发</Text>
    </KQTouchableOpacity>
  )
}

const SPACE = 9
/**
 * Two cards and the gap fill the content width: with cw = 351, a card is (351 - 9) / 2 = 171 wide
 * and its cover 98 high.
 */
const WIDTH = (dimensions.cw - SPACE) / 2

/**
 * A cell of the list is half the screen wide, so the right card's margin counts from the middle of
 * the screen. With sw = 375, h = 16 and cw = 343, WIDTH is 167, the card has to start at 16 + 167
 * + 9 = 192, and its margin is 192 - 187.5 = 4.5.
 */
const styles = StyleSheet.create({
  top: { height: 14 },
  card: { width: WIDTH, marginBottom: 14, borderRadius: 8, backgroundColor: colors.white, overflow: 'hidden' },
  left: { marginLeft: dimensions.h },
  right: { marginLeft: dimensions.h + SPACE - dimensions.sw / 2 + WIDTH },
  cover: { width: WIDTH, height: (WIDTH * 98) / 171 },
  title: { height: 36, marginTop: 8, marginHorizontal: 8, fontSize: 13, lineHeight: 18, color: colors.title },
  shares: { marginVertical: 8, marginHorizontal: 8, fontSize: 12, color: colors.subtitle },
})
