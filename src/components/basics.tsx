import type { Ref } from 'react'
import {
  type ImageProps,
  Image as NativeImage,
  ScrollView as NativeScrollView,
  Text as NativeText,
  TextInput as NativeTextInput,
  type ScrollViewProps,
  StyleSheet,
  type TextInputProps,
  type TextProps,
} from 'react-native'
import { FittingText } from '@/platform/FittingText'
import { useFieldLength } from '@/platform/fieldLength'
import { useRoomForKeyboard } from '@/platform/keyboardRoom'
import { useSteadyCursor } from '@/platform/steadyCursor'
import { isIOS } from '@/res/device'
import { fontFamily } from '@/res/fontFamily'

// The framework's basic views with the app's defaults. Lint makes screens use them. Letters keep their size whatever
// the phone's setting is, so that amounts fit their cards, and buttons react while the keyboard is open.

export type Text = NativeText
export function Text({ style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  const Shown = props.adjustsFontSizeToFit ? FittingText : NativeText
  return <Shown allowFontScaling={false} {...props} style={[styles.text, style]} />
}

export type TextInput = NativeTextInput
export function TextInput({ style, ...props }: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  // The placeholder is also the name of the field for screen readers, even after something has been typed.
  const label = props.accessibilityLabel ?? props.placeholder
  const fitting = useFieldLength(props)
  const onChange = useSteadyCursor({ ...props, ...fitting })
  return (
    <NativeTextInput
      allowFontScaling={false}
      aria-label={label}
      inputAccessoryViewButtonLabel="完成" // closes the number pads of iPhones, which have no key for it
      {...props}
      {...fitting}
      onChange={onChange}
      style={[styles.text, styles.field, style]}
    />
  )
}

export function Image(props: ImageProps & { ref?: Ref<NativeImage> }) {
  // Most pictures only decorate. Those with a text of their own are read out.
  const isTelling = Boolean(props.accessibilityLabel ?? props['aria-label'])
  return <NativeImage fadeDuration={0} accessibilityRole={isTelling ? 'image' : undefined} {...props} />
}

export type ScrollView = NativeScrollView
export function ScrollView(props: ScrollViewProps & { ref?: Ref<NativeScrollView> }) {
  return (
    <>
      {/* The framework itself supports this on iOS only. */}
      {props.automaticallyAdjustKeyboardInsets && !isIOS && <RoomForKeyboard />}
      <NativeScrollView
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        contentInsetAdjustmentBehavior="never"
        {...props}
      />
    </>
  )
}

function RoomForKeyboard() {
  useRoomForKeyboard()
  return null
}

const styles = StyleSheet.create({
  text: { fontFamily, includeFontPadding: false },
  // A browser would draw a frame around the focused field.
  field: { outlineStyle: 'solid', outlineWidth: 0 },
})
