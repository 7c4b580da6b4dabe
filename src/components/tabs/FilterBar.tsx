import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { DropDownArea } from '@/components/DropDownArea'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, images } from '@/res'

export type FilterOption = { title: string; value: string }

/** What `field` of a request can be; the first option is the one to begin with. */
export type FilterList<Field extends string> = {
  field: Field
  options: FilterOption[]
  /** Stands on the button until another option has been chosen. */
  name?: string
  /** Leaves an empty place in the bar, for those who have no choice. */
  isDisabled?: boolean
}

type FilterBarProps<Field extends string> = {
  lists: FilterList<Field>[]
  onChange: (field: Field, value: string) => void
  /** What is filtered, under the bar. */
  children: ReactNode
}

/** Buttons side by side, each of which opens a list over the page below. */
export function FilterBar<Field extends string>({ lists, onChange, children }: FilterBarProps<Field>) {
  const [chosen, setChosen] = useState<Record<number, number>>({})
  const [open, setOpen] = useState(0)
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)

  const shown = lists[open]
  const toggle = (list: number) => {
    setIsOpen(!isOpen || list !== open)
    setOpen(list)
  }
  const choose = (position: number, { value }: FilterOption) => {
    close()
    if (!shown || position === (chosen[open] ?? 0)) return
    setChosen({ ...chosen, [open]: position })
    onChange(shown.field, value)
  }

  const choices = <Choices options={shown?.options ?? []} chosen={chosen[open] ?? 0} onChoose={choose} />
  return (
    <View style={styles.box}>
      <View style={styles.bar}>
        {lists.map(({ field, name, options, isDisabled }, list) => {
          if (isDisabled) return <View key={field} style={styles.button} />
          const isThisOpen = isOpen && list === open
          const position = chosen[list]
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
                {position === undefined && name ? name : options[position ?? 0]?.title}
              </Text>
              <Image source={isThisOpen ? images.icArrowDatePickerUp : images.icArrowDatePicker} style={styles.arrow} />
            </KQTouchableOpacity>
          )
        })}
      </View>
      <DropDownArea isShown={isOpen} onBackdropPress={close} backdropOpacity={0.2} panel={choices}>
        <Divider size="middle" />
        {children}
      </DropDownArea>
    </View>
  )
}

type ChoicesProps = {
  options: FilterOption[]
  chosen: number
  onChoose: (position: number, option: FilterOption) => void
}

function Choices({ options, chosen, onChoose }: ChoicesProps) {
  return (
    <ScrollView style={styles.list}>
      {options.map((option, position) => {
        const isChosen = position === chosen
        return (
          <View key={position}>
            {position > 0 && <Divider wingLeft={dimensions.h} />}
            <KQTouchableOpacity
              activeOpacity={0.6}
              aria-selected={isChosen}
              style={styles.option}
              onPress={() => onChoose(position, option)}
            >
              <Text numberOfLines={1} style={[styles.title, isChosen && styles.chosen]}>
                {option.title}
              </Text>
              {isChosen && <Image source={images.icTick} tintColor={colors.primary} style={styles.tick} />}
            </KQTouchableOpacity>
          </View>
        )
      })}
    </ScrollView>
  )
}

const OPTION = 48

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: colors.white },
  bar: { flexDirection: 'row', height: 48 },
  button: { flex: 1, flexDirection: 'row', justifyContent: 'center', alignItems: 'center', paddingHorizontal: 8 },
  separator: { position: 'absolute', left: 0, width: dimensions.hair, height: 25, backgroundColor: '#CECECE' },
  name: { flexShrink: 1, fontSize: 14, color: colors.content },
  openName: { color: colors.primary },
  arrow: { width: 8, height: 4, marginLeft: 5 },
  // A part of the ninth row tells that there are more.
  list: { flexGrow: 0, maxHeight: 8.4 * OPTION, backgroundColor: colors.white },
  option: { flexDirection: 'row', alignItems: 'center', height: OPTION, paddingHorizontal: dimensions.h },
  title: { flex: 1, fontSize: 14, color: colors.title },
  chosen: { fontWeight: fontWeights.Bold, color: colors.primary },
  tick: { width: 26, height: 26 },
})
