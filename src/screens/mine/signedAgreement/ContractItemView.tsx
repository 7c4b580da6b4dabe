/*
 * Draws one signed contract as a row with its name, its date and a divider below. The row hands
 * the whole contract back to onPress, so a list can share one handler among its rows.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { SignedContract } from '@/core/requests/signedContracts'
import { colors, dimensions } from '@/res'

type ContractItemViewProps = { fileItem: SignedContract; onPress?: (fileItem: SignedContract) => void }

export function ContractItemView({ fileItem, onPress }: ContractItemViewProps) {
  // Without an onPress the && passes undefined on, so the row gets no handler instead of one that
  // would fail when called.
  return (
    <View>
      <KQTouchableOpacity style={styles.row} onPress={onPress && (() => onPress(fileItem))}>
        <Text style={styles.name}>{fileItem.contractName}</Text>
        <Text style={styles.date}>{fileItem.signDate}</Text>
      </KQTouchableOpacity>
      <Divider wingLeft={dimensions.h} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { padding: 12 },
  name: { fontSize: 16, lineHeight: 22, color: colors.title },
  date: { minHeight: 20, marginTop: 6, fontSize: 14, lineHeight: 20, color: colors.content },
})
