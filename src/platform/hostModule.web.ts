import './browser/phone'
import { readDeviceAnswers } from './browser/deviceAnswers'
import { handedOut } from './browser/handedOut'
import { hostProcess } from './browser/hostProcess'
import { showToast } from './browser/toast'
import { captureView } from './capture'
import { deviceEvents } from './deviceEvents'
import type * as Phone from './hostModule'

/**
 * Plays the host application as far as a browser can. The panel beside the phone shows everything else that the host is
 * asked to do.
 */
const orvela: Phone.HostModule = {
  toast: ({ message, delay }) => showToast(message, delay),
  getAppInfo: async () => ({
    atTest: readDeviceAnswers().isTestBuild,
    appVersion: '1.0.0',
    bundleVersion: '1',
    bundleCode: '1',
    basicBundleVersion: '1.0.0',
  }),
  getAuthFlag: async () => ({ value: hostProcess.recall('authFlag') }),
  setAuthFlag: async ({ value }) => hostProcess.remember('authFlag', value),
  checkVersion: async () => readDeviceAnswers().versionData,
  getCheckVersionData: async () => ({ versionData: readDeviceAnswers().versionData }),
  getPushToken: async () => ({ token: 'browser-push-token' }),
  getPushClick: async () => JSON.parse(hostProcess.take('pushClick') ?? 'null'),
  onLogin: async (user) => handedOut('host.onLogin', user),
  onLogout: async () => handedOut('host.onLogout'),
  saveCookie: async () => {},
  deleteCookie: async () => {},
  captureWholeWebView: async (view, { quality }) => {
    const page = (view as HTMLElement).querySelector('iframe')?.contentDocument?.body
    if (!page) throw new Error('这个网页不能截图')
    return captureView({ current: page as never }, { format: 'jpg', quality })
  },
  async downloadPreviewFile({ uri }) {
    handedOut('host.previewFile', { uri })
    window.open(uri, '_blank', 'noopener')
  },
  configIQKeyboard: () => {},
}

export const host: Phone.HostDoor = { module: orvela, on: deviceEvents.on }

export const viewHandle: typeof Phone.viewHandle = (view) => view
