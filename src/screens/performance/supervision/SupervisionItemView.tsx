/*
 * Draws the header and the rows of a supervision section from the same column definitions. Both
 * walk supervisionColumns for the type and apply a column's size within the shared row style,
 * which is what keeps titles and values in line. The card measures are exported because the list's
 * header, separators and footer have to match them.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { SupervisionRow } from '@/core/requests/supervision'
import { colors, fontWeights } from '@/res'
import { type SupervisionType, supervisionColumns } from './supervisionColumns'

/** The title of a section, above the names of its columns. */
export function SectionHeader({ type, title }: { type: SupervisionType; title: string }) {
  return (
    <View style={styles.section}>
      <LinearGradient colors={BAND} start={{ x: 0, y: 0 }} end={{ x: 0, y: 1 }} style={styles.band}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </LinearGradient>
      <View style={[styles.row, styles.columns]}>
        {supervisionColumns[type].map(({ title, size, isCentred }) => (
          <Text key={title} numberOfLines={1} style={[styles.columnTitle, isCentred && styles.centred, size]}>
            {title}
          </Text>
        ))}
      </View>
    </View>
  )
}

type SupervisionItemViewProps = { type: SupervisionType; item: SupervisionRow; isRadius: boolean }

/**
 * Long texts are cut off at one line, while figures shrink to fit, so that an amount isn't read
 * with digits missing. Column titles serve as keys and must differ within a table.
 */
export function SupervisionItemView({ type, item, isRadius }: SupervisionItemViewProps) {
  return (
    <View style={[styles.row, styles.item, isRadius && styles.last]}>
      {supervisionColumns[type].map(({ title, size, isCentred, isFigure, text }) => (
        <Text
          key={title}
          numberOfLines={1}
          adjustsFontSizeToFit={isFigure}
          style={[styles.text, isCentred && styles.centred, size]}
        >
          {text(item)}
        </Text>
      ))}
    </View>
  )
}

/**
 * The same colour with an alpha of 00, so the band fades into the white of the card without
 * changing hue.
 */
const BAND = ['#F9ECCB', '#F9ECCB00'] as const
/**
 * These must stand above the styles, which read them as soon as the module loads.
 */
export const CARD_MARGIN = 14
export const CARD_RADIUS = 8
export const CARD_INSET = 24

const styles = StyleSheet.create({
  section: {
    marginTop: 12,
    marginHorizontal: CARD_MARGIN,
    borderTopLeftRadius: CARD_RADIUS,
    borderTopRightRadius: CARD_RADIUS,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  band: { height: 70, justifyContent: 'center', paddingHorizontal: CARD_INSET },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: CARD_INSET },
  columns: { height: 32 },
  columnTitle: { fontSize: 12, color: colors.subtitle },
  item: { height: 46, marginHorizontal: CARD_MARGIN, backgroundColor: colors.white },
  last: { borderBottomLeftRadius: CARD_RADIUS, borderBottomRightRadius: CARD_RADIUS },
  text: { fontSize: 14, color: colors.title, fontVariant: ['tabular-nums'] },
  centred: { textAlign: 'center' },
})
