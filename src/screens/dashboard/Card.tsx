/*
 * Draws the white rounded box of a dashboard section and, apart from it, a title line that a
 * section may leave out in favour of a head of its own, as the ones with a period picker do.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { colors, dimensions, fontWeights } from '@/res'

export function Card({ children }: { children: ReactNode }) {
  return <View style={styles.card}>{children}</View>
}

export function CardHead({ title, note }: { title: string; note?: string }) {
  return (
    <>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {note && (
          <Text numberOfLines={1} style={styles.note}>
            {note}
          </Text>
        )}
      </View>
      <Divider />
    </>
  )
}

/**
 * The note takes the width that the title leaves and is cut to one line there, so a long note
 * doesn't push the title aside. The card clips its children, or their square corners would cover
 * its round ones.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: dimensions.h,
    marginHorizontal: dimensions.h,
    borderRadius: 12,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 48, paddingHorizontal: 16 },
  title: { fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.title },
  note: { flex: 1, fontSize: 14, color: colors.contentLight, textAlign: 'right' },
})
