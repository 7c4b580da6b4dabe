import { useRef } from 'react'
import { Animated, type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native'
import { Text, TextInput } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer, type LayerProps } from '@/components/Layer'
import { colors, dimensions, fontWeights, hairs } from '@/res'
import { isIOS } from '@/res/device'

type FieldDialogProps = Pick<LayerProps, 'isShown' | 'animation' | 'backdropOpacity'> & {
  title: string
  /** Shown between the title and the field. */
  hint?: string
  field: TextInputProps
  /** Shown below the field. */
  note?: string
  confirmText?: string
  isConfirmable?: boolean
  onConfirm: () => void
  /** Called at the back key and after a tap beside the dialog. */
  onClose: () => void
  /** Set if the cancel button does something other than `onClose`. */
  onCancel?: () => void
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
}

/** Asks for a text. The field gets the focus when the dialog is open. */
export function FieldDialog({
  title,
  hint,
  field,
  note,
  confirmText = '确定',
  isConfirmable = true,
  onConfirm,
  onClose,
  onCancel = onClose,
  style,
  ...layer
}: FieldDialogProps) {
  const input = useRef<TextInput>(null)
  return (
    <Layer
      {...layer}
      level="dialog"
      style={styles.place}
      onBackdropPress={onClose}
      // Earlier the field would still be below the screen's edge, and a browser would scroll the whole page to it.
      onShown={() => input.current?.focus()}
    >
      <Animated.View style={[styles.card, style]}>
        {title !== '' && (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        )}
        {hint ? <Text style={styles.hint}>{hint}</Text> : null}
        <TextInput
          ref={input}
          aria-label={title}
          placeholderTextColor={colors.placeholderGrey}
          {...field}
          style={[styles.field, field.style]}
        />
        {note && <Text style={styles.note}>{note}</Text>}
        <View style={styles.buttons}>
          <KQTouchableOpacity activeOpacity={0.5} style={styles.button} onPress={onCancel}>
            <Text style={styles.cancel}>取消</Text>
          </KQTouchableOpacity>
          <View style={styles.upright} />
          <KQTouchableOpacity activeOpacity={0.5} disabled={!isConfirmable} style={styles.button} onPress={onConfirm}>
            <Text style={[styles.confirm, !isConfirmable && styles.disabled]}>{confirmText}</Text>
          </KQTouchableOpacity>
        </View>
      </Animated.View>
    </Layer>
  )
}

const LINE = hairs(2)

const styles = StyleSheet.create({
  place: { justifyContent: 'center', alignItems: 'center' },
  card: {
    width: dimensions.sw * 0.8,
    paddingTop: 20,
    borderRadius: 14,
    backgroundColor: colors.white,
    // On iOS the keyboard doesn't push the page up.
    marginBottom: isIOS ? 140 : 0,
  },
  title: { fontSize: 18, fontWeight: fontWeights.Bold, textAlign: 'center', color: colors.title },
  hint: {
    marginTop: 8,
    marginHorizontal: 20,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.content,
  },
  field: {
    minHeight: 42,
    marginTop: 16,
    marginHorizontal: 20,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 15,
    color: colors.title,
    backgroundColor: colors.background,
  },
  note: { marginTop: 10, marginHorizontal: 20, fontSize: 12, lineHeight: 18, color: colors.contentLight },
  buttons: { flexDirection: 'row', marginTop: 20, borderTopWidth: LINE, borderTopColor: colors.line },
  upright: { width: LINE, backgroundColor: colors.line },
  button: { flex: 1, height: 48, justifyContent: 'center', alignItems: 'center' },
  cancel: { fontSize: 16, color: colors.contentLight },
  confirm: { fontSize: 16, fontWeight: fontWeights.Semibold, color: colors.primary },
  disabled: { color: colors.disable },
})
