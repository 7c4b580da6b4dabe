import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'

export type CountDownButtonHandle = { startCountDowm(): void }

type Props = {
  ref?: Ref<CountDownButtonHandle>
  text?: string
  /** The button's text after the first countdown. */
  reText?: string
  seconds?: number
  disable?: boolean
  /** Called at a press. The owner sends the code, and starts the countdown when the server has accepted. */
  onCountDowm?: () => void
  customStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  showLine?: boolean
}

export function CountDownButton({
  ref,
  text = '获取验证码',
  reText = '重新获取',
  seconds = 60,
  disable = false,
  onCountDowm,
  customStyle,
  textStyle,
  showLine = false,
}: Props) {
  const [label, setLabel] = useState(text)
  /** 0 while no countdown runs. */
  const [remaining, setRemaining] = useState(0)
  const isCounting = remaining > 0
  useImperativeHandle(ref, () => ({
    startCountDowm() {
      if (seconds <= 0) return
      setLabel(reText)
      setRemaining(seconds)
    },
  }))
  useEffect(() => {
    if (remaining === 0) return
    const timer = setTimeout(() => setRemaining(remaining - 1), 1000)
    return () => clearTimeout(timer)
  }, [remaining])

  const isIdle = !disable && !isCounting
  return (
    <KQTouchableOpacity
      activeOpacity={1}
      accessibilityRole="button"
      onPress={() => isIdle && onCountDowm?.()}
      style={[styles.button, customStyle]}
    >
      {showLine && <View style={styles.line} />}
      <Text style={[styles.text, isIdle && styles.idle, textStyle]}>{isCounting ? `${remaining}s` : label}</Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {
    minWidth: 80,
    marginLeft: 4,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  line: { width: 0.6, height: 20, marginRight: 12, backgroundColor: colors.line },
  text: { fontSize: 14, color: colors.content },
  idle: { color: colors.primary },
})
