/*
 * Presents a redemption from top to bottom: the share applied for, its state in words, groups of
 * labelled facts, and a closing note if the kind has one. The code is looked up for the state, the
 * groups and the note alike, and the detail supplies the values.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import type { PrivateRemindDetail } from '@/core/requests/reminders'
import { formatMoney } from '@/platform/formatters'
import { colors, dimensions, fontWeights } from '@/res'
import { handleRedeemRowData, handleRedeemStatusBuyCode, redeemNote } from './privateRemindTexts'

/**
 * `code` may be unknown to the tables: the share then still appears, with an empty state, no
 * groups and no note.
 */
type RedeemViewProps = { code: string; detail: PrivateRemindDetail }

/** The state of a friend's redemption. */
export function RedeemView({ code, detail }: RedeemViewProps) {
  // Undefined for kinds without a note, in which case the last line isn't rendered.
  const note = redeemNote(code)
  // Titles serve as keys among the groups and labels within a group, so neither may repeat there.
  return (
    <>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.share}>
        {formatMoney(detail.applyShare)}份
      </Text>
      <Text style={styles.status}>{handleRedeemStatusBuyCode(code)}</Text>
      {handleRedeemRowData(code, detail).map(({ title, row }) => (
        <View key={title} style={styles.group}>
          <Text style={styles.title}>{title}</Text>
          {row.map(({ label, value }) => (
            <View key={label} style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </View>
      ))}
      {note && <Text style={[styles.note, code === 'CONFIRM_REDEMPTION' && styles.accent]}>{note}</Text>}
    </>
  )
}

/**
 * `accent` overrides the colour of `note` because it comes later in the style array. In a row the
 * value takes the remaining width and is aligned to the right.
 */
const styles = StyleSheet.create({
  share: {
    marginTop: 8,
    fontSize: 28,
    fontWeight: fontWeights.Bold,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: colors.title,
  },
  status: { marginTop: 6, marginBottom: 20, fontSize: 15, textAlign: 'center', color: colors.primary },
  group: { paddingVertical: 16, borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  title: { fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  row: { flexDirection: 'row', marginTop: 12 },
  label: { fontSize: 14, lineHeight: 20, color: colors.subtitle },
  value: { flex: 1, marginLeft: 24, fontSize: 14, lineHeight: 20, textAlign: 'right', color: colors.title },
  note: { marginTop: 4, fontSize: 12, lineHeight: 18, color: colors.subtitle },
  accent: { color: colors.primary },
})
