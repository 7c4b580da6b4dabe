import { useId } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import Svg, { Defs, LinearGradient, Stop, Text, type TextAnchor, TSpan } from 'react-native-svg'
import { dimensions } from '@/res'

type LinearGradientTextProps = {
  /** `offset` is the position of a colour in percent. */
  colors: { offset: number; color: string; opacity: number }[]
  text?: string
  textFontSize?: number
  fontWeight?: TextStyle['fontWeight']
  /** A text in one colour that follows on the same line, such as a unit. */
  rightText?: string
  rightColor?: string
  rightFontSize?: number
  width?: number | string
  height?: number | string
  x1?: string
  y1?: string
  x2?: string
  y2?: string
  strokeWidth?: number
  positionX?: number
  positionY?: number | string
  /** The part of the text that is placed at `positionX`. */
  textAnchor?: TextAnchor
  style?: StyleProp<ViewStyle>
}

/** A line of large text filled with a gradient. */
export function LinearGradientText({
  colors,
  text,
  textFontSize,
  fontWeight = 800,
  rightText,
  rightColor,
  rightFontSize,
  width = `${dimensions.sw - 40}`,
  height = '50',
  x1 = '0%',
  y1 = '0%',
  x2 = '100%',
  y2 = '0%',
  strokeWidth = 0,
  positionX,
  positionY = '40',
  textAnchor,
  style,
}: LinearGradientTextProps) {
  const gradientId = `text${useId().replaceAll(/\W/g, '')}`
  return (
    <View style={style}>
      <Svg width={width} height={height}>
        <Defs>
          <LinearGradient id={gradientId} x1={x1} y1={y1} x2={x2} y2={y2}>
            {colors.map(({ offset, color, opacity }, index) => (
              <Stop key={index} offset={`${offset}%`} stopColor={color} stopOpacity={opacity} />
            ))}
          </LinearGradient>
        </Defs>
        <Text
          x={positionX}
          y={positionY}
          textAnchor={textAnchor}
          fill={`url(#${gradientId})`}
          stroke="purple"
          strokeWidth={strokeWidth}
          fontWeight={fontWeight}
        >
          <TSpan fontSize={textFontSize}>{text}</TSpan>
          {rightText ? (
            <TSpan fontSize={rightFontSize} fill={rightColor}>
              {rightText}
            </TSpan>
          ) : null}
        </Text>
      </Svg>
    </View>
  )
}
