/*
 * Draws a picture of the stages as wide as its box allows and, for an age inside them, a marker
 * above a white triangle and a text card. The first layout stores the box's width, the inner width
 * follows from it, and calculateSideResult turns that width and the age into an offset with a
 * title and description. Marker and triangle share this offset, so both point at the same spot.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Polygon } from 'react-native-svg'
import { Image, Text } from '@/components/basics'
import { colors, fontWeights, images } from '@/res'
import { calculateSideResult } from './lifeStages'

type TagetModelViewProps = { age: number | null | undefined; style?: StyleProp<ViewStyle> }

/** The financial stages of life, with the friend's own marked. */
export function TagetModelView({ age, style }: TagetModelViewProps) {
  // Stays 0 until the first layout. Nothing is drawn before that, as the inner width would be -20.
  const [boxWidth, setBoxWidth] = useState(0)
  // The measured width includes the padding, so both sides come off: a box of 320 leaves 300, and
  // the picture becomes about 134 high.
  const width = boxWidth - 2 * INSET
  // Null leaves the picture alone, without marker or card. At 35 and a width of 300 the offset is
  // 223 / 1264 * 300, about 52.9; the elements subtract half their own widths, 22 and 15, to
  // centre on it.
  const stage = calculateSideResult(width, age)
  return (
    <View style={[styles.box, style]} onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}>
      {boxWidth > 0 && (
        <>
          <Image source={images.icDiagnosisTopicB1} style={{ width, height: (width * 142) / 317 }} />
          {stage && (
            <>
              <View style={styles.pointer}>
                <Image source={images.icDiagnosisTopicB2} style={[styles.marker, { left: stage.left - 22 }]} />
                <View style={styles.track}>
                  <Svg width={30} height={15} style={[styles.triangle, { left: stage.left - 15 }]}>
                    <Polygon points="0,15 15,0 30,15" fill={colors.white} />
                  </Svg>
                </View>
              </View>
              <View style={styles.callOut}>
                <View style={styles.head}>
                  <Text style={styles.tag}>当前阶段</Text>
                  <Text style={styles.title}>{stage.title}</Text>
                </View>
                <Text style={styles.description}>{stage.description}</Text>
              </View>
            </>
          )}
        </>
      )}
    </View>
  )
}

/**
 * Serves as the box's padding and in the width calculation. A different padding passed through
 * `style` would shift the marks.
 */
const INSET = 10

const styles = StyleSheet.create({
  box: { width: '100%', padding: INSET, borderRadius: 8, backgroundColor: '#EEF4FF' },
  // The marker reaches from here up into the picture.
  pointer: { height: 15 },
  marker: { position: 'absolute', bottom: 15, width: 44, height: 55 },
  track: { height: 15, overflow: 'hidden' },
  triangle: { position: 'absolute' },
  callOut: { padding: 9, borderRadius: 4, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  tag: {
    paddingHorizontal: 5,
    lineHeight: 18,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 12,
    color: '#E2731F',
    backgroundColor: '#FFF1E4',
  },
  title: { fontSize: 15, fontWeight: fontWeights.Semibold, color: colors.title },
  description: { marginTop: 6, fontSize: 13, lineHeight: 18, color: colors.content },
})
