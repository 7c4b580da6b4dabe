import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors } from '@/res'

const OFFERED_AFTER = 15_000
const WITHDRAWN_AFTER = 60_000

type Props = {
  /** The number of text messages sent so far; each new one restarts the wait. */
  sentCodes: number
  isHidden: boolean
  /** Orders the call, and hands the server's reply to `onOrdered`. */
  onPress: (onOrdered: (message: string) => void) => void
}

/** Offers a call that speaks the code to those whose text message doesn't arrive. */
export function VoiceCode({ sentCodes, isHidden, onPress }: Props) {
  const [isOffered, setIsOffered] = useState(false)
  const [message, setMessage] = useState('')
  useEffect(() => {
    if (sentCodes === 0) return
    const offer = setTimeout(() => setIsOffered(true), OFFERED_AFTER)
    const withdraw = setTimeout(() => {
      setIsOffered(false)
      setMessage('')
    }, WITHDRAWN_AFTER)
    return () => {
      clearTimeout(offer)
      clearTimeout(withdraw)
    }
  }, [sentCodes])

  const isShown = isOffered && !isHidden
  return (
    <View style={styles.area}>
      {isShown && message !== '' && <Text style={styles.text}>{message}</Text>}
      {isShown && message === '' && (
        <KQTouchableOpacity onPress={() => onPress(setMessage)}>
          <Text style={styles.text}>
            收不到短信？请<Text style={styles.link}> 语音获取</Text>
          </Text>
        </KQTouchableOpacity>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  area: { minHeight: 32, marginTop: 16, alignItems: 'center' },
  text: { color: colors.content, fontSize: 13, textAlign: 'center' },
  link: { color: colors.primary },
})
