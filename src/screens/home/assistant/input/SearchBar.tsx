import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text, TextInput } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { AppEvents, EventBus } from '@/core/appEvents'
import { keepsFocus } from '@/platform/touch'
import { colors, images } from '@/res'
import { assitants } from '../assitants'
import { searchInput } from './searchInput'

type SearchBarProps = {
  /** The menu is open or about to open: nothing can be typed. */
  showEntries: boolean
  onSendPress: (keyword: string) => void
  onAddPress: () => void
  style?: StyleProp<ViewStyle>
}

export function SearchBar({ showEntries, onSendPress, onAddPress, style }: SearchBarProps) {
  const [text, setText] = useState('')
  const tint = text ? colors.primary : colors.disable
  const send = () => {
    const keyword = text.trim()
    setText('')
    if (keyword) onSendPress(keyword)
  }
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.box}>
        <View style={styles.lines}>
          {/* The field is as high as this invisible copy of its text. */}
          <Text style={[styles.text, styles.measure]}>{text || ' '}</Text>
          <TextInput
            multiline
            value={text}
            editable={!showEntries}
            placeholder="输入关键词快速搜索"
            placeholderTextColor={colors.placeholderGrey}
            returnKeyType="send"
            blurOnSubmit
            onChangeText={(typed) => setText(searchInput(text, typed))}
            onSubmitEditing={send}
            onFocus={() => EventBus.emit(AppEvents.OnAssisantTodosShow, { show: false })}
            style={[styles.text, styles.field]}
          />
        </View>
        <KQTouchableOpacity
          {...keepsFocus}
          accessibilityLabel="发送"
          disabled={showEntries}
          style={styles.button}
          onPress={send}
        >
          {/* Safari doesn't draw a changed tint, so each colour has a picture of its own. */}
          <Image key={tint} source={images.icSend} tintColor={tint} style={styles.icon} />
        </KQTouchableOpacity>
      </View>
      <KQTouchableOpacity accessibilityLabel="更多功能" activeOpacity={0.6} style={styles.button} onPress={onAddPress}>
        <Image source={images.icAssistantAdd} style={styles.add} />
      </KQTouchableOpacity>
    </View>
  )
}

const LINE = 20

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: 8, paddingLeft: assitants.h, paddingRight: 8 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingLeft: 14,
    borderRadius: 19,
    backgroundColor: colors.background,
  },
  lines: { flex: 1, minHeight: LINE, maxHeight: 3 * LINE, marginVertical: 9, overflow: 'hidden' },
  text: { fontSize: 15, lineHeight: LINE, color: colors.title },
  measure: { opacity: 0 },
  field: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, padding: 0, textAlignVertical: 'top' },
  button: { width: 42, height: 38, justifyContent: 'center', alignItems: 'center' },
  icon: { width: 20, height: 20 },
  add: { width: 26, height: 26 },
})
