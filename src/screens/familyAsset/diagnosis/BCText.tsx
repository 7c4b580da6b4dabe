import type { ColorValue, TextProps, TextStyle } from 'react-native'
import { Text } from '@/components/basics'
import { colors, fontWeights } from '@/res'
import { parseBCTextChunks } from './taggedText'

export type BCTextProps = Omit<TextProps, 'children'> & {
  /** Between <b> and </b> it is bold, <c> colours a figure by its sign, <e> takes the colour given for it. */
  value: string
  boldColor?: ColorValue
  enhanceColor?: ColorValue
}

export function BCText({ value, boldColor, enhanceColor, ...text }: BCTextProps) {
  const chunks = parseBCTextChunks(value)
  const styleOf = (type: string, content: string): TextStyle | undefined => {
    if (type === 'b') return { fontWeight: fontWeights.Bold, ...(boldColor && { color: boldColor }) }
    if (type === 'c') return { color: content.trim().startsWith('-') ? colors.negative : colors.positive }
    return type === 'e' && enhanceColor ? { color: enhanceColor } : undefined
  }
  if (chunks.length === 0) return null
  return (
    <Text {...text}>
      {chunks.map(({ content, type }, index) => (
        <Text key={index} style={styleOf(type, content)}>
          {content}
        </Text>
      ))}
    </Text>
  )
}
