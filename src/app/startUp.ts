import { getMiniprogramTypeByRedux, setupHttpBaseUrl } from '@/core/http/client'
import { onOtherAdvisorInOtherTab } from '@/core/session/deviceOwner'
import { getUser } from '@/core/session/user'
import { refreshReduxAppInfo, refreshReduxDomains } from '@/core/store/refresh'
import { type Auth, updateAuth } from '@/core/store/slices/auth'
import { store } from '@/core/store/store'
import { nativeGetAuthFlag, nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { setupWeChat } from '@/platform/wechat'

/** Chooses the servers and the first screen. Even if something fails, the app opens its splash screen. */
export async function startUp() {
  onOtherAdvisorInOtherTab(() => {
    if (store.getState().userId) store.dispatch(updateAuth('splashing')) // it finds out who is signed in
  })
  setupWeChat({
    promoCode: async () => (await getUser()).promoCode,
    miniprogramType: getMiniprogramTypeByRedux,
  })
  try {
    const [{ ovlDomain }, { atTest }, flag] = await Promise.all([
      refreshReduxDomains(),
      refreshReduxAppInfo(),
      nativeGetAuthFlag(),
    ])
    if (atTest) nativeToast(`当前环境\n${ovlDomain}\n（仅测试包会提示）`)
    setupHttpBaseUrl(ovlDomain)

    const auth = signInStateOf(flag)
    if (auth !== 'splashing') nativeToast('资源加载成功')
    store.dispatch(updateAuth(auth))
  } catch (error) {
    logger('AppContent', 'start-up failed', error)
  }
}

/** The host keeps its flag when the script restarts, and forgets it when the host itself does. */
function signInStateOf(hostFlag: string): Auth {
  const { userId, usersById } = store.getState()
  // If the device has lost the advisor's data, the splash screen loads it again or leads to the sign-in.
  if (hostFlag === 'logined' && !usersById[userId]) return 'splashing'
  return hostFlag === 'logined' || hostFlag === 'unlogin' ? hostFlag : 'splashing'
}
