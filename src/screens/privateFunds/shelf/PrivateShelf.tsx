/*
 * Shows the shelf of private funds as one sectioned list: a header, a section for each category
 * sent and, if there are any articles, a last section with them. usePrivateShelf supplies the
 * data, the loading state and the functions to load and refresh; an error press calls load, a pull
 * on the list calls refresh. A notice for qualified investors lies over the list until it is
 * confirmed, and a parent can show or hide it through the ref.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { KQRefreshControl } from '@/components/lists/KQRefreshControl'
import { SectionedFlashList } from '@/components/lists/SectionedFlashList'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import type { Navigation } from '@/core/navigation'
import type { PrivateShelfProduct } from '@/core/requests/privateProducts'
import type { WikiArticle } from '@/core/requests/wiki'
import { useOnRefresh } from '@/platform/useOnRefresh'
import { colors, dimensions, stylez } from '@/res'
import { pushToPrivateAllProductsScreen } from '../allProducts/privateAllProductsRoute'
import { night } from '../night'
import { PrivateWikiView } from '../wiki/PrivateWikiView'
import { pushToPrivateFundWikiScreen } from '../wiki/privateWikiRoute'
import { HeaderView } from './HeaderView'
import { HeadTitleView } from './HeadTitleView'
import { QualifiedInvestorView } from './QualifiedInvestorView'
import { ShelveProductView } from './ShelveProductView'
import { usePrivateShelf } from './usePrivateShelf'

/** While the notice for qualified investors is visible, it covers the shelf. */
export type PrivateShelfHandle = { updateQualifiedVisible(isVisible: boolean): void }

export type PrivateShelfProps = {
  ref?: Ref<PrivateShelfHandle>
  navigation: Navigation
  /** Shown in the main screen, whose tab bar may lie over its end. */
  isManTab: boolean
  style?: StyleProp<ViewStyle>
}

/** A private fund, or all articles in one frame. */
type Row = PrivateShelfProduct | WikiArticle[]
/**
 * Each section carries its own showMore, so the heading need not know whether it leads to products
 * or to articles.
 */
type Section = { title: string; subtitle: string; showMore: () => void; data: Row[] }

/** The private funds that advisors may recommend. */
export function PrivateShelf({ ref, navigation, isManTab, style }: PrivateShelfProps) {
  // The notice is visible from the start. Its state lives in this component, so a new mount shows
  // it again even after it was confirmed.
  const [isNoticeVisible, updateQualifiedVisible] = useState(true)
  // The state setter itself is the method handed out. React keeps its identity stable, so the
  // empty dependency list cannot leave a stale one in the handle.
  useImperativeHandle(ref, () => ({ updateQualifiedVisible }), [])
  const { type, data, articles, undoneCount, load, refresh } = usePrivateShelf()
  const { refreshing, onRefresh } = useOnRefresh(refresh)
  // List and notice both get this padding, since the tab bar may lie over the end of either.
  const paddingBottom = isManTab ? dimensions.bottomTabBarHeight : 0

  // Before data arrives this gives an empty array. It is a new array on each render, so pushing
  // the articles section below does not alter the loaded data.
  const sections = (data?.sections ?? []).map(
    ({ category, data: products }): Section => ({
      title: category.categoryName,
      subtitle: category.categoryDescribe,
      // The category's parent is passed as the root and the category itself as the current choice,
      // along with the whole category list.
      showMore: () =>
        pushToPrivateAllProductsScreen(navigation, {
          rootCategoryId: category.parentId,
          currentCategoryId: category.id,
          categoryList: data?.categoryList ?? [],
        }),
      data: products,
    }),
  )
  // The extra brackets make all articles a single list item, which puts them in one frame;
  // renderItem recognises that item by Array.isArray. Without articles the heading is left out
  // too.
  if (articles.length > 0) {
    const showMore = () => pushToPrivateFundWikiScreen(navigation)
    sections.push({ title: '私募百科', subtitle: '从这里开始认识私募', showMore, data: [articles] })
  }
  return (
    <View style={[styles.page, style]}>
      <StatefulContainer type={type} onErrorPress={load}>
        <View style={styles.shelf}>
          <SectionedFlashList<Row, Section>
            sections={sections}
            renderSectionHeader={({ section: { title, subtitle, showMore } }) => (
              <HeadTitleView isShowMore title={title} subtitle={subtitle} showMoreAction={showMore} />
            )}
            renderItem={({ item }) =>
              Array.isArray(item) ? <Articles articles={item} /> : <ShelveProductView product={item} />
            }
            ListHeaderComponent={
              <HeaderView topList={data?.topList} categoryList={data?.categoryList} undoneCount={undoneCount} />
            }
            refreshControl={
              <KQRefreshControl
                style={stylez.bgTransparent}
                tintColor={night.gold}
                refreshing={refreshing}
                onRefresh={onRefresh}
              />
            }
            contentContainerStyle={{ paddingBottom }}
            showsVerticalScrollIndicator={false}
          />
        </View>
        {isNoticeVisible && (
          <QualifiedInvestorView
            style={[styles.notice, { paddingBottom }]}
            onConfirmPress={() => updateQualifiedVisible(false)}
          />
        )}
      </StatefulContainer>
    </View>
  )
}

/**
 * A line is asked for after each article but the last: of three articles, those at index 0 and 1
 * get one and index 2 does not.
 */
function Articles({ articles }: { articles: WikiArticle[] }) {
  return (
    <View style={styles.articles}>
      {articles.map((article, index) => (
        <PrivateWikiView key={article.articleId} article={article} showLine={index < articles.length - 1} />
      ))}
    </View>
  )
}

/**
 * The notice is pinned to all four edges and rendered after the shelf, so it lies on top of the
 * list instead of pushing it aside.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  shelf: { flex: 1, backgroundColor: night.ground },
  notice: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  articles: {
    marginHorizontal: dimensions.h,
    marginBottom: 20,
    borderWidth: dimensions.hair,
    borderColor: night.line,
    borderRadius: 12,
    backgroundColor: night.panel,
  },
})
