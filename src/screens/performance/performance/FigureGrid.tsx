import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'

export type GridFigure = { title: string; value: string; onPress?: () => void }

const WIDTH = dimensions.sw / 2

export function FigureGrid({ figures }: { figures: GridFigure[] }) {
  return (
    <View style={styles.grid}>
      {figures.map(({ title, value, onPress }, index) => (
        <KQTouchableOpacity
          key={title}
          activeOpacity={0.6}
          style={[styles.cell, index % 2 === 0 && styles.left]}
          onPress={onPress}
        >
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
            {value}
          </Text>
        </KQTouchableOpacity>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: WIDTH,
    height: 74,
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: dimensions.h,
    borderBottomWidth: dimensions.hair,
    borderColor: colors.line,
  },
  left: { borderRightWidth: dimensions.hair },
  title: { fontSize: 13, color: colors.contentLight },
  value: { fontSize: 16, lineHeight: 22, color: colors.title, fontVariant: ['tabular-nums'] },
})
