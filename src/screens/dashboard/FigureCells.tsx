/*
 * Lays out titles with their values, either in two columns or one below the other. FigureGrid and
 * FigureRows both go through the cells in the order given and draw a StarSystemItem for each; a
 * tall grid draws a TallCell instead. The hairlines between cells are positioned absolutely, so
 * they take no room and don't change a cell's height.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

/**
 * The title also serves as the React key, so the titles within one list must differ.
 */
export type FigureCell = { title: string; value: string; onPress?: () => void }

/** Two cells in a row. `isTall` puts amounts below their titles, where they have more room. */
export function FigureGrid({ cells, isTall = false }: { cells: FigureCell[]; isTall?: boolean }) {
  return (
    <View style={styles.grid}>
      {cells.map((cell, index) => {
        // With four cells, 0 and 2 are on the left and get the upright, while 2 and 3 get a line
        // above. That line is inset at the outer edge only, so its two halves meet in the middle
        // and look like one.
        const isLeft = index % 2 === 0
        return (
          <View key={cell.title} style={styles.half}>
            {isTall ? <TallCell {...cell} /> : <StarSystemItem {...cell} />}
            {isLeft && <View style={styles.upright} />}
            {index > 1 && <View style={[styles.line, isLeft ? styles.leftLine : styles.rightLine]} />}
          </View>
        )
      })}
    </View>
  )
}

/** One cell in a row. `hasTopLine` draws a line above the first one. */
export function FigureRows({ cells, hasTopLine = false }: { cells: FigureCell[]; hasTopLine?: boolean }) {
  // Three cells get two lines, or three with hasTopLine. Both insets apply here, because a row
  // spans the full width.
  return cells.map((cell, index) => (
    <View key={cell.title}>
      <StarSystemItem {...cell} />
      {(index > 0 || hasTopLine) && <View style={[styles.line, styles.leftLine, styles.rightLine]} />}
    </View>
  ))
}

/**
 * Takes no onPress, so a tall cell is plain text. A long value shrinks to fit its line, whereas a
 * long title is cut off.
 */
const TallCell = ({ title, value }: FigureCell) => (
  <View style={styles.tall}>
    <Text numberOfLines={1} style={styles.smallTitle}>
      {title}
    </Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
      {value}
    </Text>
  </View>
)

function StarSystemItem({ title, value, onPress }: FigureCell) {
  const content = (
    <>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {value}
      </Text>
    </>
  )
  // Without onPress the cell is a plain View: it doesn't react to touch and has no arrow, so its
  // value reaches the right padding.
  if (!onPress) return <View style={styles.cell}>{content}</View>
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.cell} onPress={onPress}>
      {content}
      <Image source={images.icArrowRightGray} style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

/**
 * Shared by the cells and the lines, so that a line starts exactly where the text does.
 */
const PADDING = 12

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%' },
  // A browser doesn't draw a view as thin as this, but it draws a border.
  upright: {
    position: 'absolute',
    top: 12,
    right: 0,
    bottom: 12,
    borderRightWidth: dimensions.hair,
    borderColor: colors.line,
  },
  line: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    borderTopWidth: dimensions.hair,
    borderColor: colors.line,
  },
  leftLine: { left: PADDING },
  rightLine: { right: PADDING },
  cell: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingHorizontal: PADDING },
  tall: { height: 60, justifyContent: 'center', gap: 4, paddingHorizontal: PADDING },
  smallTitle: { fontSize: 12, color: colors.contentLight },
  figure: { fontSize: 15, fontWeight: fontWeights.Semibold, color: colors.title, fontVariant: ['tabular-nums'] },
  title: { fontSize: 13, color: colors.content },
  value: { flex: 1, fontSize: 13, color: colors.title, textAlign: 'right', fontVariant: ['tabular-nums'] },
  arrow: { width: 5, height: 9, marginLeft: 2 },
})
