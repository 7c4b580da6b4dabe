import { deviceEvents } from '../deviceEvents'
import type * as Phone from '../hostModule'

const answer = <Value>(value: Value) => jest.fn(async () => value)

/** A host with ordinary answers. Tests change one with `jest.mocked(host.module.getAppInfo)`. */
const orvela: Phone.HostModule = {
  toast: jest.fn(),
  getAppInfo: answer({
    atTest: false,
    appVersion: '1.0.0',
    bundleVersion: '1',
    bundleCode: '1',
    basicBundleVersion: '1',
  }),
  getAuthFlag: answer({ value: null }),
  setAuthFlag: answer(undefined),
  checkVersion: answer(null),
  getCheckVersionData: answer(null),
  getPushToken: answer({ token: 'token' }),
  getPushClick: answer(null),
  onLogin: answer(undefined),
  onLogout: answer(undefined),
  saveCookie: answer(undefined),
  deleteCookie: answer(undefined),
  captureWholeWebView: answer('/picture.jpg'),
  downloadPreviewFile: answer(undefined),
  configIQKeyboard: jest.fn(),
}

export const host: Phone.HostDoor = { module: orvela, on: deviceEvents.on }
export const viewHandle: typeof Phone.viewHandle = (view) => view
