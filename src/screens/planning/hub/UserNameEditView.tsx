import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { SimpleInput } from '@/components/SimpleInput'
import { colors, fontWeights, images } from '@/res'
import { MAX_NAME_LENGTH, nameInput } from '../nameCharacters'

type UserNameEditViewProps = {
  userName: string
  /** The saved name, which comes back when the field is left empty. */
  savedName: string
  phoneNum?: string
  hideClearBtn?: boolean
  onUserNameChange: (name: string) => void
  /** Called with a name to save. */
  onRequestTrigger: (name: string) => void
  style?: StyleProp<ViewStyle>
}

/** A name that can be edited after a tap. */
export function UserNameEditView({
  userName,
  savedName,
  phoneNum = '',
  hideClearBtn = false,
  onUserNameChange,
  onRequestTrigger,
  style,
}: UserNameEditViewProps) {
  const [isFocused, setIsFocused] = useState(false)
  const leave = () => {
    setIsFocused(false)
    if (!userName.trim()) onUserNameChange(savedName)
    else if (userName !== savedName) onRequestTrigger(userName)
  }
  return (
    <View style={[styles.view, style]}>
      <View style={styles.area}>
        {!isFocused && (
          <>
            <Text numberOfLines={1} style={[nameStyle(userName), styles.shownName]}>
              {userName}
            </Text>
            <Image source={images.icVqEdit} tintColor="#7CC0FF" style={styles.pencil} />
          </>
        )}
        <SimpleInput
          accessibilityLabel="好友姓名"
          value={userName}
          maxLength={MAX_NAME_LENGTH}
          onChangeText={(text) => onUserNameChange(nameInput(text))}
          onFocus={() => setIsFocused(true)}
          onBlur={leave}
          hideClear={hideClearBtn}
          returnKeyType="done"
          selectionColor={colors.white}
          style={styles.field}
          // While a name is typed, its letters keep their size: iPhones would end the composing of Chinese.
          inputStyle={[nameStyle(savedName), styles.input, !isFocused && styles.unseen]}
        />
      </View>
      {phoneNum !== '' && <Text style={styles.phone}>{phoneNum}</Text>}
    </View>
  )
}

const nameStyle = (name: string) => [styles.name, name.length > 8 && styles.longName]

const styles = StyleSheet.create({
  view: { alignItems: 'center' },
  area: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', width: 300, height: 48 },
  name: { fontSize: 30, fontWeight: fontWeights.Semibold, textAlign: 'center', color: colors.white },
  longName: { fontSize: 18 },
  shownName: { flexShrink: 1, marginLeft: 29 },
  pencil: { width: 19, height: 19, marginLeft: 10 },
  // It lies over the shown name, so that a tap there leads into it.
  field: { position: 'absolute', width: '100%', height: '100%' },
  // Not by its opacity: iPhones give no touches to a view that has none.
  unseen: { color: 'transparent' },
  input: { marginLeft: 36 },
  phone: { marginTop: 2, fontSize: 15, color: colors.white },
})
