import { FlashList, type FlashListRef } from '@shopify/flash-list'
import {
  type ComponentProps,
  type ComponentType,
  isValidElement,
  type ReactElement,
  type Ref,
  type RefObject,
} from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { scrollByHand } from '@/platform/scrollByHand'
import { colors, insets, stylez } from '@/res'
import { FooterView } from './FooterView'
import { KQRefreshControl } from './KQRefreshControl'
import { AllLoadType } from './pagedList'
import { type ListSection, SectionedFlashList } from './SectionedFlashList'
import { StatefulContainer } from './StatefulContainer'
import { uniqueKeys } from './uniqueKeys'
import { type LoadMoreListController, type PageLoad, type PageLoader, usePagedList } from './usePagedList'

export { AllLoadType, type ListSection, type LoadMoreListController, type PageLoad }

type CommonProps<Row> = {
  onLoad: PageLoader<Row>
  firstPageNum?: number
  pageSize?: number
  maxPageNum?: number
  allLoadType?: AllLoadType
  /** With false, the list stays empty until its controller reloads it. */
  autoLoad?: boolean
  /** The distance from the end at which the next page is loaded, as a part of the list's visible height. */
  threshold?: number
  controller?: RefObject<LoadMoreListController<Row> | null>
  onRefresh?: () => void
  disableRefreshControl?: boolean
  tintColor?: string
  /** The texts and pictures for a list that is loading, empty or failed. */
  stateful?: Omit<ComponentProps<typeof StatefulContainer>, 'type' | 'onErrorPress' | 'children'>
  style?: StyleProp<ViewStyle>
  ItemSeparatorComponent?: ComponentType | null
  /** An element is also shown while the list is loading, empty or failed; a component only above rows. */
  ListHeaderComponent?: ReactElement | ComponentType | null
  footerAboveLoadMore?: ReactElement | null
  footerBelowLoadMore?: ReactElement | null
  FooterSeparatorComponent?: ReactElement | null
  addBottomLine?: boolean
  doneText?: string
}

type FlatProps<Row> = {
  useSectionList?: false
  /**
   * Views are recycled: when one leaves the screen it is used for another row. A view with a state of its own (opened,
   * loaded) therefore needs the row's id as its `key`.
   */
  renderFlatItem: (info: { item: Row; index: number }, rows: Row[]) => ReactElement | null
  keyExtractor?: (row: Row, index: number) => string
  numColumns?: number
}

type SectionProps<Row, Item, Section extends ListSection<Item>> = {
  useSectionList: true
  generateSections: (rows: Row[]) => Section[]
  /** The same holds as for `renderFlatItem`. */
  renderSectionItem: (info: { item: Item; index: number; section: Section }) => ReactElement | null
  /** Called with null for a list that is loading, empty or failed. */
  renderSectionHeader?: (info: { section: Section } | null) => ReactElement | null
  refSectionList?: Ref<FlashListRef<unknown>>
  keyExtractor?: (item: Item, index: number) => string
}

export type LoadMoreListProps<
  Row,
  Item = Row,
  Section extends ListSection<Item> = ListSection<Item>,
> = CommonProps<Row> & (FlatProps<Row> | SectionProps<Row, Item, Section>)

/**
 * Shows rows from the server page by page. The screen provides the loader, and the list decides which page to load and
 * when.
 */
export function LoadMoreList<Row, Item = Row, Section extends ListSection<Item> = ListSection<Item>>(
  props: LoadMoreListProps<Row, Item, Section>,
) {
  const { onLoad, controller, autoLoad = true, firstPageNum = 1, pageSize = 10, maxPageNum = 1 } = props
  const { allLoadType = AllLoadType.Default, threshold = 0.2, stateful, ListHeaderComponent } = props
  const rules = { firstPageNum, pageSize, maxPageNum, allLoadType }
  const { list, reload, loadMore } = usePagedList({ ...rules, onLoad, autoLoad, controller })

  const refresh = () => {
    props.onRefresh?.()
    reload(true)
  }
  const listProps = {
    ListHeaderComponent,
    ListFooterComponent: (
      <View>
        {props.footerAboveLoadMore}
        {props.FooterSeparatorComponent}
        <FooterView
          type={list.footer}
          isEmpty={list.rows.length === 0}
          doneText={props.doneText}
          style={props.addBottomLine && styles.footerLine}
          onDragLoadMorePress={() => loadMore(false)}
          onErrorPress={() => loadMore(true)}
        />
        {props.footerBelowLoadMore}
      </View>
    ),
    ItemSeparatorComponent: props.ItemSeparatorComponent,
    refreshControl: props.disableRefreshControl ? undefined : (
      <KQRefreshControl
        style={stylez.bgTransparent}
        refreshing={list.isRefreshing}
        onRefresh={refresh}
        tintColor={props.tintColor ?? colors.primary}
      />
    ),
    onEndReached: () => loadMore(false),
    onEndReachedThreshold: threshold,
    // After a refresh the list shows its top, where new rows are.
    maintainVisibleContentPosition: { disabled: true },
    scrollIndicatorInsets: insets.right1,
    keyboardShouldPersistTaps: 'handled',
    ...scrollByHand(),
  } as const

  return (
    <>
      {list.face !== 'content' && isValidElement(ListHeaderComponent) && ListHeaderComponent}
      {list.face !== 'content' && props.useSectionList && props.renderSectionHeader?.(null)}
      <StatefulContainer {...stateful} type={list.face} onErrorPress={() => reload(false)}>
        <View style={[styles.list, props.style]}>
          {props.useSectionList ? (
            <SectionedFlashList
              {...listProps}
              sections={props.generateSections(list.rows)}
              renderSectionHeader={props.renderSectionHeader}
              renderItem={props.renderSectionItem}
              keyExtractor={props.keyExtractor}
              ref={props.refSectionList}
            />
          ) : (
            <FlatRows {...props} listProps={listProps} rows={list.rows} />
          )}
        </View>
      </StatefulContainer>
    </>
  )
}

type FlatRowsProps<Row> = FlatProps<Row> & { rows: Row[]; listProps: object }

function FlatRows<Row>({ rows, renderFlatItem, keyExtractor, numColumns, listProps }: FlatRowsProps<Row>) {
  const keys = keyExtractor && uniqueKeys(rows, keyExtractor)
  // Rows that don't depend on the others aren't drawn again when those change.
  const seenRows = renderFlatItem.length > 1 ? rows : NO_ROWS
  return (
    <FlashList<Row>
      {...listProps}
      data={rows}
      renderItem={(info) => renderFlatItem(info, seenRows)}
      keyExtractor={keys && ((_row, index) => keys[index] ?? '')}
      numColumns={numColumns}
    />
  )
}

const NO_ROWS: never[] = []

const styles = StyleSheet.create({
  list: { flex: 1 },
  footerLine: { borderTopWidth: 0.5, borderTopColor: colors.line },
})
