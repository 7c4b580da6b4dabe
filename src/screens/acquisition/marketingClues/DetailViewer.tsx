/*
 * Draws a card for one viewer of shared content: picture, name and place, then the last view and
 * the number of views, then a closing row. isLive changes that closing row alone, which shows the
 * total watching time for a live broadcast and the time of sharing for other content. The
 * component holds no state and prints the dates and durations as they come.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQImage } from '@/components/media/KQImage'
import type { ClueViewer } from '@/core/requests/clues'
import { colors, dimensions, fontWeights } from '@/res'

type DetailViewerProps = { viewer: ClueViewer; isLive: boolean }

/** A friend who has opened the shared content. */
export function DetailViewer({ viewer, isLive }: DetailViewerProps) {
  // A missing viewTimes shows as "--", while a real 0 stays 0. A viewer without the WeChat flag is
  // labelled as a QQ friend.
  const { nickName, headPicUrl, location, recViewDate, viewTimes, viewDuration, shareDate, isFromWeChat } = viewer
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <KQImage path={headPicUrl} style={styles.avatar} />
        <Text numberOfLines={1} style={styles.name}>
          {nickName}
        </Text>
        <Text style={styles.text}>{location}</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.text}>最近查看：{recViewDate}</Text>
        <Text style={styles.text}>查看次数：{viewTimes ?? '--'}</Text>
      </View>
      <View style={styles.line} />
      <View style={styles.row}>
        <Text style={styles.text}>{isLive ? `累计观看时长：${viewDuration}` : `分享时间：${shareDate}`}</Text>
        <Text style={styles.text}>{isFromWeChat ? '微信好友' : 'QQ好友'}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: 10,
    marginHorizontal: dimensions.h,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  avatar: { width: 55, height: 55, borderRadius: 27.5 },
  name: { flex: 1, marginHorizontal: 10, fontSize: 16, fontWeight: fontWeights.Medium, color: colors.title },
  text: { fontSize: 13, color: colors.contentLight },
  line: { height: 0, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
})
