/*
 * Puts a head with a filter button above the clients' list and lets a panel of three kinds drop
 * down from it. The chosen kind belongs to the caller: it comes in as kind and changes through
 * onChange. Only whether the panel is open is kept here. A press on a choice closes the panel
 * first and then reports the choice, if it is a new one.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DropDownArea } from '@/components/DropDownArea'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { hapticSoft } from '@/platform/haptics'
import { colors, dimensions, images } from '@/res'

/** What clients hold much of. */
const kinds = [
  { kind: '', name: '全部' },
  { kind: '1', name: '公募' },
  { kind: '2', name: '私募' },
]

type ClientKindPickerProps = {
  /**
   * Must be one of the kinds above; for any other value the button has no name to show and no
   * choice is marked.
   */
  kind: string
  /**
   * Called with a kind that differs from the current one, so the caller can reload without
   * comparing.
   */
  onChange: (kind: string) => void
  /** The clients, under the head. */
  children: ReactNode
}

/** The head of the clients' list, from which the choice of kinds hangs. */
export function ClientKindPicker({ kind, onChange, children }: ClientKindPickerProps) {
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  // Choosing the current kind again just closes the panel, without haptic feedback or a call to
  // onChange.
  const choose = (chosen: string) => {
    close()
    if (chosen === kind) return
    hapticSoft()
    onChange(chosen)
  }
  // Built on each render, so the marked choice follows kind. The colour shows the choice to the
  // eye, and aria-selected tells it to screen readers.
  const panel = (
    <View style={styles.panel}>
      {kinds.map((each, index) => (
        <KQTouchableOpacity
          key={each.kind}
          activeOpacity={0.6}
          aria-selected={each.kind === kind}
          style={[styles.kind, index > 0 && styles.line]}
          onPress={() => choose(each.kind)}
        >
          <Text style={[styles.name, each.kind === kind && styles.chosen]}>{each.name}</Text>
        </KQTouchableOpacity>
      ))}
    </View>
  )
  // The button toggles the panel, while a press on the backdrop or the back key can only close it.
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
          <Text style={styles.name}>{kinds.find((each) => each.kind === kind)?.name}</Text>
          <Image source={images.icCustomerFilter} style={styles.icon} />
        </KQTouchableOpacity>
      </View>
      <DropDownArea isShown={isOpen} backdropOpacity={0} onBackdropPress={close} onBackKey={close} panel={panel}>
        {children}
      </DropDownArea>
    </>
  )
}

/**
 * The automatic left margin moves the panel to the right, under the button. The line between
 * choices is a top border from the second one on, so the panel has none at its upper edge.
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
  kind: { height: 38, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: dimensions.hair, borderTopColor: colors.line },
  name: { fontSize: 14, color: colors.title },
  chosen: { color: colors.primary },
})
