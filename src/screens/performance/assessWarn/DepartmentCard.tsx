/*
 * Frames the children in a rounded card whose head holds the title between two ornamental lines.
 * The card adds no padding around the children, so each caller sets its own margins.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { dimensions, fontWeights, images } from '@/res'

/** A pale blue card with a festive title. */
export function DepartmentCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <LinearGradient colors={HEAD} start={{ x: 0, y: 0 }} end={{ x: 0, y: 1 }} style={styles.head}>
        <Image source={images.icAssessWranCarLineL} resizeMode="stretch" style={styles.line} />
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Image source={images.icAssessWranCarLineR} resizeMode="stretch" style={styles.line} />
      </LinearGradient>
      {children}
    </View>
  )
}

/**
 * The gradient ends in the card's background colour, so the head runs into the body without an
 * edge. Change both together.
 */
const HEAD = ['#C4D9F7', '#F2F8FF'] as const

/**
 * Hiding the overflow clips the head's gradient to the rounded corners. A title wider than the
 * head is cut to one line.
 */
const styles = StyleSheet.create({
  card: { width: dimensions.cw, borderRadius: 15, backgroundColor: '#F2F8FF', overflow: 'hidden' },
  head: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', height: 64, paddingHorizontal: 10 },
  // The lines beside a long title become shorter.
  line: { flexShrink: 1, width: 90, height: 10.5 },
  title: {
    flexShrink: 0,
    maxWidth: '100%',
    marginHorizontal: 10,
    fontSize: 22,
    fontWeight: fontWeights.Bold,
    color: '#123378',
  },
})
