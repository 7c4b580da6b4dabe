import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQCard } from '@/components/KQCard'
import type { ExistingCustomerRow } from '@/core/requests/planningCustomers'
import { formatMobilePhone } from '@/platform/formatters'
import { colors, fontWeights } from '@/res'

type PotentialCoustomerProps = { rowData: ExistingCustomerRow; isSelected: boolean; onPress: () => void }

export function PotentialCoustomer({ rowData, isSelected, onPress }: PotentialCoustomerProps) {
  const { userName, phoneNum, updateTime } = rowData
  const white = isSelected && styles.white
  return (
    <KQCard shadow style={styles.card} onPress={onPress}>
      {isSelected && <LinearGradient colors={['#4C8EFF', '#5C7FFF']} start={LEFT} end={MIDDLE} style={styles.ground} />}
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.name, white]}>
          {userName ?? '- -'}
        </Text>
        <View style={styles.time}>
          <Text style={[styles.text, white]}>最近配置时间：</Text>
          <Text style={[styles.text, white]}>{updateTime || '暂未配置'}</Text>
        </View>
      </View>
      <Text style={[styles.text, white]}>{phoneNum ? formatMobilePhone(phoneNum) : '- -'}</Text>
    </KQCard>
  )
}

const LEFT = { x: 0, y: 0 }
const MIDDLE = { x: 0.5, y: 0 }

const styles = StyleSheet.create({
  card: { height: 90, marginVertical: 6, paddingHorizontal: 15, justifyContent: 'center', overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  line: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  name: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 64,
    marginRight: 8,
    fontSize: 16,
    fontWeight: fontWeights.Bold,
    color: colors.title,
  },
  text: { fontSize: 14, color: colors.content },
  // Beside a long name the time moves below its label.
  time: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  white: { color: colors.white },
})
