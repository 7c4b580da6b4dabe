import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { formatMoney } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights, images } from '@/res'

type VQResultFeeCardProps = {
  title: string
  /** Yuan. */
  value: Figure
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
}

/** The main amount of a result. */
export function VQResultFeeCard({ title, value, style, titleStyle, valueStyle }: VQResultFeeCardProps) {
  return (
    <View style={[styles.card, style]}>
      <Image source={images.icVqCostCard} style={styles.ground} />
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, valueStyle]}>
        {formatMoney(value)}
        <Text style={styles.unit}>元</Text>
      </Text>
    </View>
  )
}

const WIDTH = dimensions.sw - 40
const HEIGHT = (WIDTH * 336) / 1005

const styles = StyleSheet.create({
  card: { width: WIDTH, height: HEIGHT, marginHorizontal: 20, justifyContent: 'center', alignItems: 'center' },
  ground: { position: 'absolute', width: WIDTH, height: HEIGHT },
  title: { fontSize: 15, color: colors.white },
  value: {
    marginTop: 6,
    paddingHorizontal: 16,
    fontSize: 32,
    fontWeight: fontWeights.Bold,
    color: colors.white,
    fontVariant: ['tabular-nums'],
  },
  unit: { fontSize: 16, fontWeight: fontWeights.Regular },
})
