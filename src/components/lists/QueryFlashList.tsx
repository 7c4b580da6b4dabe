import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type Ref, useRef } from 'react'
import Animated from 'react-native-reanimated'
import type { EmptyViewHandle } from './EmptyView'
import { type QueryListProps, useQueryList } from './useQueryList'

type QueryFlashListProps<Row, Item> = QueryListProps<Row> &
  Omit<FlashListProps<Item>, 'data' | keyof QueryListProps<Row>> & {
    /** Makes the list's items from the rows, for example with headers between them. */
    dataTransformer?: (rows: Row[]) => Item[]
    /** Returns the positions of the items that stick to the top. */
    stickyHeaderIndicesGenerater?: (items: Item[]) => number[]
    /** Makes the empty view as high as the list. */
    emptyFull?: boolean
    ref?: Ref<FlashListRef<Item>>
  }

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList)

export function QueryFlashList<Row, Item = Row>({
  dataTransformer,
  stickyHeaderIndicesGenerater,
  emptyFull,
  onLayout,
  ...props
}: QueryFlashListProps<Row, Item>) {
  const { rows, animated, listProps, renderFooter } = useQueryList(props)
  const emptyView = useRef<EmptyViewHandle>(null)
  const items = dataTransformer ? dataTransformer(rows) : (rows as unknown[] as Item[])
  const List = (animated ? AnimatedFlashList : FlashList) as typeof FlashList
  return (
    <List
      stickyHeaderIndices={stickyHeaderIndicesGenerater?.(items)}
      {...listProps}
      data={items}
      ListFooterComponent={renderFooter(items.length === 0, emptyView)}
      onLayout={(event) => {
        if (emptyFull) emptyView.current?.updateHeight(event.nativeEvent.layout.height)
        onLayout?.(event)
      }}
    />
  )
}
