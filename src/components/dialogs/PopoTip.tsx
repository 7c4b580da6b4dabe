import { type ReactElement, type Ref, type RefObject, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import { Layer } from '@/components/Layer'
import { colors, dimensions, fontWeights } from '@/res'
import { popoTipTop } from './popoTipTop'

type Measurable = {
  measure(report: (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void): void
}

type PopoTipOptions = {
  /** The view that the hint explains. */
  refBase: RefObject<Measurable | null>
  /** Set on screens without a title bar. */
  ignoreTitleAndStatusBar?: boolean
  width?: number
  height?: number
  marginLeft?: number
  title?: string
  text?: string
  textBelow?: ReactElement
}

export type PopoTipHandle = { show(options: PopoTipOptions): void; dismiss(): void }

type Tip = PopoTipOptions & { top: number }

/** A card with a hint, which slides in beside the "?" that was tapped. */
export function PopoTip({ ref, style }: { ref?: Ref<PopoTipHandle>; style?: StyleProp<ViewStyle> }) {
  const [isVisible, setIsVisible] = useState(false)
  const [tip, setTip] = useState<Tip>()

  const dismiss = () => setIsVisible(false)
  useImperativeHandle(ref, () => ({
    show(options) {
      if (isVisible) return
      const { refBase, height = 0, ignoreTitleAndStatusBar = true } = options
      refBase.current?.measure((_x, _y, _width, anchorHeight, _pageX, pageY) => {
        const barsHeight = ignoreTitleAndStatusBar ? dimensions.topBarsHeight : 0
        const anchor = { y: pageY, height: anchorHeight }
        setTip({ ...options, top: popoTipTop({ anchor, cardHeight: height, barsHeight }) })
        setIsVisible(true)
      })
    },
    dismiss,
  }))

  return (
    <Layer isShown={isVisible} animation="slideRight" backdropOpacity={0} onBackdropPress={dismiss} style={style}>
      {tip && (
        <KQCard
          shadow
          style={[
            styles.card,
            { top: tip.top, width: tip.width, height: tip.height },
            tip.marginLeft !== undefined && { marginLeft: tip.marginLeft },
          ]}
        >
          {tip.title ? (
            <View style={styles.titleArea}>
              <Text style={styles.title}>{tip.title}</Text>
            </View>
          ) : null}
          <View style={[styles.hint, { height: tip.height }]}>
            <Text style={styles.text}>{tip.text}</Text>
            {tip.textBelow}
          </View>
        </KQCard>
      )}
    </Layer>
  )
}

const styles = StyleSheet.create({
  card: {
    marginLeft: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 15,
  },
  titleArea: { paddingTop: 15, paddingLeft: 5 },
  title: { fontSize: 14, fontWeight: fontWeights.Bold, color: colors.title },
  hint: { flex: 1, justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 24, color: colors.title },
})
