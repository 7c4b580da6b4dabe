import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { appBackToMainScreen } from '@/core/appNavigation'
import { fontWeights, isIPhoneX } from '@/res'

type VQResultBottomViewProps = {
  /** The result was made on the home tab. */
  isHome?: boolean
  deletText?: string
  againText?: string
  saveText?: string
  onDelectPress?: () => void
  onAgainPress?: () => void
  onSavePress?: () => void
  style?: StyleProp<ViewStyle>
}

/** The buttons below the result of a plan. */
export function VQResultBottomView({
  isHome = false,
  deletText = '删除方案',
  againText = '重新测评',
  saveText = '保存方案',
  onDelectPress,
  onAgainPress,
  onSavePress,
  style,
}: VQResultBottomViewProps) {
  return (
    <View style={[styles.bar, style]}>
      {!isHome && <PlainButton text={deletText} onPress={onDelectPress} />}
      <PlainButton text={isHome ? '调整方案' : againText} onPress={onAgainPress} style={!isHome && styles.again} />
      <KQTouchableOpacity
        activeOpacity={0.8}
        style={[styles.button, !isHome && styles.wide]}
        onPress={isHome ? appBackToMainScreen : onSavePress}
      >
        <LinearGradient colors={['#F1DB9F', '#E5B956']} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
        <Text style={[styles.text, styles.saveText]}>{isHome ? '退出系统' : saveText}</Text>
      </KQTouchableOpacity>
    </View>
  )
}

type PlainButtonProps = { text: string; onPress?: () => void; style?: StyleProp<ViewStyle> }

const PlainButton = ({ text, onPress, style }: PlainButtonProps) => (
  <KQTouchableOpacity activeOpacity={0.8} style={[styles.button, style]} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </KQTouchableOpacity>
)

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }
const hasNotch = isIPhoneX()

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: hasNotch ? 58 : 54, backgroundColor: '#274396' },
  button: { flex: 1, paddingBottom: hasNotch ? 8 : 0, justifyContent: 'center', alignItems: 'center' },
  wide: { flex: 2 },
  again: { borderLeftWidth: 1, borderLeftColor: '#4A5BDB' },
  text: { fontSize: 15, color: '#CDD2F9' },
  saveText: { fontSize: 16, fontWeight: fontWeights.Semibold, color: '#4A3B22' },
})
