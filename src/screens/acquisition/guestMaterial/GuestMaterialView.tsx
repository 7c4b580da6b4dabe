import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { useRefetchAtVisit } from '@/core/query/queryHooks'
import { useQueryArticleAndVideoNum, useQueryNewDetail } from '@/core/requests/guestMaterial'
import { colors, dimensions, fontWeights, images } from '@/res'
import { GuestMaterialHeadView } from './GuestMaterialHeadView'
import { GuestMaterialItemView } from './GuestMaterialItemView'

type GuestMaterialViewProps = {
  visit: number
  /** Gets the id of the morning paper. */
  onHeaderPress: (id: string) => void
  onMorePress: () => void
  onArticlePress: () => void
  onVideoPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Material with which advisors win new friends, on the home tab. */
export function GuestMaterialView(props: GuestMaterialViewProps) {
  const { visit, onHeaderPress, onMorePress, onArticlePress, onVideoPress, style } = props
  const news = useQueryNewDetail()
  const counts = useQueryArticleAndVideoNum()
  useRefetchAtVisit(visit, [news, counts])
  if (!news.data && !counts.data) return null
  return (
    <View style={[styles.panel, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        获客素材
      </Text>
      <GuestMaterialHeadView data={news.data} onItemPress={onHeaderPress} onMorePress={onMorePress} />
      {counts.data && (
        <View style={styles.entries}>
          <GuestMaterialItemView
            title="获客文章"
            desc={`本日更新${counts.data.articleNum ?? 0}篇文章`}
            icon={images.icHomeArticleBg}
            onPress={onArticlePress}
          />
          <GuestMaterialItemView
            title="视频中心"
            desc={`${counts.data.videoNum ?? 0}条视频可分享`}
            icon={images.icHomeVideoBg}
            onPress={onVideoPress}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { width: dimensions.cw, marginTop: 20, marginHorizontal: dimensions.h },
  title: { marginLeft: 5, marginBottom: 12, fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  entries: { flexDirection: 'row', justifyContent: 'space-between' },
})
