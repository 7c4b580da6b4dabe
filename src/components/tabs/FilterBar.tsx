/*
 * Shows a row of filter buttons and one drop-down area that they share. `open` says which list the
 * area shows and `isOpen` whether it is shown at all. A press on a button goes through `toggle`,
 * and a choice in the list goes through `choose`, which closes the area, stores the option and
 * tells the owner. The owner hears only of real changes, and the bar itself remembers what is
 * chosen.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { ChoiceList } from '@/components/ChoiceList'
import { Divider } from '@/components/Divider'
import { DropDownArea } from '@/components/DropDownArea'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, images } from '@/res'

export type FilterOption = { title: string; value: string }

/** The values of one field of a request. The first option is selected at first. */
export type FilterList<Field extends string> = {
  field: Field
  options: FilterOption[]
  /** The text of the button until another option is chosen. */
  name?: string
  /** Leaves the button's place empty for advisors who have no choice. */
  isDisabled?: boolean
}

/**
 * There is no call for the initial options, so the owner's first request must already match the
 * first option of each list.
 */
type FilterBarProps<Field extends string> = {
  lists: FilterList<Field>[]
  onChange: (field: Field, value: string) => void
  /** The filtered content, below the bar. */
  children: ReactNode
}

/** Buttons side by side. Each opens a list of options over the page below. */
export function FilterBar<Field extends string>({ lists, onChange, children }: FilterBarProps<Field>) {
  // Holds only the fields that the user has changed. A missing field means its first option, and
  // lets the button show `name` instead of a title.
  const [chosen, setChosen] = useState<Partial<Record<Field, FilterOption>>>({})
  // Keeps its value after closing, so `shown` and the panel's content stay the same until another
  // button is pressed.
  const [open, setOpen] = useState(0)
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)

  // Undefined if the list has no options and nothing was chosen.
  const optionOf = ({ field, options }: FilterList<Field>) => chosen[field] ?? options[0]
  const shown = lists[open]
  // With list 0 open, a press on button 1 leaves the area open and switches it to list 1. A second
  // press on button 1 closes it.
  const toggle = (list: number) => {
    setIsOpen(!isOpen || list !== open)
    setOpen(list)
  }
  const choose = (position: number) => {
    // Comes before the checks, so that choosing the selected option again also closes the list.
    close()
    const option = shown?.options[position]
    // At first this also covers the first option: choosing it changes nothing, and the button
    // keeps showing `name`. Once another option has been chosen, going back to the first one is a
    // change and shows its title.
    if (!shown || !option || option.value === optionOf(shown)?.value) return
    setChosen({ ...chosen, [shown.field]: option })
    onChange(shown.field, option.value)
  }

  // Undefined when `lists` is empty, since there is then no list to show.
  const choices = shown && (
    <ChoiceList
      titles={shown.options.map(({ title }) => title)}
      chosen={shown.options.findIndex(({ value }) => value === optionOf(shown)?.value)}
      onChoose={choose}
    />
  )
  return (
    <View style={styles.box}>
      <View style={styles.bar}>
        {lists.map((each, list) => {
          const { field, name, isDisabled } = each
          // The empty view takes an equal share of the row, so the other buttons keep their places
          // and `list` still matches the index in `lists`.
          if (isDisabled) return <View key={field} style={styles.button} />
          const isThisOpen = isOpen && list === open
          return (
            <KQTouchableOpacity
              key={field}
              activeOpacity={0.6}
              aria-expanded={isThisOpen}
              style={styles.button}
              onPress={() => toggle(list)}
            >
              {list > 0 && <View style={styles.separator} />}
              <Text numberOfLines={1} style={[styles.name, isThisOpen && styles.openName]}>
                {(!chosen[field] && name) || optionOf(each)?.title}
              </Text>
              <Image source={isThisOpen ? images.icArrowDatePickerUp : images.icArrowDatePicker} style={styles.arrow} />
            </KQTouchableOpacity>
          )
        })}
      </View>
      <DropDownArea
        isShown={isOpen}
        choice={JSON.stringify(chosen)}
        onBackdropPress={close}
        backdropOpacity={0.2}
        panel={choices}
      >
        <Divider size="middle" />
        {children}
      </DropDownArea>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: colors.white },
  bar: { flexDirection: 'row', height: 48 },
  button: { flex: 1, flexDirection: 'row', justifyContent: 'center', alignItems: 'center', paddingHorizontal: 8 },
  separator: { position: 'absolute', left: 0, width: dimensions.hair, height: 25, backgroundColor: '#CECECE' },
  name: { flexShrink: 1, fontSize: 14, color: colors.content },
  openName: { color: colors.primary },
  arrow: { width: 8, height: 4, marginLeft: 5 },
})
