/*
 * Lays out the dark head of a page on a diagonal gradient: a name with a badge, a note, and a row
 * of figures drawn by FigureColumns. It passes white values and paler labels down, because the
 * default colours there are meant for a light ground.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { colors, dimensions, fontWeights, gradients } from '@/res'
import { type FigureColumn, FigureColumns } from './FigureColumns'

/**
 * badge is any node, placed right after the name. A long name shrinks and is cut to one line.
 */
type DarkBannerProps = { name: string; badge: ReactNode; note: string; figures: FigureColumn[] }

/** The head of an assessment page: a person or studio with three figures. */
export function DarkBanner({ name, badge, note, figures }: DarkBannerProps) {
  return (
    <LinearGradient colors={gradients.brand} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.banner}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {badge}
      </View>
      <Text numberOfLines={1} style={styles.note}>
        {note}
      </Text>
      <FigureColumns isCentred labelSize={12} valueColor={colors.white} labelColor="#FFFFFF99" figures={figures} />
    </LinearGradient>
  )
}

/**
 * The height follows the screen width in the ratio 750 to 362, so a width of 375 gives 181. The
 * three parts share the free space evenly.
 */
const styles = StyleSheet.create({
  banner: {
    width: dimensions.sw,
    height: (dimensions.sw * 362) / 750,
    justifyContent: 'space-evenly',
    paddingHorizontal: dimensions.h,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 8 },
  name: { flexShrink: 1, fontSize: 25, fontWeight: fontWeights.Bold, color: '#FBE183' },
  note: { marginTop: -8, paddingHorizontal: 8, fontSize: 13, color: '#FFEA9D99' },
})
