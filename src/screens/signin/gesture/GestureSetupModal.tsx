/*
 * Lays the pattern set-up over the current screen and tells the caller how it ended. `show` keeps
 * the two callbacks and opens the layer. The close icon, the skip action and the back key all lead
 * to `onIgnorePress`, a finished set-up to `onSetupSuccess`; `dismiss` hides the layer and calls
 * neither.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { LateView } from '@/components/LateView'
import { Layer } from '@/components/Layer'
import { TitleBar } from '@/components/TitleBar'
import { colors, images } from '@/res'
import { gestureSetupCode } from './gestureSetupCode'

type Answers = {
  /** The advisor leaves without a pattern. */
  onIgnorePress: () => void
  onSetupSuccess: () => void
}

export type GestureSetupModalHandle = { show(answers: Answers): void; dismiss(): void }

type Props = { ref?: Ref<GestureSetupModalHandle>; style?: StyleProp<ViewStyle> }

/** Offers the gesture lock over the screen that holds it. One of the two answers is called, once. */
export function GestureSetupModal({ ref, style }: Props) {
  const [isShown, setIsShown] = useState(false)
  // Serves as the key of the set-up view: every `show` raises it, so the view mounts afresh and
  // keeps nothing of an earlier drawing.
  const [showing, setShowing] = useState(0)
  const answers = useRef<Answers>(null)
  useImperativeHandle(ref, () => ({
    show(newAnswers) {
      Keyboard.dismiss()
      answers.current = newAnswers
      setShowing((count) => count + 1)
      setIsShown(true)
    },
    dismiss: () => setIsShown(false),
  }))
  const answer = (name: keyof Answers) => {
    const call = answers.current?.[name]
    // Emptied before the call, so a second press while the layer closes finds nothing to call. A
    // callback may also call `show` again without losing its new answers.
    answers.current = null
    setIsShown(false)
    call?.()
  }
  const skip = () => answer('onIgnorePress')
  return (
    <Layer isShown={isShown} animation="slideUp" backdropOpacity={0} onBackKey={skip}>
      <SafeAreaView edges={['left', 'right']} style={[styles.page, style]}>
        <TitleBar
          title="设置手势密码"
          backIcon={images.icClose}
          onBackPress={skip}
          actions={[{ text: '跳过', onPress: skip }]}
        />
        <LateView key={showing} code={gestureSetupCode} props={{ onSetupSuccess: () => answer('onSetupSuccess') }} />
      </SafeAreaView>
    </Layer>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } })
