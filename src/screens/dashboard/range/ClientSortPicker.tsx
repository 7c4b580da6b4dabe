/*
 * Puts a head with a button above the clients' list and drops a ChoiceList down from it. The
 * chosen type belongs to the caller, and only whether the panel is open is kept here. ChoiceList
 * deals in positions, so a type is turned into its position in types on the way in, and a position
 * back into a type on the way out.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { ChoiceList } from '@/components/ChoiceList'
import { DropDownArea } from '@/components/DropDownArea'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { hapticSoft } from '@/platform/haptics'
import { colors, dimensions, images } from '@/res'
import { getClientSortTypeDesc, SuperClientType } from './codes'

type ClientSortPickerProps = {
  /**
   * The caller has to pass the new type back in after onChangeType, or the button and the marked
   * choice stay as they were.
   */
  type: SuperClientType
  onChangeType: (type: SuperClientType) => void
  /** The list of clients, below the button. */
  children: ReactNode
}

/** The button that chooses a kind of clients, with its choices hanging from it. */
export function ClientSortPicker({ type, onChangeType, children }: ClientSortPickerProps) {
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  // The panel closes whatever was pressed. A position outside types or the type already chosen
  // then ends it there; a new type gives haptic feedback and is reported.
  const choose = (position: number) => {
    close()
    const chosen = types[position]
    if (chosen === undefined || chosen === type) return
    hapticSoft()
    onChangeType(chosen)
  }
  // Titles stand in the order of types, so position 1 in the list is types[1] in choose. Filtering
  // or sorting the titles alone would make a press choose the wrong type.
  const titles = types.map(getClientSortTypeDesc)
  const panel = (
    <View style={styles.panel}>
      <ChoiceList titles={titles} chosen={types.indexOf(type)} onChoose={choose} />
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
      <DropDownArea isShown={isOpen} choice={type} backdropOpacity={0} onBackdropPress={close} panel={panel}>
        {children}
      </DropDownArea>
    </>
  )
}

/**
 * Taken from SuperClientType itself, so a type added there turns up as a choice here, and
 * getClientSortTypeDesc has to have a name for it. The order of the choices is the one in which
 * its values are listed.
 */
const types = Object.values(SuperClientType)

/**
 * The panel clips the list inside it to its rounded lower corners.
 */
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
  panel: {
    width: 100,
    marginLeft: 'auto',
    marginRight: 8,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    overflow: 'hidden',
    boxShadow: '0 4px 16px rgba(35, 38, 58, 0.16)',
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  name: { fontSize: 14, color: colors.title },
})
