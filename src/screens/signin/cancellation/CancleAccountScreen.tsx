/*
 * Explains what closing an account means and leads on to the code screen. The text is fixed, and
 * the button sends no request: it just opens the next screen, where the application is made.
 */
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { SafeAreaBottom } from '@/components/SafeAreaBottom'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors, dimensions, fontWeights } from '@/res'
import { pushToCancleAccountCodeScreen } from './cancellationRoute'

/**
 * Each title also serves as the React key of its row, so two entries must not share one.
 */
const LOSSES = [
  { title: '账户相关信息', text: '注销后将无法登录本账号，将会删除相关账户数据。' },
  { title: '特色服务功能', text: '资产配置、资讯推送、数据分析、教育成长等特色服务将无法继续使用。' },
]

/** Lists what is lost with the account before the advisor applies to close it. */
function CancleAccountScreen({ navigation }: ScreenProps) {
  // The button stands outside the ScrollView, so it remains in view however long the text is, and
  // SafeAreaBottom comes below it.
  return (
    <Scaffold titleBar={{ title: '注销账户', bottomLine: true }}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.heading}>注销账户后，您将不再享有以下权益：</Text>
        {LOSSES.map(({ title, text }) => (
          <View key={title} style={styles.loss}>
            <View style={styles.dot} />
            <View style={styles.lossText}>
              <Text style={styles.lossTitle}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
        <Text style={[styles.heading, styles.way]}>注销方式：</Text>
        <Text style={styles.text}>1、在线提交注销申请；</Text>
        <Text style={styles.text}>2、核实申请，预计5个工作日完成处理。</Text>
        <Text style={styles.note}>注：销户操作不可逆，请谨慎操作</Text>
      </ScrollView>
      <KQButton text="提交申请" style={styles.button} onPress={() => pushToCancleAccountCodeScreen(navigation)} />
      <SafeAreaBottom />
    </Scaffold>
  )
}

/**
 * The dot is centred on the first line of the title: its margin of 8 plus half its height of 6
 * gives 11, half the title's line height of 22. Change these numbers together. The flex on
 * lossText makes long text wrap beside the dot instead of running off the screen.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: dimensions.h, paddingVertical: 20 },
  heading: { color: colors.title, fontSize: 17, lineHeight: 24, fontWeight: fontWeights.Semibold },
  loss: { flexDirection: 'row', marginTop: 16 },
  dot: { width: 6, height: 6, marginTop: 8, marginRight: 10, borderRadius: 3, backgroundColor: colors.primary },
  lossText: { flex: 1 },
  lossTitle: { color: colors.title, fontSize: 15, lineHeight: 22 },
  text: { marginTop: 4, color: colors.content, fontSize: 13, lineHeight: 20 },
  way: { marginTop: 32, marginBottom: 4 },
  note: { marginTop: 32, color: colors.warning, fontSize: 13 },
  button: { marginVertical: 16 },
})

/**
 * Must match the name that pushToCancleAccountScreen uses.
 */
export const STACK_CONFIG = { name: 'CancleAccount', component: CancleAccountScreen }
