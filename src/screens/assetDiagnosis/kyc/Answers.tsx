import { createContext, type ReactNode, use } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

/** `isEditable` is false once an expert has the order. */
export const OrderContext = createContext({ customerId: '', isEditable: true })
export const useIsEditable = () => use(OrderContext).isEditable

type AnswersProps = { style?: StyleProp<ViewStyle>; children?: ReactNode }

/** Holds choices and buttons, which don't react once an expert has the order. */
export function Answers({ style, children }: AnswersProps) {
  return <View style={[!useIsEditable() && styles.readOnly, style]}>{children}</View>
}

const styles = StyleSheet.create({ readOnly: { pointerEvents: 'none' } })
