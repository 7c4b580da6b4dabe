import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { DailyRecommendationReply } from '@/core/requests/dailyRecommendation'
import { timestampToDate } from '@/platform/dates'
import { nativeToast } from '@/platform/host'
import { dimensions, images } from '@/res'
import { BriefPoints } from '../guestMaterial/BriefPoints'
import { DayBadge, shortDay } from '../guestMaterial/DayBadge'
import type { ClipboardShareParams } from '../sharing/handleClipboardShareOnPress'
import { MoreMark } from './MoreMark'

/** The content to share. The screen adds the names for the reports. */
export type PickedContent = Omit<ClipboardShareParams, 'trackTitle' | 'trackPlaceName'>

type HeaderViewProps = {
  paper: DailyRecommendationReply['morningPaperDetail']
  onMorePress: () => void
  onPress: (id: string) => void
  onShare: (content: PickedContent) => void
}

/** The first points of today's morning paper. */
export function HeaderView({ paper, onMorePress, onPress, onShare }: HeaderViewProps) {
  const day = paper?.ctime ? timestampToDate(paper.ctime * 1000) : ''
  const share = () => {
    if (!paper) return nativeToast('今日早报尚未发布')
    const { id, brief, articleVerbalTrick: clipboardText } = paper
    const title = `${day.slice(5)} | Tavric早报 ${brief}`
    const trackAppShareWindowsTitle = shortDay(day)
    const imageUrl = '/share-news-icon.png'
    onShare({ kind: 'morningPaper', id, title, clipboardText, imageUrl, trackAppShareWindowsTitle })
  }
  return (
    <View style={styles.paper}>
      <KQTouchableOpacity aria-label="更多早报" activeOpacity={0.6} style={styles.head} onPress={onMorePress}>
        <Image source={images.icKqMorningTitle} style={styles.title} />
        <DayBadge day={day} />
        <MoreMark />
      </KQTouchableOpacity>
      {paper && <BriefPoints brief={paper.brief} onPress={() => onPress(paper.id)} />}
      <KQButton gradient size="none" text="一键获客" style={styles.button} onPress={share} />
    </View>
  )
}

const styles = StyleSheet.create({
  paper: { paddingHorizontal: dimensions.h, paddingBottom: 16 },
  head: { flexDirection: 'row', alignItems: 'center', height: 48 },
  title: { width: 75, height: 18 },
  button: { alignSelf: 'center', width: 200, height: 40, borderRadius: 20 },
})
