import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQSwitch } from '@/components/KQSwitch'
import { hapticSoft } from '@/platform/haptics'
import { colors } from '@/res'

/** `flag` is "1" if friends see that part of the card. */
type ShownSwitchProps = { label: string; flag: string; onChange: (flag: '0' | '1') => void }

export const ShownSwitch = ({ label, flag, onChange }: ShownSwitchProps) => (
  <View style={styles.row}>
    <Text style={styles.text}>{flag === '1' ? '显示' : '不显示'}</Text>
    <KQSwitch
      label={label}
      value={flag === '1'}
      onChangeValue={(isOn) => onChange(isOn ? '1' : '0')}
      onHapticTrigger={hapticSoft}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: 13, color: colors.contentLight },
})
