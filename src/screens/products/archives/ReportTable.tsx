import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { colors, dimensions, fontWeights, texts } from '@/res'

/** The title of a part of a fund's report, with the report's date. */
export function ReportTitle({ text, date }: { text: string; date: string | undefined }) {
  return (
    <View style={styles.heading}>
      <Text style={styles.title}>{text}</Text>
      <Text style={styles.date}>时间: {date || '--'}</Text>
    </View>
  )
}

/** `part`: the column's share of the width. */
export type ReportColumn = { title: string; part: number; align?: 'left' | 'center' | 'right' }

type ReportTableProps = {
  columns: ReportColumn[]
  /** Texts are styled by the table, elements are drawn as they are. */
  rows: ReactNode[][]
}

export function ReportTable({ columns, rows }: ReportTableProps) {
  const draw = (cells: ReactNode[], textStyle: object) =>
    columns.map(({ title, part, align = 'left' }, index) => (
      <View key={title} style={{ flex: part, alignItems: sides[align] }}>
        {typeof cells[index] === 'object' ? cells[index] : <Text style={textStyle}>{cells[index]}</Text>}
      </View>
    ))
  return (
    <View>
      <View style={styles.header}>
        {draw(
          columns.map(({ title }) => title),
          styles.column,
        )}
      </View>
      <Divider />
      {rows.length === 0 && <Text style={styles.none}>{texts.defaultNoData}</Text>}
      {rows.map((cells, index) => (
        <View key={index}>
          <View style={styles.row}>{draw(cells, styles.text)}</View>
          <Divider wingHorizontal={dimensions.h} />
        </View>
      ))}
    </View>
  )
}

/** The name of a share or bond above its code. */
export function NameOverCode({ name, code }: { name: string; code: string }) {
  return (
    <>
      <Text numberOfLines={1} style={styles.text}>
        {name}
      </Text>
      <Text style={styles.code}>{code}</Text>
    </>
  )
}

const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: dimensions.h,
  },
  title: { fontSize: 17, fontWeight: fontWeights.Semibold, color: colors.title },
  date: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.subtitle },
  header: { flexDirection: 'row', alignItems: 'center', height: 36, paddingHorizontal: dimensions.h },
  column: { fontSize: 13, color: colors.contentLight },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 11, paddingHorizontal: dimensions.h },
  none: { paddingVertical: 24, fontSize: 14, textAlign: 'center', color: colors.empty },
  text: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: colors.title },
  code: { marginTop: 2, fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: colors.subtitle },
})
