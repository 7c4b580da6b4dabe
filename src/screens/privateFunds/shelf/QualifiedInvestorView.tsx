/*
 * Shows the conditions as scrolling text above a fixed button. It keeps no state: the confirmation
 * exists only as the call of `onConfirmPress`, so the caller has to remember it and replace this
 * view.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { colors, fontWeights } from '@/res'

type QualifiedInvestorViewProps = { onConfirmPress: () => void; style?: StyleProp<ViewStyle> }

/** The conditions for buying private funds, which have to be confirmed before the funds are shown. */
export function QualifiedInvestorView({ onConfirmPress, style }: QualifiedInvestorViewProps) {
  // The button stands outside the scroll view and so stays in reach however long the text gets.
  // The caller's `style` comes after `panel` and can override it.
  return (
    <View style={[styles.panel, style]}>
      <ScrollView contentContainerStyle={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          合格投资者说明
        </Text>
        <Text style={styles.text}>
          尊敬的好友，购买此类产品需要符合《私募投资基金监督管理暂行办法》中规定的“合格投资者”的条件
        </Text>
        <Text style={styles.text}>
          本人承诺符合以下合格投资者条件且未使用贷款、 发行债券等募集的非自有资金投资私募产品：
        </Text>
        <Text style={styles.text}>{CONDITIONS.join('\n')}</Text>
      </ScrollView>
      <SafeAreaBottom>
        <KQButton gradient text="确认" style={styles.button} onPress={onConfirmPress} />
      </SafeAreaBottom>
    </View>
  )
}

/**
 * Joined by line breaks into a single text, so the lines follow each other at the line height of
 * 26, without the margin of 20 that separates the paragraphs.
 */
const CONDITIONS = [
  '2、且至少满足以下条件之一：',
  '① 个人金融资产不低于300万元',
  '② 或者最近三年个人年均收入不低于50万元的个人',
  '③ 净资产不低于1000万元的单位',
]

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.white },
  texts: { paddingHorizontal: 24, paddingTop: 32, paddingBottom: 24 },
  title: { fontSize: 20, fontWeight: fontWeights.Semibold, textAlign: 'center', color: colors.title },
  text: { marginTop: 20, fontSize: 15, lineHeight: 26, color: colors.content },
  button: { marginVertical: 12, borderRadius: 24 },
})
