/*
 * Gives the password entries of these screens one behaviour: hidden text, no automatic capitals
 * and the same validity check and warning.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { KQTextInput, type KQTextInputProps } from '@/components/KQTextInput'
import { tips } from '@/res'
import { isLoginPassword } from './passwordRules'

/**
 * Only these props can be passed. The component sets its own after spreading them, so hiding and
 * validity stay under its control.
 */
type Props = Pick<
  KQTextInputProps,
  'ref' | 'miniTitle' | 'placeholder' | 'value' | 'onChangeText' | 'returnKeyType' | 'onSubmitEditing'
>

/** Hides what is typed until the eye is tapped. */
export function PasswordField(props: Props) {
  // Kept per field, so revealing one password leaves the others hidden.
  const [isHidden, setIsHidden] = useState(true)
  return (
    <KQTextInput
      {...props}
      style={styles.field}
      autoCapitalize="none"
      secureTextEntry={isHidden}
      showSecureIndicator
      onSecureIndicatorPress={() => setIsHidden(!isHidden)}
      valid={isLoginPassword(props.value ?? '')}
      validWarnText={tips.wrongPassword}
    />
  )
}

const styles = StyleSheet.create({ field: { marginTop: 24 } })
