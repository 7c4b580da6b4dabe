/*
 * Leads the advisor through signing. Both texts are loaded first, then the consent step gives way
 * to the texts, whose button starts the face check. When that hands over a userId, the result
 * screen is pushed on top with two callbacks: one resets this screen for another try, the other
 * leaves it for good. Two flags hold the whole progress, isChecking for the step and
 * isConsentGiven for the box.
 */
import { useEffect, useRef, useState } from 'react'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { sessionClosed } from '@/core/http/session'
import { returnToScreen, type ScreenProps } from '@/core/navigation'
import { requestJujianAgreeTemplate, requestTeamMngAgreeTemplate } from '@/core/requests/agreements'
import { logoutToLoginScreen } from '@/core/session/signOut'
import { useLoad } from '@/core/useLoad'
import { appAtRest } from '@/platform/afterInteractions'
import { exitApp } from '@/platform/backKey'
import { showAppDialog } from '@/platform/overlay'
import { useExitAppEffect } from '@/platform/useExitApp'
import { colors } from '@/res'
import { navigateToLoginScreen } from '../login/loginRoute'
import { useSwipeBackOff } from '../useSwipeBackOff'
import { AgreementRouter } from './AgreementRouter'
import { pushToAgreementPageScreen } from './agreementPageRoute'
import { CheckAgreementRouter } from './CheckAgreementRouter'
import {
  IsAlreadySignOnLineAgreement,
  type OnlineAgreementParams,
  PushToOnlineAgreementFromPage,
} from './onlineAgreementRoute'
import { pushSignedResultScreen } from './signedResultRoute'
import { TabBar } from './TabBar'
import { useFaceAuth } from './useFaceAuth'

enum OnlineAgreementStepKey {
  Agreement = 'Agreement',
  CheckTheAgreement = 'CheckTheAgreement',
  CompleteSignUp = 'CompleteSignUp',
}

/** The last one is a screen of its own. */
const STEPS = [
  { key: OnlineAgreementStepKey.Agreement, title: '同意须知' },
  { key: OnlineAgreementStepKey.CheckTheAgreement, title: '查看协议' },
  { key: OnlineAgreementStepKey.CompleteSignUp, title: '完成签约' },
]

/** The agreements that the advisor has to sign before working. The only ways out are to sign, or to leave the app. */
function OnlineAgreementScreen({ navigation, route }: ScreenProps<OnlineAgreementParams>) {
  const { needSignAgree, formPage, onSignSuccessCallBack } = route.params
  const [isChecking, setIsChecking] = useState(false)
  const [isConsentGiven, setIsConsentGiven] = useState(false)
  const { type, data: texts, load } = useLoad(requestTexts)
  // The notice is due only once the content is there and an older agreement had been signed, so it
  // does not open over the loading or error state.
  const updateNotice = useUpdateNotice(type === 'content' && Boolean(needSignAgree.hasSignOldJujianAgree))
  useSwipeBackOff()
  useExitAppEffect()

  // This screen stays mounted under the result screen and keeps its state. Without the reset, the
  // advisor would come back to the texts with the old consent still ticked.
  const startAgain = () => {
    setIsConsentGiven(false)
    setIsChecking(false)
  }
  // The flag is set before any navigation, so it already holds when the next screen opens. Only
  // the way from login runs the success callback, and only after going to the login screen; from
  // elsewhere the advisor returns to Main.
  const finish = () => {
    IsAlreadySignOnLineAgreement.current = true
    if (formPage !== PushToOnlineAgreementFromPage.FromLogin) return returnToScreen(navigation, 'Main')
    navigateToLoginScreen(navigation)
    onSignSuccessCallBack?.()
  }
  const startFaceAuth = useFaceAuth(navigation, (userId) =>
    pushSignedResultScreen(navigation, { userId, onReSignedCallBack: startAgain, onSignSuccessCallBack: finish }),
  )
  // Its button ticks the consent box as well, so the advisor can go straight on. The step itself
  // does not change.
  const notice = {
    title: '协议更新通知',
    message: '您签署的《居间协议》内容已更新，请点击下方按钮重新签署。',
    messageTextStyle: { fontSize: 15 },
    buttons: [{ text: '签署协议', onPress: () => setIsConsentGiven(true) }],
  }
  return (
    <Scaffold
      titleBar={{ title: isChecking ? '查看协议' : '协议签订', hideBackButton: true, bottomLine: true }}
      modals={<DialogModal ref={updateNotice} dialogView={notice} />}
    >
      <StatefulContainer type={type} onErrorPress={load}>
        <TabBar routes={STEPS} agreementStep={isChecking ? 1 : 0} />
        {isChecking && texts ? (
          <CheckAgreementRouter needSignAgree={needSignAgree} {...texts} onAgreenPress={startFaceAuth} />
        ) : (
          <AgreementRouter
            needSignAgree={needSignAgree}
            isConsentGiven={isConsentGiven}
            onConsentChange={setIsConsentGiven}
            onAgreenPress={() => setIsChecking(true)}
            onAgreeContentPress={(agreementType) => pushToAgreementPageScreen(navigation, { agreementType })}
            onLeavePress={askToLeave}
          />
        )}
      </StatefulContainer>
    </Scaffold>
  )
}

/** The texts to be signed. They are long, so they wait until the screen has come to rest. */
async function requestTexts() {
  // Both requests run at the same time. If one fails, the whole load fails, and pressing the error
  // view requests both again.
  const [jujianAgreeHtml, teamMngAgreeHtml] = await Promise.all([
    requestJujianAgreeTemplate(),
    requestTeamMngAgreeTemplate(),
  ])
  await appAtRest()
  return { jujianAgreeHtml, teamMngAgreeHtml }
}

/** Opens the notice a moment after the screen. */
function useUpdateNotice(isDue: boolean) {
  const dialog = useRef<DialogModalHandle>(null)
  // The cleanup cancels the timer when the screen closes, or the notice stops being due, within
  // that second.
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(() => dialog.current?.show(), 1000)
    return () => clearTimeout(timer)
  }, [isDue])
  return dialog
}

function askToLeave() {
  showAppDialog({
    message: '确定退出应用？',
    dialogOptions: {
      leftButtonText: '取消',
      leftButtonTextStyle: { color: colors.content },
      onLeftPress: () => {},
      rightButtonText: '确认',
      onRightPress: leave,
    },
  })
}

/**
 * The logout is started first, then the app waits for the session to be closed before it exits,
 * since exiting earlier could cut off that work.
 */
async function leave() {
  logoutToLoginScreen({ needRequestLogout: true })
  await sessionClosed()
  exitApp()
}

export const STACK_CONFIG = { name: 'OnlineAgreement', component: OnlineAgreementScreen }
