/*
 * Holds the server addresses, starting with the Product ones from the settings. Both change in one
 * action, so a switch of environment leaves no state with one old and one new address.
 */
import { settings } from '@/platform/settings'
import { valueReducer } from './reducers'

/** The servers of the chosen environment. */
export type Domains = { ovlDomain: string; zirivuDomain: string }

export const DEFAULT_DOMAINS: Domains = {
  ovlDomain: settings.ovlDomains.Product,
  zirivuDomain: settings.zirivuDomains.Product,
}

export const SET_DOMAINS = 'SET_DOMAINS'
export const setDomains = (domains: Domains) => ({ type: SET_DOMAINS, domains })
export const domains = valueReducer(
  SET_DOMAINS,
  (action: ReturnType<typeof setDomains>) => action.domains,
  DEFAULT_DOMAINS,
)
