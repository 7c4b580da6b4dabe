/*
 * Joins four lists of draw functions into one scrolling gallery: arcs, shapes, reused parts,
 * paints. Each function is called during render, and its picture gets a box with a divider below,
 * save for one that brings its own box.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ScrollView } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { dimensions } from '@/res'
import { ARCS } from './arcs'
import { PAINTS, renderMaskedText } from './paints'
import { REUSED } from './reused'
import { SHAPES } from './shapes'

/** Examples of the techniques with which the app's charts are drawn. */
export function DevSvgExamplesRoute({ style }: { style?: StyleProp<ViewStyle> }) {
  // renderMaskedText is recognised by identity, so PAINTS must hold that very function and not a
  // wrapper around it. The index can serve as key because the lists are fixed.
  return (
    <ScrollView style={style}>
      {[...ARCS, ...SHAPES, ...REUSED, ...PAINTS].map((draw, index) =>
        draw === renderMaskedText ? <View key={index}>{draw()}</View> : <Example key={index}>{draw()}</Example>,
      )}
    </ScrollView>
  )
}

function Example({ children }: { children: ReactNode }) {
  return (
    <>
      <View style={styles.box}>{children}</View>
      <Divider />
    </>
  )
}

/**
 * The fixed height gives pictures sized in percent something to measure against: 50% becomes 100.
 */
const styles = StyleSheet.create({
  box: { width: dimensions.sw, height: 200, alignItems: 'center', justifyContent: 'center' },
})
