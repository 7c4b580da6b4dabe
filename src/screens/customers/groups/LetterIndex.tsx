import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { Text } from '@/components/basics'
import { colors, dimensions, fontWeights } from '@/res'
import { STRIP_LETTERS } from './memberSections'

/** A small phone has less room between the search field, 52 high, and the bar below the names, 60 high. */
const BODY = dimensions.deviceHeight - dimensions.topBarsHeight
const BOTTOM = BODY - 60 - dimensions.insetsBottom
const CELL = Math.min(18, Math.floor((BOTTOM - 52) / STRIP_LETTERS.length))
const HEIGHT = STRIP_LETTERS.length * CELL

type LetterIndexProps = {
  /** The highlighted one, if any. */
  letter: string
  /** Called when the finger reaches another letter. */
  onLetter: (letter: string) => void
}

/** The strip of initials at the right edge. A touch scrolls to the names with that initial. */
export function LetterIndex({ letter, onLetter }: LetterIndexProps) {
  const touch = ({ y }: { y: number }) => {
    const cell = Math.min(Math.max(Math.floor(y / CELL), 0), STRIP_LETTERS.length - 1)
    const touched = STRIP_LETTERS[cell]!
    if (touched !== letter) onLetter(touched)
  }
  const sliding = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .maxPointers(1)
    .shouldCancelWhenOutside(false)
    .onBegin(touch)
    .onUpdate(touch)
  return (
    <GestureDetector gesture={sliding}>
      <View style={styles.strip}>
        {STRIP_LETTERS.map((each) => (
          <View key={each} style={[styles.cell, each === letter && styles.selectedCell]}>
            <Text style={[styles.letter, each === letter && styles.selectedLetter]}>{each}</Text>
          </View>
        ))}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: Math.min((BODY - HEIGHT) / 2, BOTTOM - HEIGHT),
    right: 10,
    width: CELL,
    height: HEIGHT,
  },
  cell: { width: CELL, height: CELL, borderRadius: CELL / 2, justifyContent: 'center', alignItems: 'center' },
  selectedCell: { backgroundColor: colors.gold },
  letter: { fontSize: 11, fontWeight: fontWeights.Bold, color: '#666' },
  selectedLetter: { color: colors.white },
})
