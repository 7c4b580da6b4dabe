import { type ReactNode, type Ref, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native'
import { formatBankCard, formatIdCard, formatMobilePhone } from '@/platform/formatters'
import { keepsFocus } from '@/platform/touch'
import { colors, dimensions, hairs, images } from '@/res'
import { Image, Text, TextInput } from './basics'
import { typedInGroups } from './groupedText'
import { KQTouchableOpacity } from './KQTouchableOpacity'

/** The lengths include the blanks between the groups. */
const GROUPED = {
  'mobile-phone': { format: formatMobilePhone, maxLength: 13 },
  'id-card': { format: formatIdCard, maxLength: 21 },
  'bank-card': { format: formatBankCard, maxLength: 24 },
}

export type KQTextInputProps = Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur' | 'onChange'> & {
  ref?: Ref<TextInput>
  /** A grouped number is shown and reported with blanks between its groups. */
  formatType?: 'none' | keyof typeof GROUPED
  showMiniTitle?: boolean
  miniTitle?: string
  valid?: boolean
  /** Replaces the small title when the field is left with a wrong value. */
  validWarnText?: string
  showSecureIndicator?: boolean
  onSecureIndicatorPress?: () => void
  rightDecoration?: ReactNode
  bottomLine?: boolean
  bottomLineStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

export function KQTextInput({
  value = '',
  onChangeText,
  formatType = 'none',
  maxLength,
  showMiniTitle = true,
  miniTitle,
  valid = true,
  validWarnText,
  secureTextEntry,
  showSecureIndicator = false,
  onSecureIndicatorPress,
  rightDecoration,
  bottomLine = true,
  bottomLineStyle,
  style,
  ...props
}: KQTextInputProps) {
  const [isFocused, setIsFocused] = useState(false)
  const grouped = formatType === 'none' ? undefined : GROUPED[formatType]
  const isWarning = value !== '' && !valid && !isFocused && Boolean(validWarnText)

  const change = (typed: string) => {
    onChangeText?.(grouped && typed ? grouped.format(typedInGroups(value, typed)) : typed)
  }

  return (
    <View style={[styles.root, style]}>
      {showMiniTitle && (
        <Text style={[styles.miniTitle, isWarning && styles.warning]} numberOfLines={1}>
          {isWarning ? validWarnText : isFocused || value ? miniTitle : ''}
        </Text>
      )}
      <View style={styles.row}>
        <TextInput
          placeholderTextColor={colors.grey400}
          selectionColor="#C09236"
          {...props}
          value={value}
          onChangeText={change}
          maxLength={maxLength || grouped?.maxLength}
          secureTextEntry={secureTextEntry}
          clearButtonMode="never"
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={styles.field}
        />
        {isFocused && value !== '' && (
          <KQTouchableOpacity
            {...keepsFocus}
            focusable={false} // Tab leads to the next field
            accessibilityLabel="清除"
            style={styles.clear}
            onPress={() => change('')}
          >
            <Image source={images.icClear} style={styles.clearIcon} />
          </KQTouchableOpacity>
        )}
        {showSecureIndicator && (
          <Pressable
            accessibilityRole="button"
            {...keepsFocus}
            accessibilityLabel={secureTextEntry ? '显示密码' : '隐藏密码'}
            style={styles.eye}
            onPress={onSecureIndicatorPress}
          >
            <Image
              source={secureTextEntry ? images.icEyeClose : images.icEyeOpen}
              style={styles.eyeIcon}
              tintColor={colors.primary}
              resizeMode="contain"
            />
          </Pressable>
        )}
        {rightDecoration}
      </View>
      {bottomLine && <View style={[styles.line, isFocused && styles.lineFocused, bottomLineStyle]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  root: { marginHorizontal: dimensions.h },
  miniTitle: { height: 17, fontSize: 12, lineHeight: 17, color: colors.primary, marginBottom: 10 },
  warning: { color: colors.warning },
  row: { flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    // A browser would otherwise make the field at least twenty letters wide.
    minWidth: 0,
    height: 42,
    paddingVertical: 0,
    fontSize: 16,
    color: colors.title,
    textAlignVertical: 'center',
  },
  clear: { paddingVertical: 8, paddingLeft: 12, paddingRight: 6 },
  clearIcon: { width: 15, height: 15 },
  eye: { paddingVertical: 6, paddingLeft: 8, paddingRight: 4 },
  eyeIcon: { width: 20, height: 20 },
  line: { height: hairs(2), backgroundColor: colors.line },
  lineFocused: { backgroundColor: colors.primary },
})
