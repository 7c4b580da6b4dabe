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
import { isIOS } from '@/res/device'
import { fontFamily } from '@/res/fontFamily'

// The framework's basic views with the app's defaults. Screens use these (lint says so), so that a phone set to huge
// letters does not burst amounts out of their cards, and a tap on a button counts while the keyboard is up.

export type Text = NativeText
export function Text({ style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  const Shown = props.adjustsFontSizeToFit ? FittingText : NativeText
  return <Shown allowFontScaling={false} {...props} style={[styles.text, style]} />
}

export type TextInput = NativeTextInput
export function TextInput({ style, ...props }: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  // What the field asks for is also what it is called, and still is when something has been typed.
  const label = props.accessibilityLabel ?? props.placeholder
  const fitting = useFieldLength(props)
  return (
    <NativeTextInput
      allowFontScaling={false}
      aria-label={label}
      inputAccessoryViewButtonLabel="完成" // over the number pads of iPhones, which have no key to put them away
      {...props}
      {...fitting}
      style={[styles.text, styles.field, style]}
    />
  )
}

export function Image(props: ImageProps & { ref?: Ref<NativeImage> }) {
  // Most pictures say nothing that the text beside them doesn't; one with a text of its own does.
  const isTelling = Boolean(props.accessibilityLabel ?? props['aria-label'])
  return <NativeImage fadeDuration={0} accessibilityRole={isTelling ? 'image' : undefined} {...props} />
}

export type ScrollView = NativeScrollView
export function ScrollView(props: ScrollViewProps & { ref?: Ref<NativeScrollView> }) {
  return (
    <>
      {/* The framework itself does this on iOS only. */}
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
  // A field shows its focus itself; without this a browser draws a frame around it too.
  field: { outlineStyle: 'solid', outlineWidth: 0 },
})
