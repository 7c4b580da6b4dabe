/*
 * Builds the wiki's start page from two independent requests: one for the banners, one for the top
 * articles and the categories. Each section is drawn only when its list has entries, so the page
 * fills up in whatever order the replies arrive. Pulling down and pressing the error notice both
 * reload the two together. Articles open the detail screen directly, while a category opens its
 * list first.
 */
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { TitleBarButton } from '@/components/TitleBarButton'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { requestWikiBanner, requestWikiCategoryList } from '@/core/requests/wiki'
import { useLoad } from '@/core/useLoad'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, fontWeights, images, stylez } from '@/res'
import { PRIVATE_FUND_WIKI, pushToPrivateFundWikiListScreen, pushToWikiDetailScreen } from './privateWikiRoute'
import { WikiBanner } from './WikiBanner'

/** Short articles that explain private funds. */
function PrivateFundWikiScreen({ navigation }: ScreenProps) {
  // Each part appears as soon as it has loaded. One that fails keeps its last content.
  const pictures = useLoad(requestWikiBanner, '', { keepsLast: true })
  const catalogue = useLoad(requestWikiCategoryList, '', { keepsLast: true })
  // Both refreshes start at once. The combined promise resolves when both have, or rejects with
  // the first that does.
  const { refreshing, onRefresh } = useOnRefresh(() => Promise.all([pictures.refresh(), catalogue.refresh()]))
  const types = [pictures.type, catalogue.type]
  // The spinner covers loads that no pull has started, such as the first one, as well as a
  // refresh.
  const isLoading = refreshing || types.includes('loading')

  // There is no data before the first success, so an empty list stands in and the banner is left
  // out.
  const banners = pictures.data ?? []
  // The fallback has both lists, so the lengths below can be read without checks while the
  // catalogue is still missing.
  const { topCategoryList, categoryList } = catalogue.data ?? { topCategoryList: [], categoryList: [] }
  // True only if all three lists are empty. No banners, no top articles and 4 categories add up to
  // 4, so the page counts as filled.
  const isEmpty = banners.length + topCategoryList.length + categoryList.length === 0
  // The error notice needs three things at once: nothing to show, nothing loading and at least one
  // failed request. If the banners fail but categories are there, the page simply appears without
  // banners. If both requests succeed with empty lists, the content is blank and no error is
  // shown. The banner's key is the number of pictures, so a change in that number mounts it anew
  // and resets any state it holds; new pictures in the same number don't.
  return (
    <Scaffold titleBar={null} statusBar={{ barStyle: 'light-content' }} style={styles.page}>
      <View style={styles.header}>
        <Image source={images.icBaikeBg} resizeMode="cover" style={styles.ground} />
        <TitleBarButton
          accessibilityLabel="返回"
          icon={images.icBack}
          iconColor={colors.white}
          iconSize={20}
          onPress={() => closeScreen(navigation)}
        />
        <Image source={images.icBaikeTitle} style={styles.title} />
        <Text style={styles.subtitle}>关于私募，你想知道的，都在这里!</Text>
      </View>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<KQRefreshControl style={stylez.bgTransparent} refreshing={isLoading} onRefresh={onRefresh} />}
      >
        <StatefulContainer
          type={isEmpty && !isLoading && types.includes('error') ? 'error' : 'content'}
          style={styles.notice}
          onErrorPress={onRefresh}
        >
          {banners.length > 0 && <WikiBanner key={banners.length} banners={banners} />}
          {topCategoryList.length > 0 && (
            <ScrollView
              horizontal
              bounces={false}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.topArticles}
            >
              {topCategoryList.map(({ articleId, articleTitle, categoryTitle }) => (
                <KQTouchableOpacity
                  key={articleId}
                  activeOpacity={0.6}
                  style={styles.topArticle}
                  onPress={() => pushToWikiDetailScreen(navigation, { title: articleTitle, articleId })}
                >
                  <Text numberOfLines={1} style={styles.name}>
                    {categoryTitle}
                  </Text>
                  <Text numberOfLines={1} style={styles.note}>
                    {articleTitle}
                  </Text>
                </KQTouchableOpacity>
              ))}
            </ScrollView>
          )}
          {categoryList.length > 0 && (
            <>
              <Text accessibilityRole="header" style={styles.heading}>
                百科分类
              </Text>
              <View style={styles.categories}>
                {categoryList.map(({ categoryId, categoryTitle, articleCount }) => (
                  <KQTouchableOpacity
                    key={categoryId}
                    activeOpacity={0.6}
                    style={styles.category}
                    onPress={() => pushToPrivateFundWikiListScreen(navigation, { title: categoryTitle, categoryId })}
                  >
                    <Text numberOfLines={1} style={styles.name}>
                      {categoryTitle}
                    </Text>
                    <Text style={styles.note}>{`共${articleCount}篇`}</Text>
                  </KQTouchableOpacity>
                ))}
              </View>
            </>
          )}
        </StatefulContainer>
      </ScrollView>
    </Scaffold>
  )
}

/**
 * Part of the width of a top article: two paddings of 20 and two gaps of 7.5 make the 55 that is
 * subtracted below. On a screen 390 wide each card gets about 111.7, so three fit exactly and
 * further ones are reached by scrolling. Change the gap and the 55 together.
 */
const GAP = 7.5

/**
 * Two categories share a row: 52 is two paddings of 20 plus the gap of 12, so a width of 390 gives
 * 169 each, and 169 + 12 + 169 fills the 350 between the paddings. A larger gap or padding without
 * a larger 52 would wrap them to one per row. In the header, `ground` is taken out of the layout
 * and rendered first, so the button and titles lie on top of it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.background },
  header: { width: dimensions.sw, height: dimensions.sw / 2.1, paddingTop: dimensions.statusBarHeight },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  title: { marginTop: 8, marginLeft: 20 },
  subtitle: { marginTop: 8, marginLeft: 20, fontSize: 12, color: 'rgba(255, 255, 255, 0.8)' },
  content: { paddingBottom: 24 },
  notice: { paddingTop: 72 },
  topArticles: { gap: GAP, marginTop: 16, paddingHorizontal: 20 },
  topArticle: { width: (dimensions.sw - 55) / 3, padding: 12, borderRadius: 8, backgroundColor: colors.white },
  name: { fontSize: 15, lineHeight: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  note: { marginTop: 4, fontSize: 12, lineHeight: 18, color: colors.contentLight },
  heading: {
    marginTop: 24,
    marginBottom: 12,
    marginHorizontal: 20,
    fontSize: 17,
    fontWeight: fontWeights.Semibold,
    color: colors.title,
  },
  categories: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 20 },
  category: {
    width: (dimensions.sw - 52) / 2,
    height: 88,
    justifyContent: 'space-between',
    padding: 14,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
})

export const STACK_CONFIG = { name: PRIVATE_FUND_WIKI, component: PrivateFundWikiScreen }
