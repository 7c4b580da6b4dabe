/*
 * Fills the account page of a friend without holdings with a banner of advice and one
 * recommendation card for each theme. The themes are the only request made here, and the banner
 * shows without waiting for them. The products are left to each RecommendProductCard.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { QueryResultView } from '@/components/lists/QueryResultView'
import { useQueryFamilyAssetThemes } from '@/core/requests/familyAssetThemes'
import { LottieView } from '@/platform/LottieView'
import { colors, dimensions, images } from '@/res'
import { lotties } from '@/res/lotties'
import { PagePanel } from '../header/PagePanel'
import { SeparationTitleView } from '../SeparationTitleView'
import { RecommendProductCard } from './RecommendProductCard'

/** For a friend without holdings: the purpose of each part of a family account, and products to start with. */
export function NoAssetsExhibitView() {
  const themes = useQueryFamilyAssetThemes()
  // The banner stands outside the white panel and has its picture as first child, so the animation
  // and the advice are painted over it. The cards keep the order in which the themes arrive.
  return (
    <>
      <SeparationTitleView title="好友暂未持有资产，可以试试推荐产品" />
      <View style={styles.banner}>
        <Image source={images.icAssetMainConfigBg} style={styles.bannerPicture} />
        <LottieView source={lotties.vqAssistantNoTruning} isLooping style={styles.assistant} />
        <Text style={styles.advice}>{'建议先了解客户需求\n根据实际情况推荐下方产品'}</Text>
      </View>
      <PagePanel style={styles.panel}>
        <QueryResultView
          result={themes}
          emptyStyle={styles.face}
          errorStyle={styles.face}
          isEmpty={(rows) => rows.length === 0}
          renderContent={(rows) => (
            <View style={styles.cards}>
              {rows.map((theme) => (
                <RecommendProductCard key={theme.categoryCode} item={theme} />
              ))}
            </View>
          )}
        />
      </PagePanel>
    </>
  )
}

/**
 * Keeps the banner's ratio of 349 to 92: a content width of 343 gives a height of about 90.
 */
const BANNER_HEIGHT = (dimensions.cw * 92) / 349

/**
 * The picture is taken out of the row's layout, so it needs the banner's full size spelled out
 * again.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    width: dimensions.cw,
    height: BANNER_HEIGHT,
    marginTop: 16,
    marginBottom: 20,
    marginHorizontal: dimensions.h,
    paddingLeft: 14,
    columnGap: 8,
  },
  bannerPicture: { position: 'absolute', top: 0, left: 0, width: dimensions.cw, height: BANNER_HEIGHT },
  assistant: { width: 64, height: 45 },
  advice: { fontSize: 16, lineHeight: 24, color: colors.white },
  panel: { paddingTop: 40 },
  face: { height: 280 },
  cards: { marginHorizontal: dimensions.h, rowGap: 14 },
})
