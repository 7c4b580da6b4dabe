import { createContext, type ReactNode, use } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

/** Whether the order's answers may still be changed. */
export const EditableContext = createContext(true)
export const useIsEditable = () => use(EditableContext)

type AnswersProps = { style?: StyleProp<ViewStyle>; children?: ReactNode }

/** Holds what the advisor answers by touch; in an order that an expert has, it can only be read. */
export function Answers({ style, children }: AnswersProps) {
  return <View style={[!useIsEditable() && styles.readOnly, style]}>{children}</View>
}

const styles = StyleSheet.create({ readOnly: { pointerEvents: 'none' } })
