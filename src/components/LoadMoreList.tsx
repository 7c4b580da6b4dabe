/*
 * Shows rows that arrive page by page, either as a flat list or grouped in sections with sticky
 * headers. The paging state lives in usePagedList: its list carries the rows, the face for the
 * whole list, the footer type and the refreshing flag, while reload and loadMore are the two ways
 * to ask for rows. Pulling down, reaching the end, and pressing the footer or the error face all
 * end in one of those two calls. Both layouts receive the same footer, refresh control and scroll
 * settings, so a change there affects each of them.
 */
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
import { colors, insets, stylez } from '@/res'
import { FooterView } from './FooterView'
import { KQRefreshControl } from './KQRefreshControl'
import { AllLoadType } from './pagedList'
import { StatefulContainer } from './StatefulContainer'
import { type LoadMoreListController, type PageLoad, usePagedList } from './usePagedList'

export { AllLoadType, type LoadMoreListController, type PageLoad }

export type ListSection<Row> = { data: Row[]; key?: string; title?: string }
type ListElement = ReactElement | ComponentType | null

type CommonProps<Row> = {
  onLoad: (load: PageLoad<Row>) => void
  firstPageNum?: number
  pageSize?: number
  maxPageNum?: number
  allLoadType?: AllLoadType
  /** Off: the list stays empty until its controller reloads it. */
  autoLoad?: boolean
  /** How near its end the list asks for more, in parts of its visible height. */
  threshold?: number
  controller?: RefObject<LoadMoreListController<Row> | null>
  /**
   * Runs on a pull only; a retry from the error face reloads without it.
   */
  onRefresh?: () => void
  disableRefreshControl?: boolean
  tintColor?: string
  /**
   * The list sets type and onErrorPress itself from the paging state, so a screen can pass
   * everything but those and the children.
   */
  stateful?: Omit<ComponentProps<typeof StatefulContainer>, 'type' | 'onErrorPress' | 'children'>
  style?: StyleProp<ViewStyle>
  keyExtractor?: (row: Row, index: number) => string
  ItemSeparatorComponent?: ComponentType | null
  ListHeaderComponent?: ListElement
  footerAboveLoadMore?: ReactElement | null
  footerBelowLoadMore?: ReactElement | null
  /**
   * Takes a finished element, not a component type, and is drawn between footerAboveLoadMore and
   * the load-more footer.
   */
  FooterSeparatorComponent?: ReactElement | null
  addBottomLine?: boolean
  doneText?: string
}

type FlatProps<Row> = {
  useSectionList?: false
  /**
   * The second argument is the whole array of rows, for items whose look depends on their
   * neighbours.
   */
  renderFlatItem: (info: { item: Row; index: number }, rows: Row[]) => ReactElement | null
  numColumns?: number
}

type SectionProps<Row, Item, Section extends ListSection<Item>> = {
  useSectionList: true
  generateSections: (rows: Row[]) => Section[]
  renderSectionItem: (info: { item: Item; index: number; section: Section }) => ReactElement | null
  /** Called with null while the list shows its loading, empty or error face. */
  renderSectionHeader?: (info: { section: Section } | null) => ReactElement | null
  /**
   * Positions used through this ref count headers as well as items, because the list holds both in
   * one array.
   */
  refSectionList?: Ref<FlashListRef<unknown>>
}

/**
 * The value of useSectionList selects the branch: with true, generateSections and
 * renderSectionItem are required; without it, renderFlatItem is.
 */
export type LoadMoreListProps<
  Row,
  Item = Row,
  Section extends ListSection<Item> = ListSection<Item>,
> = CommonProps<Row> & (FlatProps<Row> | SectionProps<Row, Item, Section>)

/**
 * One line of the flattened section list. An item's index counts within its section, not within
 * the flattened array.
 */
type SectionEntry<Item, Section> =
  { kind: 'header'; section: Section } | { kind: 'item'; item: Item; index: number; section: Section; isLast: boolean }

/** Shows server rows page by page. The screen brings the loader; the list decides which page to ask for and when. */
export function LoadMoreList<Row, Item = Row, Section extends ListSection<Item> = ListSection<Item>>(
  props: LoadMoreListProps<Row, Item, Section>,
) {
  const { onLoad, controller, autoLoad = true, firstPageNum = 1, pageSize = 10, maxPageNum = 1 } = props
  const { allLoadType = AllLoadType.Default, threshold = 0.2, style, stateful, ListHeaderComponent } = props
  const rules = { firstPageNum, pageSize, maxPageNum, allLoadType }
  const { list, reload, loadMore } = usePagedList({ ...rules, onLoad, autoLoad, controller })

  // The screen's own onRefresh runs before the reload starts, so anything it resets is already in
  // place by then.
  const refresh = () => {
    props.onRefresh?.()
    reload(true)
  }
  const common = {
    style: StyleSheet.flatten(style),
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
    refreshControl: props.disableRefreshControl ? undefined : (
      <KQRefreshControl
        style={stylez.bgTransparent}
        refreshing={list.isRefreshing}
        onRefresh={refresh}
        tintColor={props.tintColor ?? colors.primary}
      />
    ),
    // With the default threshold of 0.2, a list 600 points high asks for more once its end is
    // within 120 points. Here and in the drag footer loadMore gets false; only a press on the
    // footer's error passes true.
    onEndReached: () => loadMore(false),
    onEndReachedThreshold: threshold,
    scrollIndicatorInsets: insets.right1,
    keyboardDismissMode: 'on-drag',
    keyboardShouldPersistTaps: 'handled',
  } as const

  // While the face isn't content, the header is drawn here, above the container, and at content
  // the list draws it, so it never appears twice. Only a ready element gets this treatment: a
  // header given as a component type is left out until there is content.
  return (
    <>
      {list.face !== 'content' && isValidElement(ListHeaderComponent) && ListHeaderComponent}
      {list.face !== 'content' && props.useSectionList && props.renderSectionHeader?.(null)}
      <StatefulContainer {...stateful} type={list.face} onErrorPress={() => reload(false)}>
        {props.useSectionList ? (
          <SectionedRows {...props} rows={list.rows} common={common} />
        ) : (
          <FlashList
            {...common}
            data={list.rows}
            renderItem={({ item, index }) => props.renderFlatItem({ item, index }, list.rows)}
            keyExtractor={props.keyExtractor}
            numColumns={props.numColumns}
            ItemSeparatorComponent={props.ItemSeparatorComponent}
          />
        )}
      </StatefulContainer>
    </>
  )
}

type SectionedRowsProps<Row, Item, Section extends ListSection<Item>> = SectionProps<Row, Item, Section> &
  Pick<CommonProps<Row>, 'ItemSeparatorComponent'> & { rows: Row[]; common: object }

/** Sections in the recycling list: headers and rows in one line, the headers sticking to the top. */
function SectionedRows<Row, Item, Section extends ListSection<Item>>({
  rows,
  common,
  generateSections,
  renderSectionHeader,
  renderSectionItem,
  refSectionList,
  ItemSeparatorComponent,
}: SectionedRowsProps<Row, Item, Section>) {
  // Two sections with 2 and 1 items become header, item 0, item 1, header, item 0. isLast is true
  // for item 1 of the first and item 0 of the second, so no separator follows the end of a
  // section. A section without items still gives its header.
  const entries = generateSections(rows).flatMap((section): SectionEntry<Item, Section>[] => [
    { kind: 'header', section },
    ...section.data.map(
      (item, index) => ({ kind: 'item', item, index, section, isLast: index === section.data.length - 1 }) as const,
    ),
  ])
  // Sticky positions refer to the flattened array, so the example above gives 0 and 3, not the
  // section numbers 0 and 1.
  const headers = entries.flatMap((entry, index) => (entry.kind === 'header' ? [index] : []))
  return (
    <FlashList
      {...common}
      ref={refSectionList as Ref<FlashListRef<SectionEntry<Item, Section>>>}
      data={entries}
      getItemType={(entry) => entry.kind}
      stickyHeaderIndices={headers}
      renderItem={({ item: entry }) =>
        entry.kind === 'header' ? (
          (renderSectionHeader?.(entry) ?? null)
        ) : (
          <>
            {renderSectionItem(entry)}
            {!entry.isLast && ItemSeparatorComponent && <ItemSeparatorComponent />}
          </>
        )
      }
    />
  )
}

const styles = StyleSheet.create({ footerLine: { borderTopWidth: 0.5, borderTopColor: colors.line } })
