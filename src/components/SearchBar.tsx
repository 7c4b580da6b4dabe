/*
 * Draws a search field with a clear button and, if onSearchPress is given, a search button. The
 * text belongs to the parent, which must feed onChangeText back into value. Typing and clearing
 * share one path, which updates the parent at once and the search after a pause; the return key
 * and the search button call onSearchPress directly.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { keepsFocus } from '@/platform/touch'
import { colors, dimensions, images } from '@/res'
import { Image, Text, TextInput } from './basics'
import { KQTouchableOpacity } from './KQTouchableOpacity'
import { useDebounced } from './useDebounced'

export type SearchBarProps = {
  value: string
  onChangeText: (text: string) => void
  /** Called while the advisor types, after a pause of `inputActionWait` milliseconds. */
  onInputAction?: (text: string) => void
  inputActionWait?: number
  /** Without it there is no search button, and the list below changes with each letter. */
  onSearchPress?: (text: string) => void
  placeholder?: string
  placeholderTextColor?: string
  autoFocus?: boolean
  style?: StyleProp<ViewStyle>
}

export function SearchBar({
  value,
  onChangeText,
  onInputAction,
  inputActionWait = 600,
  onSearchPress,
  placeholder,
  placeholderTextColor = colors.placeholderGrey,
  autoFocus = true,
  style,
}: SearchBarProps) {
  // With the default of 600, letters typed at 0, 200 and 400 ms lead to one call at about 1000 ms,
  // with the last text.
  const searchWhileTyping = useDebounced((text: string) => onInputAction?.(text), inputActionWait)
  // The order matters when the field is emptied: the empty text has to be handed to the debounced
  // search before the flush, or the flush would send the previous text.
  const change = (text: string) => {
    onChangeText(text)
    searchWhileTyping(text)
    // An empty field shows everything again at once, even if a search is still waiting.
    if (!text) searchWhileTyping.flush()
  }
  // The return key searches for the text reported by the native field, the button for the value
  // held by the parent.
  return (
    <View style={[styles.row, !onSearchPress && styles.rowWithoutButton, style]}>
      <View style={styles.box}>
        <Image source={images.icSearch} style={styles.searchIcon} />
        <TextInput
          style={styles.input}
          value={value}
          onChangeText={change}
          placeholder={placeholder}
          placeholderTextColor={placeholderTextColor}
          autoFocus={autoFocus}
          returnKeyType="search"
          returnKeyLabel="搜索"
          enablesReturnKeyAutomatically
          onSubmitEditing={({ nativeEvent }) => onSearchPress?.(nativeEvent.text)}
          clearButtonMode="never"
        />
        {value !== '' && (
          <KQTouchableOpacity
            {...keepsFocus}
            onPress={() => change('')}
            hitSlop={dimensions.hitSlop}
            accessibilityLabel="清除"
          >
            <Image source={images.icClear} style={styles.clearIcon} />
          </KQTouchableOpacity>
        )}
      </View>
      {onSearchPress && (
        <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={() => onSearchPress(value)}>
          <Text style={styles.buttonText}>搜索</Text>
        </KQTouchableOpacity>
      )}
    </View>
  )
}

/**
 * The search button brings its own horizontal padding, so only the row without it needs padding on
 * the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: dimensions.h },
  rowWithoutButton: { height: 52, paddingRight: dimensions.h },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.background,
  },
  searchIcon: { width: 14, height: 14, tintColor: colors.content },
  input: { flex: 1, height: 36, paddingVertical: 0, marginHorizontal: 8, fontSize: 15, color: colors.title },
  clearIcon: { width: 15, height: 15 },
  button: { height: 44, justifyContent: 'center', paddingHorizontal: dimensions.h },
  buttonText: { fontSize: 16, color: colors.primary },
})
