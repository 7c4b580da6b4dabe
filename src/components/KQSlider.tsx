import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { DropDownArea } from './DropDownArea'
import { KQTouchableOpacity } from './KQTouchableOpacity'

export type KQSliderHandle = { show(): void; dismiss(): void }

type KQSliderProps = {
  ref?: Ref<KQSliderHandle>
  title: ReactNode
  /** The panel that the title opens and closes. */
  content: ReactNode
  /** The page below the title. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

export function KQSlider({ ref, title, content, children, style }: KQSliderProps) {
  const [isVisible, setIsVisible] = useState(false)
  const dismiss = () => setIsVisible(false)
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true), dismiss }))

  return (
    <View style={[styles.box, style]}>
      <KQTouchableOpacity wait={1} aria-expanded={isVisible} onPress={() => setIsVisible((isOpen) => !isOpen)}>
        {title}
      </KQTouchableOpacity>
      <DropDownArea isShown={isVisible} choice="" panel={content} onBackdropPress={dismiss}>
        {children}
      </DropDownArea>
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
