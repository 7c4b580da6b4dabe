import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import type { SearchCustomerItem } from '@/core/requests/customers'
import { colors, dimensions } from '@/res'

export type CustomerPreviewHandle = { show(rows: SearchCustomerItem[]): void; dismiss(): void }

type CustomerPreviewProps = { ref?: Ref<CustomerPreviewHandle>; onPress: (customer: SearchCustomerItem) => void }

/** The first matches while the advisor is typing. */
export function CustomerPreview({ ref, onPress }: CustomerPreviewProps) {
  const [isShown, setIsShown] = useState(false)
  const [rows, setRows] = useState<SearchCustomerItem[]>([])
  const dismiss = () => setIsShown(false)
  useImperativeHandle(ref, () => ({
    show(newRows) {
      setRows(newRows)
      setIsShown(true)
    },
    dismiss,
  }))
  return (
    <Layer isShown={isShown} onBackdropPress={dismiss} style={styles.top}>
      <View style={styles.sheet}>
        {rows.map((customer) => (
          <View key={customer.userId}>
            <KQTouchableOpacity activeOpacity={0.6} style={styles.row} onPress={() => onPress(customer)}>
              <Text numberOfLines={1} style={styles.text}>
                {customer.userName || '--'}
              </Text>
              <Text style={styles.text}>{customer.phoneNum}</Text>
            </KQTouchableOpacity>
            <Divider />
          </View>
        ))}
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  top: { justifyContent: 'flex-start' },
  sheet: { width: dimensions.sw, backgroundColor: colors.white },
  row: { flexDirection: 'row', paddingHorizontal: dimensions.h, paddingVertical: 20 },
  text: { width: '50%', fontSize: 16, color: colors.title },
})
