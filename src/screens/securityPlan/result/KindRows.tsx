import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { Figure } from '@/platform/money'
import { colors, dimensions, fontWeights, images } from '@/res'
import { type CoverKind, coverKinds } from '../coverKinds'
import { gapText } from '../report/figures'

/** The column headings: one kind of insurance each. */
export const KindHeader = () => (
  <View style={styles.header}>
    <Image source={images.icVqSecurityDeploy} style={styles.names} />
  </View>
)

/** A row with one amount for each kind of insurance. */
export function KindRow({ name, amountOf }: { name: string; amountOf: (kind: CoverKind) => Figure }) {
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.cell, styles.name]}>
        {name}
      </Text>
      {coverKinds.map(({ kind }) => (
        <Text key={kind} numberOfLines={1} adjustsFontSizeToFit style={styles.cell}>
          {gapText(amountOf(kind))}
        </Text>
      ))}
    </View>
  )
}

const WIDTH = dimensions.sw - 61

const styles = StyleSheet.create({
  header: { alignSelf: 'center', borderRadius: 6, backgroundColor: '#FBF6EA' },
  names: { width: WIDTH, height: (WIDTH * 73) / 622 },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', width: WIDTH, height: 44 },
  cell: {
    flex: 1,
    paddingHorizontal: 2,
    fontSize: 13,
    textAlign: 'center',
    color: colors.title,
    fontVariant: ['tabular-nums'],
  },
  name: { fontWeight: fontWeights.Bold },
})
