/*
 * Shows two buttons above a page and one shared panel that lists either the categories or the
 * options of the chosen category. The level says which list the panel holds, and the selection
 * keeps one index for each level. A choice is stored at once, which marks the row and remounts the
 * page through DropDownArea's choice; closing the panel and telling the owner follow after a short
 * delay.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions, images } from '@/res'
import { Image, Text } from './basics'
import { ChoiceList } from './ChoiceList'
import { Divider } from './Divider'
import { DropDownArea } from './DropDownArea'
import { KQTouchableOpacity } from './KQTouchableOpacity'

export type SliderCategory = { category: string; options: string[] }
export type KQMultiSliderHandle = { show(): void; dismiss(): void }

type KQMultiSliderProps = {
  ref?: Ref<KQMultiSliderHandle>
  data: SliderCategory[]
  onSelectedChange?: (category: number, option: number) => void
  /** The page below the two buttons. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

type Level = 'category' | 'option'

/** A filter with two levels: one button opens the categories, the other one the options of the chosen category. */
export function KQMultiSlider({ ref, data, onSelectedChange, children, style }: KQMultiSliderProps) {
  const [isVisible, setIsVisible] = useState(false)
  const [level, setLevel] = useState<Level>('category')
  const [selected, setSelected] = useState({ category: 0, option: 0 })
  const reporting = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Stops a waiting report when the component is unmounted, so the owner is not called afterwards.
  useEffect(() => () => clearTimeout(reporting.current), [])

  // Undefined when data is empty or has become shorter than the chosen index; the list of options
  // is then empty.
  const current = data[selected.category]
  const labels = { category: data.map(({ category }) => category), option: current?.options ?? [] }

  const isOpen = (button: Level) => isVisible && button === level
  const dismiss = () => setIsVisible(false)
  // Opens the panel at the level used last, at first the categories.
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true), dismiss }))

  const toggle = (button: Level) => {
    // Pressing the button of the open list closes it. Pressing the other button keeps the panel
    // open and only changes its level.
    setIsVisible(!isOpen(button))
    setLevel(button)
  }
  const choose = (position: number) => {
    // An option index belongs to one category, so another category starts again at option 0. From
    // category 1, option 3, position 2 leads to 2 and 0 among the categories, but to 1 and 2 among
    // the options.
    const next = level === 'category' ? { category: position, option: 0 } : { ...selected, option: position }
    setSelected(next)
    // The panel closes a moment later, so that the mark is seen on the new row.
    clearTimeout(reporting.current)
    // A second choice within 200 ms replaces the first timer, so only the last one is reported.
    reporting.current = setTimeout(() => {
      dismiss()
      onSelectedChange?.(next.category, next.option)
    }, 200)
  }

  return (
    <View style={[styles.box, style]}>
      <View style={styles.buttons}>
        {(['category', 'option'] as const).map((button) => (
          <KQTouchableOpacity
            key={button}
            activeOpacity={0.6}
            aria-expanded={isOpen(button)}
            style={styles.button}
            onPress={() => toggle(button)}
          >
            <Text numberOfLines={1} style={styles.buttonText}>
              {labels[button][selected[button]]}
            </Text>
            <Image
              source={isOpen(button) ? images.icArrowDatePickerUp : images.icArrowDatePicker}
              style={styles.arrow}
            />
          </KQTouchableOpacity>
        ))}
      </View>
      <Divider />
      <DropDownArea
        isShown={isVisible}
        onBackdropPress={dismiss}
        choice={`${selected.category}.${selected.option}`}
        panel={<ChoiceList titles={labels[level]} chosen={selected[level]} onChoose={choose} />}
      >
        {children}
      </DropDownArea>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  buttons: { flexDirection: 'row', width: dimensions.sw },
  button: { flex: 1, flexDirection: 'row', height: 48, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontSize: 14, color: colors.title },
  arrow: { width: 8, height: 4, marginLeft: 5 },
})
