import type { Navigation } from '@/core/navigation'
import { addSensorsFocusPopupListener, type FocusPopup, nativeToast } from '@/platform/host'
import { pushToWebScreen } from './webRoute'

/** Handles taps on the popups of a campaign, which the host draws. Returns a function that stops it. */
export function initSensorsFocusPopup(navigation: Navigation): () => void {
  const subscription = addSensorsFocusPopupListener((popup) => {
    if (popup?.type === 'click') openPopup(navigation, popup)
  })
  return () => subscription.remove()
}

function openPopup(navigation: Navigation, { actionBehavior, actionValue, actionExtraJson }: FocusPopup) {
  if (actionBehavior === 'open' && actionValue) pushToWebScreen(navigation, { uri: actionValue })
  else if (actionBehavior === 'customize' && actionExtraJson) nativeToast('当前版本不支持该功能，请更新到最新版本')
}
