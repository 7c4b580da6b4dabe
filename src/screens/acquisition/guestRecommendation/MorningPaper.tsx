import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import type { DailyRecommendation } from '@/core/requests/dailyRecommendation'
import { timestampToDate } from '@/platform/dates'
import { nativeToast } from '@/platform/host'
import { dimensions, images } from '@/res'
import { BriefPoints } from '../guestMaterial/BriefPoints'
import { DayBadge, shortDay } from '../guestMaterial/DayBadge'
import type { ClipboardShareParams } from '../sharing/handleClipboardShareOnPress'
import { MoreLink } from './MoreLink'

type MorningPaperProps = {
  paper: DailyRecommendation['morningPaperDetail']
  onMorePress: () => void
  onPress: (id: string) => void
  onShare: (content: ClipboardShareParams) => void
}

/** The day's paper in short. */
export function MorningPaper({ paper, onMorePress, onPress, onShare }: MorningPaperProps) {
  const day = paper?.ctime ? timestampToDate(paper.ctime * 1000) : ''
  const share = () => {
    if (!paper) return nativeToast('今日早报尚未发布')
    const { id, brief, articleVerbalTrick: words } = paper
    const title = `${day.slice(5)} | Tavric早报 ${brief}`
    onShare({ kind: 'morningPaper', id, title, words, picture: '/share-news-icon.png', reportTitle: shortDay(day) })
  }
  return (
    <View style={styles.paper}>
      <View style={styles.head}>
        <Image source={images.icKqMorningTitle} style={styles.title} />
        <DayBadge day={day} />
        <View style={styles.more}>
          <MoreLink label="更多早报" onPress={onMorePress} />
        </View>
      </View>
      {paper && <BriefPoints brief={paper.brief} onPress={() => onPress(paper.id)} />}
      <KQButton gradient size="none" text="一键获客" style={styles.button} onPress={share} />
    </View>
  )
}

const styles = StyleSheet.create({
  paper: { paddingHorizontal: dimensions.h, paddingBottom: 16 },
  head: { flexDirection: 'row', alignItems: 'center', height: 48 },
  title: { width: 75, height: 18 },
  more: { marginLeft: 'auto' },
  button: { alignSelf: 'center', width: 200, height: 40, borderRadius: 20 },
})
