/*
 * Flattens sections into one array of header and item entries, which a FlashList takes as its
 * data, and draws an entry according to its type. The keys and the sticky header positions are
 * worked out from the same array, so they must follow its order. The type also goes to
 * `getItemType`, so that a header's view is not recycled for an item.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import type { ComponentType, ReactElement, Ref } from 'react'
import { uniqueKeys } from './uniqueKeys'

export type ListSection<Item> = { data: Item[] }

export type SectionedFlashListProps<Item, Section extends ListSection<Item>> = Omit<
  FlashListProps<unknown>,
  'data' | 'renderItem' | 'keyExtractor' | 'getItemType' | 'stickyHeaderIndices' | 'ItemSeparatorComponent'
> & {
  sections: Section[]
  renderSectionHeader?: (info: { section: Section }) => ReactElement | null
  renderItem: (info: { item: Item; index: number; section: Section }) => ReactElement | null
  keyExtractor?: (item: Item, index: number) => string
  /** Drawn between the items of a section. */
  ItemSeparatorComponent?: ComponentType | null
  ref?: Ref<FlashListRef<unknown>>
}

type Entry<Item, Section> =
  { type: 'header'; section: Section } | { type: 'item'; item: Item; index: number; section: Section; isLast: boolean }

/** A recycling list with sections. The headers stick to the top. */
export function SectionedFlashList<Item, Section extends ListSection<Item>>({
  sections,
  renderSectionHeader,
  renderItem,
  keyExtractor,
  ItemSeparatorComponent,
  ref,
  ...props
}: SectionedFlashListProps<Item, Section>) {
  // `index` restarts at 0 in each section. Sections of 2 and 1 items give header, 0, 1, header, 0,
  // so the sticky indices are 0 and 3. A section without items still yields its header.
  const entries = sections.flatMap((section) => [
    { type: 'header', section } as const,
    ...section.data.map(
      (item, index) => ({ type: 'item', item, index, section, isLast: index === section.data.length - 1 }) as const,
    ),
  ])
  // Headers all ask for the key 'header', so the second becomes 'header#1'. The caller's keys may
  // repeat across sections too, as `index` does.
  const keys =
    keyExtractor &&
    uniqueKeys(entries, (entry) => (entry.type === 'header' ? 'header' : keyExtractor(entry.item, entry.index)))
  return (
    <FlashList<Entry<Item, Section>>
      {...(props as object)}
      ref={ref as Ref<FlashListRef<Entry<Item, Section>>>}
      data={entries}
      keyExtractor={keys && ((_entry, index) => keys[index] ?? '')}
      getItemType={({ type }) => type}
      stickyHeaderIndices={entries.flatMap(({ type }, index) => (type === 'header' ? [index] : []))}
      renderItem={({ item: entry }) =>
        entry.type === 'header' ? (
          (renderSectionHeader?.(entry) ?? null)
        ) : (
          <>
            {renderItem(entry)}
            {!entry.isLast && ItemSeparatorComponent && <ItemSeparatorComponent />}
          </>
        )
      }
    />
  )
}
