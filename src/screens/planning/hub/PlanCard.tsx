import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, fontWeights } from '@/res'
import { SwipeToDelete } from './SwipeToDelete'

type PlanCardProps = { onPress: () => void; onDelete: () => void; children: ReactNode }

export function PlanCard({ onPress, onDelete, children }: PlanCardProps) {
  return (
    <SwipeToDelete onDelete={onDelete}>
      <KQTouchableOpacity activeOpacity={0.9} style={styles.rim} onPress={onPress}>
        <View style={styles.card}>{children}</View>
      </KQTouchableOpacity>
    </SwipeToDelete>
  )
}

export const SectionTitle = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} style={styles.title} />
)

/** The content of the card while the plan is unfinished. */
export const UnfinishedPlan = () => (
  <View style={styles.unfinished}>
    <Text style={styles.unfinishedText}>计划尚未完善</Text>
    <Text style={[styles.unfinishedText, styles.finish]}>完善计划</Text>
  </View>
)

const styles = StyleSheet.create({
  rim: { padding: 7, borderRadius: 16, backgroundColor: 'rgba(255, 255, 255, 0.22)' },
  card: { padding: 16, borderRadius: 10, backgroundColor: colors.white },
  title: { width: 150, height: 30, marginTop: 24, marginBottom: 12, marginLeft: 15 },
  unfinished: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 },
  unfinishedText: { fontSize: 18, color: colors.content },
  finish: { fontWeight: fontWeights.Semibold, color: colors.primary },
})
