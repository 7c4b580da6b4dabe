/*
 * Shows a small centred notice, by default the company's from the settings.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { settings } from '@/platform/settings'
import { colors } from '@/res'
import { Text } from './basics'

type KQCompanyTipProps = { text?: string; style?: StyleProp<ViewStyle> }

/**
 * The default applies only when text is left out; an empty string replaces it and shows no words.
 */
export function KQCompanyTip({ text = settings.companyNotice, style }: KQCompanyTipProps) {
  return (
    <View style={[styles.root, style]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  root: { justifyContent: 'center', alignItems: 'center' },
  text: { marginVertical: 24, fontSize: 12, color: colors.content },
})
