/*
 * Records the signing as soon as it opens, then shows success or failure. Until the answer is
 * there the outcome is null and the container shows its loading state. What follows is decided by
 * the callbacks in the route's params: success hands over to onSignSuccessCallBack, while failure
 * resets the screen below and closes this one.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQButton } from '@/components/KQButton'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { requestFaceAuthSigned } from '@/core/requests/agreements'
import { colors, fontWeights, images } from '@/res'
import type { SignedResultParams } from './signedResultRoute'

/**
 * The reason is empty on success, without a userId, and when the error has no message. The line
 * for it is then left out.
 */
type Outcome = { isSigned: boolean; reason: string }

/** Tells the server that the agreements are signed. Only the button leads on. */
function SignedResultScreen({ navigation, route }: ScreenProps<SignedResultParams>) {
  const { userId, onReSignedCallBack, onSignSuccessCallBack } = route.params
  const [outcome, setOutcome] = useState<Outcome | null>(null)
  useScreenBackKey(() => true)

  // As an effect event, this can read userId without being a dependency, so the effect runs on
  // mount and not again on later renders.
  const record = useEffectEvent(async () => setOutcome(await recordSigning(userId)))
  useEffect(() => void record(), [])

  // The reset comes before closing, so the screen below is already back at its first step when it
  // reappears.
  const signAgain = () => {
    onReSignedCallBack?.()
    closeScreen(navigation)
  }
  return (
    <Scaffold titleBar={{ title: '签约结果', hideBackButton: true, bottomLine: true }} style={styles.content}>
      <StatefulContainer type={outcome ? 'content' : 'loading'}>
        {outcome?.isSigned ? (
          <>
            <Image source={images.icOnlineSignSuccess} style={styles.picture} />
            <Text style={styles.title}>签约成功</Text>
            <Text style={styles.text}>{'你可以到“展业中心-已签协议中” \n查看已签订的协议内容'}</Text>
            <KQButton hollow text="开始你的展业之旅吧" style={styles.button} onPress={onSignSuccessCallBack} />
          </>
        ) : (
          <>
            <Image source={images.icOnlineSignFailure} style={styles.picture} />
            <Text style={styles.title}>签约失败</Text>
            {outcome?.reason ? <Text style={styles.reason}>{`失败原因: ${outcome.reason}`}</Text> : null}
            <Text style={styles.text}>{'请联系当地机构投顾查询处理 \n或尝试重新签约'}</Text>
            <KQButton hollow text="重新签约" style={styles.button} onPress={signAgain} />
          </>
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/**
 * A failed request becomes an outcome and not a rejection, as otherwise the screen would stay on
 * loading. Without a userId there is nothing to record, so it counts as failed with no request
 * sent.
 */
async function recordSigning(userId: string | undefined): Promise<Outcome> {
  if (!userId) return { isSigned: false, reason: '' }
  try {
    await requestFaceAuthSigned({ userId })
    return { isSigned: true, reason: '' }
  } catch (error) {
    return { isSigned: false, reason: (error as { message?: string }).message ?? '' }
  }
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  picture: { marginTop: 64 },
  title: { marginTop: 24, color: colors.title, fontSize: 20, fontWeight: fontWeights.Semibold },
  reason: { marginTop: 12, marginHorizontal: 20, color: colors.warning, fontSize: 14, textAlign: 'center' },
  text: { marginTop: 8, color: colors.content, fontSize: 14, lineHeight: 22, textAlign: 'center' },
  button: { marginTop: 56 },
})

export const STACK_CONFIG = { name: 'SignedResult', component: SignedResultScreen }
