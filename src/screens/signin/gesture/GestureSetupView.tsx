/*
 * Has a new pattern drawn twice and stores a hash of it once both drawings agree. The pad hands a
 * finished path to `judge`, which refuses it, keeps it as the first drawing or passes it to
 * `save`. After storing, `isStored` starts a short timer that ends in `onSetupSuccess`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { ShakingText, type ShakingTextHandle } from '@/components/ShakingText'
import { hapticNotificationWarning } from '@/platform/haptics'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { colors } from '@/res'
import { GesturePassword, usualPad } from './GesturePassword'
import { GesturePreviewer } from './GesturePreviewer'
import type { GestureStatus } from './gestureStatus'
import { saveGestureVerifier } from './gestureVerifier'
import { useTransparentLine } from './useTransparentLine'

const SHORTEST_PATTERN = 4
const FIRST_PROMPT = '为了您的账户安全，请设置手势密码'
const SUCCESS = '手势密码设置成功'

/** The advisor draws a new pattern twice. */
export function GestureSetupView({ onSetupSuccess }: { onSetupSuccess: () => void }) {
  // Empty until a drawing was long enough; that tells `judge` which of the two drawings it has
  // before it.
  const [first, setFirst] = useState('')
  const [shown, setShown] = useState('')
  const [status, setStatus] = useState<GestureStatus>('normal')
  const [prompt, setPrompt] = useState(FIRST_PROMPT)
  const [isStored, setIsStored] = useState(false)
  // A ref, because `judge` must see the change at once and not only after the next render.
  const isSaving = useRef(false)
  const promptText = useRef<ShakingTextHandle>(null)
  const transparentLine = useTransparentLine()

  // Calls the newest `onSetupSuccess` without being a dependency of the effect. A parent that
  // passes a new function with each render would otherwise restart the timer.
  const succeed = useEffectEvent(onSetupSuccess)
  useEffect(() => {
    if (!isStored) return
    // Leaves the success sentence in view for 300 ms. If the view goes away sooner, the timer is
    // cleared and the callback isn't called.
    const timer = setTimeout(() => succeed(), 300)
    return () => clearTimeout(timer)
  }, [isStored])

  const refuse = (reason: string) => {
    setStatus('wrong')
    setPrompt(reason)
    promptText.current?.shake()
    hapticNotificationWarning()
  }
  const startAgain = () => {
    setFirst('')
    setShown('')
  }
  const save = async (pattern: string) => {
    isSaving.current = true
    try {
      await saveGestureVerifier(pattern)
      setPrompt(SUCCESS)
      nativeToast(SUCCESS)
      setIsStored(true)
    } catch (error) {
      logger('GestureSetup', 'not stored', error)
      nativeToast('手势密码设置异常')
      startAgain()
      setPrompt(FIRST_PROMPT)
      // Released on failure alone. After a success it stays set, so a path drawn before the timer
      // fires is ignored.
      isSaving.current = false
    }
  }
  // '123' is refused as too short. '1236' becomes `first`; a second '1236' is saved, while '1235'
  // empties `first`, and the next drawing counts as a first one again. A second drawing that is
  // too short leaves `first` in place, so only the repeat has to be drawn again.
  const judge = (pattern: string) => {
    if (isSaving.current) return
    if (pattern.length < SHORTEST_PATTERN) return refuse(`至少连续连接${SHORTEST_PATTERN}个点，请重试`)
    if (!first) {
      setFirst(pattern)
      setPrompt('请再次绘制您的手势密码')
    } else if (pattern === first) {
      void save(pattern)
    } else {
      setFirst('')
      refuse('与首次绘制不一致，请重新绘制')
    }
  }
  // Brings back the first drawing as a model for the second. After a mismatch `first` is empty,
  // and no dot is lit.
  const showFirst = () => {
    setStatus('normal')
    setShown(first)
  }
  return (
    <View style={styles.view}>
      <View style={styles.space} />
      <GesturePreviewer status={status} value={shown} />
      <ShakingText ref={promptText} style={[styles.prompt, status === 'wrong' && styles.wrong]}>
        {prompt}
      </ShakingText>
      <View style={styles.largeSpace} />
      <GesturePassword
        {...usualPad}
        status={status}
        transparentLine={transparentLine}
        onStart={() => setStatus('normal')}
        onMove={setShown}
        onEnd={judge}
        onReset={showFirst}
      />
      <View style={styles.space} />
      <KQTouchableOpacity onPress={startAgain}>
        <Text style={styles.again}>重新设置</Text>
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center' },
  space: { flex: 1 },
  largeSpace: { flex: 2 },
  prompt: { marginTop: 32, color: colors.title },
  wrong: { color: colors.warning },
  again: { marginVertical: 32, color: colors.content, fontSize: 14 },
})
