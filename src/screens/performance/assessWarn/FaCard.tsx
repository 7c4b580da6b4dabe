/*
 * Shows who leads a department, which departments belong to it, its current and next level and its
 * next assessment date. Values pass through shown before they reach an entry, so the small
 * building blocks below deal with strings alone.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import type { AssessmentWarningInfo } from '@/core/requests/assessment'
import { colors, dimensions, fontWeights, images } from '@/res'
import { shown } from '../figures'
import { DepartmentCard } from './DepartmentCard'

/** The head of the department, with the departments and their level. */
export function FaCard({ detail }: { detail: AssessmentWarningInfo }) {
  // Area 华东 and team 一部 give 华东-一部; without a team the filter leaves 华东 and no stray hyphen.
  // Several departments are later joined with 、. Without a list the result stays undefined, and
  // shown receives that.
  const departments = detail.managementList?.map(({ areaName, teamName }) =>
    [areaName, teamName].filter(Boolean).join('-'),
  )
  return (
    <DepartmentCard title={`FAOT：${shown(detail.shopmngName)}`}>
      <View style={styles.row}>
        <Sign source={images.icAssessWranCar1} />
        <Entry label="管理部门" value={shown(departments?.join('、'))} />
      </View>
      <View style={[styles.row, styles.lined]}>
        <Sign source={images.icAssessWranCar2} />
        <Entry label="部门当前等级" value={shown(detail.currentLevel)} />
        <Image source={images.icAssessWarnNext} style={styles.next} />
        <Entry label="下一等级" value={shown(detail.nextLevel)} />
      </View>
      <View style={[styles.row, styles.lined]}>
        <Sign source={images.icAssessWranCar3} />
        <Entry label="部门下一考核日" value={shown(detail.nextCheckDate)} />
      </View>
    </DepartmentCard>
  )
}

const Sign = ({ source }: { source: ImageSourcePropType }) => <Image source={source} style={styles.sign} />

/**
 * Entries stretch equally, so the two levels share their row on either side of the arrow, and a
 * lone entry takes the whole width beside its sign.
 */
const Entry = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.entry}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 15, paddingVertical: 16 },
  lined: { borderTopWidth: dimensions.hair, borderColor: colors.line },
  sign: { width: 40, height: 40, marginRight: 12 },
  entry: { flex: 1, gap: 4 },
  label: { fontSize: 14, color: '#808080' },
  value: { fontSize: 16, fontWeight: fontWeights.Bold, color: colors.title },
  next: { width: 36, height: 16, marginRight: 20 },
})
