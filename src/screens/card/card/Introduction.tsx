import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text, TextInput } from '@/components/basics'
import { colors } from '@/res'
import { CardSection, EditButton } from './CardSection'

const MOST_LETTERS = 60
const TITLE = '个人介绍'

type IntroductionProps = { text: string; isEditing: boolean; onChange: (text: string) => void }

export function Introduction({ text, isEditing, onChange }: IntroductionProps) {
  const [isWriting, setIsWriting] = useState(false)
  const field = useRef<TextInput>(null)
  useEffect(() => {
    if (isWriting) field.current?.focus()
  }, [isWriting])

  return (
    <CardSection
      title={TITLE}
      control={isEditing && !isWriting && <EditButton label={TITLE} onPress={() => setIsWriting(true)} />}
    >
      {isEditing && isWriting ? (
        <View style={styles.box}>
          <TextInput
            ref={field}
            multiline
            accessibilityLabel={TITLE}
            maxLength={MOST_LETTERS}
            placeholder="请编辑名片输入自我介绍"
            placeholderTextColor={colors.placeholderGrey}
            value={text}
            onChangeText={onChange}
            // In browsers the field loses the focus when a press begins. If it shrank at once, the button below it
            // would move away from under the finger.
            onBlur={() => setTimeout(() => setIsWriting(field.current?.isFocused() ?? false), 300)}
            style={[styles.text, styles.field]}
          />
          <Text style={styles.count}>{`${text.length}/${MOST_LETTERS}`}</Text>
        </View>
      ) : (
        <Text style={[styles.text, text === '' && styles.empty]}>{text || '请编辑名片输入自我介绍'}</Text>
      )}
    </CardSection>
  )
}

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 24, color: colors.content },
  empty: { color: colors.placeholderGrey },
  box: { padding: 12, paddingBottom: 8, borderRadius: 8, backgroundColor: colors.background },
  field: { height: 72, padding: 0, textAlignVertical: 'top' },
  count: { alignSelf: 'flex-end', fontSize: 12, fontVariant: ['tabular-nums'], color: colors.subtitle },
})
