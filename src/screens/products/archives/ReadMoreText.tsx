import { type ReactNode, useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'

type ReadMoreTextProps = {
  numberOfLines: number
  children: string
  /** Drawn under a shortened text, to show the rest. */
  renderTruncatedFooter: (reveal: () => void) => ReactNode
  renderRevealedFooter: (clamp: () => void) => ReactNode
}

/** A text shortened to a few lines, which can be opened. A text that fits has no footer. */
export function ReadMoreText({
  numberOfLines,
  children,
  renderTruncatedFooter,
  renderRevealedFooter,
}: ReadMoreTextProps) {
  const [isRevealed, setIsRevealed] = useState(false)
  const [heights, setHeights] = useState({ full: 0, clamped: 0 })
  const measure =
    (which: keyof typeof heights) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setHeights((all) => ({ ...all, [which]: layout.height }))
  const isCut = heights.full > heights.clamped + 1
  return (
    <View style={styles.box}>
      <Text
        style={styles.text}
        numberOfLines={isRevealed ? undefined : numberOfLines}
        onLayout={isRevealed ? undefined : measure('clamped')}
      >
        {children}
      </Text>
      {/* Tells how high the whole text would be. */}
      <Text aria-hidden style={[styles.text, styles.copy]} onLayout={measure('full')}>
        {children}
      </Text>
      {isCut &&
        (isRevealed
          ? renderRevealedFooter(() => setIsRevealed(false))
          : renderTruncatedFooter(() => setIsRevealed(true)))}
    </View>
  )
}

type ReadMoreTextWrapperProps = {
  children: string
  numberOfLines?: number
  expandText?: string
  packUpText?: string
  expandStyle?: StyleProp<TextStyle>
  packUpStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** The same with links such as "[展开]" as its footers. */
export function ReadMoreTextWrapper({
  children,
  numberOfLines = 4,
  expandText = '[展开]',
  packUpText = '[收起]',
  expandStyle,
  packUpStyle,
  style,
}: ReadMoreTextWrapperProps) {
  const footer = (text: string, textStyle: StyleProp<TextStyle>) => (onPress: () => void) => (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.footer} onPress={onPress}>
      <Text style={[styles.footerText, textStyle]}>{text}</Text>
    </KQTouchableOpacity>
  )
  return (
    <View style={style}>
      <ReadMoreText
        numberOfLines={numberOfLines}
        renderTruncatedFooter={footer(expandText, [styles.expand, expandStyle])}
        renderRevealedFooter={footer(packUpText, [styles.packUp, packUpStyle])}
      >
        {children}
      </ReadMoreText>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  text: { fontSize: 14, lineHeight: 22, color: colors.content },
  copy: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  footer: { alignSelf: 'flex-start', paddingTop: 8 },
  footerText: { fontSize: 13, lineHeight: 18 },
  expand: { color: colors.warning },
  packUp: { color: colors.primary },
})
