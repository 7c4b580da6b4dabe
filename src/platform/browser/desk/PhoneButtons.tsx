import { useState } from 'react'
import { changeDeviceAnswers, readDeviceAnswers } from '../deviceAnswers'
import type { Phone } from '../phone'

/** Buttons for events that come from outside the app: from the user, the phone or the host. */
export function PhoneButtons({ phone }: { phone: Phone }) {
  const [{ isTestBuild, versionData, biometricResult }, setAnswers] = useState(readDeviceAnswers)
  const change = (answers: Parameters<typeof changeDeviceAnswers>[0]) => {
    changeDeviceAnswers(answers)
    setAnswers(readDeviceAnswers())
  }

  const isFingerLocked = biometricResult === 'lockout'

  const tapNotification = () => {
    const action = { actionCode: '0', url: `${window.location.origin}/wechat/#/bridge`, title: '页面与应用' }
    // The app ignores a tap that it has handled before, so each one needs its own time.
    phone.tapNotification({ customContent: JSON.stringify({ ...action, time: Date.now() }) })
  }
  const tapPopup = () => {
    const actionValue = `${window.location.origin}/wechat/#/shop/weekNews?id=1`
    phone.raise('on_sensors_focus_popup', { type: 'click', actionBehavior: 'open', actionValue })
  }
  const offerVersion = () => {
    const application = { upgrade: versionData ? 0 : 1, appVersion: '1.1.0', description: '体验优化' }
    const news = JSON.stringify({ application, hotfix: { upgrade: 0 } })
    change({ versionData: versionData ? '' : news })
    phone.raise('on_check_version', { versionData: news })
  }
  const switchBuild = () => {
    change({ isTestBuild: !isTestBuild })
    phone.restartHost()
  }

  return (
    <section>
      <h2>Phone</h2>
      <div className="buttons">
        <button type="button" onClick={phone.pressBackKey}>
          Back key
        </button>
        <button type="button" onClick={() => phone.raise('return_to_app')}>
          Return to the app
        </button>
        <button type="button" onClick={tapNotification}>
          Tap a notification
        </button>
        <button type="button" onClick={tapPopup}>
          Tap a campaign popup
        </button>
        <button type="button" onClick={offerVersion} aria-pressed={versionData !== ''}>
          Newer version exists
        </button>
        <button type="button" onClick={switchBuild} aria-pressed={isTestBuild}>
          Test build
        </button>
        <button
          type="button"
          onClick={() => change({ biometricResult: isFingerLocked ? 'success' : 'lockout' })}
          aria-pressed={isFingerLocked}
        >
          Finger reader locked
        </button>
        <button type="button" onClick={phone.restartHost}>
          Restart
        </button>
      </div>
    </section>
  )
}
