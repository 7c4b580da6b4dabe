import { type ReactElement, useState } from 'react'
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native'
import { Image, Text, TextInput } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { useKeyboardDidHide } from '@/platform/useKeyboard'
import { colors, dimensions, fontWeights, images } from '@/res'

type VQTextInputProps = Omit<TextInputProps, 'style' | 'editable' | 'placeholderTextColor' | 'clearButtonMode'> & {
  /** Shows the pencil. */
  canEdit?: boolean
  /** Stands behind the text. */
  valueElement?: ReactElement
  inputStyle?: StyleProp<TextStyle>
  /** Style of the pencil. */
  editStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** A bold text with a pencil. A tap on it makes the text a field until the keyboard goes. */
export function VQTextInput({
  canEdit = true,
  valueElement,
  inputStyle,
  editStyle,
  style,
  ...field
}: VQTextInputProps) {
  const [isEditing, setIsEditing] = useState(false)
  useKeyboardDidHide(() => setIsEditing(false))
  if (isEditing) {
    return (
      <View style={[styles.row, style]}>
        <TextInput
          {...field}
          autoFocus
          onBlur={(event) => {
            setIsEditing(false)
            field.onBlur?.(event)
          }}
          placeholderTextColor={colors.grey400}
          clearButtonMode="never"
          style={[styles.text, styles.field, inputStyle]}
        />
        {valueElement}
      </View>
    )
  }
  return (
    <View style={[styles.row, style]}>
      <Text numberOfLines={1} style={[styles.text, !field.value && styles.placeholder, inputStyle]}>
        {field.value || field.placeholder}
      </Text>
      {valueElement}
      {canEdit && (
        <KQTouchableOpacity
          accessibilityLabel="编辑"
          hitSlop={dimensions.hitSlop}
          style={[styles.edit, editStyle]}
          onPress={() => setIsEditing(true)}
        >
          <Image source={images.icVqEdit} style={styles.pencil} />
        </KQTouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, padding: 0, fontSize: 18, fontWeight: fontWeights.Bold, color: colors.title },
  placeholder: { color: colors.grey400 },
  field: { width: dimensions.cw - 30, minWidth: 0, borderBottomWidth: 0.5, borderBottomColor: colors.primary },
  edit: { marginLeft: 8 },
  pencil: { width: 19, height: 19 },
})
