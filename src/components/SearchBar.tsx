import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { keepsFocus } from '@/platform/touch'
import { colors, dimensions, images } from '@/res'
import { Image, Text, TextInput } from './basics'
import { KQTouchableOpacity } from './KQTouchableOpacity'
import { useDebounced } from './useDebounced'

export type SearchBarProps = {
  value: string
  onChangeText: (text: string) => void
  /** Searches while the advisor types, once the typing has paused for `inputActionWait` milliseconds. */
  onInputAction?: (text: string) => void
  inputActionWait?: number
  /** Without it the list under the field follows every letter, and there is no button. */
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
  const searchWhileTyping = useDebounced((text: string) => onInputAction?.(text), inputActionWait)
  const change = (text: string) => {
    onChangeText(text)
    searchWhileTyping(text)
    // An emptied field shows everything again at once, and a search still waiting must not undo that.
    if (!text) searchWhileTyping.flush()
  }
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
