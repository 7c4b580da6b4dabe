/*
 * Holds the app's version texts and its test flag as one value. SET_APP_INFO replaces the value
 * whole, so a caller must pass all five members; until then the texts are empty and atTest is
 * false.
 */
import { valueReducer } from './reducers'

export type AppInfo = {
  /** True for a test build, which has the developers' screens. */
  atTest: boolean
  appVersion: string
  bundleVersion: string
  bundleCode: string
  basicBundleVersion: string
}

export const DEFAULT_APP_INFO: AppInfo = {
  atTest: false,
  appVersion: '',
  bundleVersion: '',
  bundleCode: '',
  basicBundleVersion: '',
}

export const SET_APP_INFO = 'SET_APP_INFO'
export const setAppInfo = (info: AppInfo) => ({ type: SET_APP_INFO, info })
export const appInfo = valueReducer(
  SET_APP_INFO,
  (action: ReturnType<typeof setAppInfo>) => action.info,
  DEFAULT_APP_INFO,
)
