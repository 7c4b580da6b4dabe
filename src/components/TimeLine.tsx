import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'
import { Text } from './basics'

export type TimeLineItem = { title: string; date: string; dateDes: string }

type TimeLineProps = { data?: TimeLineItem[]; style?: StyleProp<ViewStyle> }

/** The distance of the first and last dot from the sides. */
const INSET = 28

/** Dots on a line, each with a title above and a date below. */
export function TimeLine({ data, style }: TimeLineProps) {
  if (!data) return null
  const labelStyle = (index: number) => labelPlace(index, data.length)
  return (
    <View style={[styles.box, style]}>
      <View>
        {data.map(({ title }, index) =>
          title ? (
            <Text key={index} style={[styles.label, labelStyle(index)]}>
              {title}
            </Text>
          ) : null,
        )}
      </View>
      <View style={styles.dotRow}>
        <View style={styles.line} />
        {data.map((_item, index) => (
          <View key={index} style={styles.dotCell}>
            <View style={styles.ring}>
              <View style={styles.disc} />
            </View>
          </View>
        ))}
      </View>
      <View>
        {data.map(({ date, dateDes }, index) =>
          date || dateDes ? (
            <Text key={index} style={[styles.label, labelStyle(index)]}>
              {date}
              {dateDes ? <Text style={styles.remark}>{`\n${dateDes}`}</Text> : null}
            </Text>
          ) : null,
        )}
      </View>
    </View>
  )
}

/** A label is centred at its dot, except for the first and last one, which would leave the line's sides. */
function labelPlace(index: number, count: number): TextStyle {
  const width = dimensions.cw / count + 20
  if (index === 0) return { width, left: 0, textAlign: 'left' }
  if (index === count - 1) return { width, right: 0, textAlign: 'right' }
  const middle = INSET + (index * (dimensions.cw - 2 * INSET)) / (count - 1)
  return { width, left: middle - width / 2 }
}

const styles = StyleSheet.create({
  box: { flex: 1, width: dimensions.sw, height: 70, marginTop: 20, marginBottom: 10, paddingHorizontal: 12 },
  label: { position: 'absolute', minWidth: 56, fontSize: 14, lineHeight: 20, color: colors.title, textAlign: 'center' },
  remark: { fontSize: 12, color: colors.content },
  dotRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 10,
    margin: 18,
    marginTop: 30,
    marginBottom: 10,
  },
  line: { position: 'absolute', top: 4.75, left: 0, right: 0, height: 0.5, backgroundColor: '#D8D8D8' },
  dotCell: { paddingHorizontal: 5, backgroundColor: colors.white },
  ring: {
    width: 10,
    height: 10,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 0.5,
    borderColor: '#C8C8C8',
    borderRadius: 5,
    backgroundColor: colors.white,
  },
  disc: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#B3B3B3' },
})
