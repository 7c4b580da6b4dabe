import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DropDownArea } from '@/components/DropDownArea'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { hapticSoft } from '@/platform/haptics'
import { colors, dimensions, images } from '@/res'
import { getClientSortTypeDesc, SuperClientType } from './codes'

type ClientSortPickerProps = {
  type: SuperClientType
  onChangeType: (type: SuperClientType) => void
  /** The clients, under the head. */
  children: ReactNode
}

/** The head of the clients' list, from which the choice of kinds hangs. */
export function ClientSortPicker({ type, onChangeType, children }: ClientSortPickerProps) {
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  const choose = (chosen: SuperClientType) => {
    close()
    if (chosen === type) return
    hapticSoft()
    onChangeType(chosen)
  }
  const panel = (
    <View style={styles.panel}>
      {Object.values(SuperClientType).map((each, index) => (
        <KQTouchableOpacity
          key={each}
          activeOpacity={0.6}
          aria-selected={each === type}
          style={[styles.type, index > 0 && styles.line]}
          onPress={() => choose(each)}
        >
          <Text style={[styles.name, each === type && styles.chosen]}>{getClientSortTypeDesc(each)}</Text>
        </KQTouchableOpacity>
      ))}
    </View>
  )
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.title}>客户</Text>
        <KQTouchableOpacity
          activeOpacity={0.6}
          aria-expanded={isOpen}
          hitSlop={dimensions.hitSlop}
          style={styles.button}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Text style={styles.name}>{getClientSortTypeDesc(type)}</Text>
          <Image source={images.icCustomerFilter} style={styles.icon} />
        </KQTouchableOpacity>
      </View>
      <DropDownArea isShown={isOpen} backdropOpacity={0} onBackdropPress={close} panel={panel}>
        {children}
      </DropDownArea>
    </>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: 16,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { fontSize: 14, color: colors.title },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  panel: {
    width: 100,
    marginLeft: 'auto',
    marginRight: 8,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(35, 38, 58, 0.16)',
  },
  type: { height: 38, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  name: { fontSize: 14, color: colors.title },
  chosen: { color: colors.primary },
})
