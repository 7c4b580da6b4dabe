import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'

export type CountDownButtonHandle = {
  /** The server has sent a code to this number. */
  startCountDowm(sentTo?: string): void
}

type Props = {
  ref?: Ref<CountDownButtonHandle>
  /** The number that gets the code, if it can be changed. The countdown holds only for the one that got a code. */
  phoneNum?: string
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
  phoneNum = '',
  text = '获取验证码',
  reText = '重新获取',
  seconds = 60,
  disable = false,
  onCountDowm,
  customStyle,
  textStyle,
  showLine = false,
}: Props) {
  /** The number that got the last code. */
  const [sentTo, setSentTo] = useState<string | null>(null)
  /** 0 while no countdown runs. */
  const [remaining, setRemaining] = useState(0)
  const hasCode = sentTo === phoneNum
  const isCounting = hasCode && remaining > 0
  useImperativeHandle(ref, () => ({
    startCountDowm(number = '') {
      if (seconds <= 0) return
      setSentTo(number)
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
      <Text style={[styles.text, isIdle && styles.idle, textStyle]}>
        {isCounting ? `${remaining}s` : hasCode ? reText : text}
      </Text>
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
