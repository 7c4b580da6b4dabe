import { useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Text } from '@/components/basics'

type ArrowIndicatorProps = {
  /** The position of the tip, from 0 at the left to 100 at the right. */
  percent: number
  text: string
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A hint whose tip points at a position of the bar above. */
export function ArrowIndicator({ percent, text, style, textStyle }: ArrowIndicatorProps) {
  const [size, setSize] = useState<{ width: number; height: number }>()
  return (
    <View style={[styles.box, style]} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {size && (
        <Svg width={size.width} height={size.height} style={StyleSheet.absoluteFill}>
          <Path d={outline(size.width, size.height, percent)} fill="#F6F9FF" stroke={LINE} strokeWidth={1} />
        </Svg>
      )}
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
  )
}

const LINE = '#B8CAFF'

function outline(width: number, height: number, percent: number) {
  const [right, bottom] = [width - 2, height - 2]
  const [left, tip, end] = tipAt(width, percent)
  return `M1 10H${left}L${tip} 0L${end} 10H${right}V${bottom}H1Z`
}

/** The left end, the point and the right end of the tip. At the ends of the bar it leans to one side. */
function tipAt(width: number, percent: number) {
  if (percent <= 0) return [1, 1, 12]
  if (percent >= 100) return [width - 12, width - 2, width - 2]
  // At a few percent the tip would stick out over the rounded corner.
  const tip = (width * percent) / 100
  return [Math.max(1, tip - 10), tip, Math.min(width - 2, tip + 10)]
}

const styles = StyleSheet.create({
  box: { paddingTop: 26, paddingBottom: 16, paddingHorizontal: 20 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#5F79C8' },
})
