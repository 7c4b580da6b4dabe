import { Children, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { ScrollView } from '@/components/basics'
import { snapPage, snapsToPages } from '@/platform/scrollSnap'
import { stylez } from '@/res'
import { pageTops, snapOffsets } from './snapOffsets'

export type AutoSnapScrollViewHandle = { scrollToPage(index: number): void }

type AutoSnapScrollViewProps = {
  ref?: Ref<AutoSnapScrollViewHandle>
  /** One child for each page. */
  children: ReactNode
  scrollEnabled?: boolean
}

/** A column of pages. Scrolling ends at the top of a page, or at the bottom of one that is higher than the screen. */
export function AutoSnapScrollView({ ref, children, scrollEnabled }: AutoSnapScrollViewProps) {
  const scrollView = useRef<ScrollView>(null)
  const [heights, setHeights] = useState<number[]>([])
  const [viewHeight, setViewHeight] = useState(0)

  useImperativeHandle(ref, () => ({
    scrollToPage: (index) =>
      scrollView.current?.scrollTo({ y: index ? pageTops(heights)[index - 1] : 0, animated: true }),
  }))
  const noteHeight = (index: number, { nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout
    if (height) setHeights((known) => Object.assign([...known], { [index]: height }))
  }
  return (
    <ScrollView
      ref={scrollView}
      style={[stylez.flex1, snapsToPages]}
      scrollEnabled={scrollEnabled}
      onLayout={({ nativeEvent }) => setViewHeight(nativeEvent.layout.height)}
      snapToOffsets={snapOffsets(heights, viewHeight)}
      snapToEnd={false}
      disableIntervalMomentum
      decelerationRate="fast"
      directionalLockEnabled
      showsVerticalScrollIndicator={false}
    >
      {Children.map(children, (page, index) => (
        <View collapsable={false} style={snapPage} onLayout={(event) => noteHeight(index, event)}>
          {page}
        </View>
      ))}
    </ScrollView>
  )
}
