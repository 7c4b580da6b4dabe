import type { StatefulType } from '@/core/statefulType'
import { nativeGetAppInfo } from '@/platform/host'
import { settings } from '@/platform/settings'
import { insertDataToTable } from '../assistantHistory'
import { getZIRivuDomianByOVL, OVLDomains } from '../http/domains'
import { requestComplianceStatus, requestSystemModuleRole } from '../requests/home'
import { getStorageItem, setStorageItem } from '../storage/storage'
import { StorageKeys } from '../storage/storageKeys'
import { useLogin, useRootSelector } from './hooks'
import { type AppInfo, DEFAULT_APP_INFO, setAppInfo } from './slices/appInfo'
import { updateAssistantCounterpart } from './slices/assistantCounterparts'
import { type AssistantMessage, pushAssistantMessage } from './slices/assistantMessages'
import { setComplianceStatusById } from './slices/complianceStatusById'
import { DEFAULT_DOMAINS, type Domains, setDomains } from './slices/domains'
import { type ModuleRole, setModuleRoleById } from './slices/moduleRoleById'
import { store } from './store'

/** Uses the servers of the environment that was chosen on this device. */
export async function refreshReduxDomains(): Promise<Domains> {
  const domains = await readDomains().catch(() => DEFAULT_DOMAINS)
  store.dispatch(setDomains(domains))
  return domains
}

async function readDomains(): Promise<Domains> {
  const stored = await getStorageItem({ key: StorageKeys.EnvDomain, defaultValue: OVLDomains.Product })
  if (Object.values(OVLDomains).includes(stored)) {
    return { ovlDomain: stored, zirivuDomain: getZIRivuDomianByOVL(stored) }
  }
  setStorageItem({ key: StorageKeys.EnvDomain, value: OVLDomains.Product }).catch(() => {}) // the next start tries again
  return DEFAULT_DOMAINS
}

export async function refreshReduxAppInfo(): Promise<AppInfo> {
  const info = await nativeGetAppInfo().catch(() => DEFAULT_APP_INFO)
  store.dispatch(setAppInfo(info))
  return info
}

/** Rejects when nobody is signed in or the request fails. */
export async function refreshAccoountModuleRole(): Promise<ModuleRole> {
  const { userId } = store.getState()
  if (!userId) throw new Error('未登录')
  const module = (await requestSystemModuleRole()) ?? {}
  store.dispatch(setModuleRoleById(userId, module))
  return module
}

/** If the request fails, the status stays as it was. */
export async function refreshComplianceStatus({ userId }: { userId: string }): Promise<void> {
  const status = await requestComplianceStatus().catch(() => null)
  if (status) store.dispatch(setComplianceStatusById(userId, status.switchStatus ?? ''))
}

export function useComplianceStatus() {
  const { isLogin, userId } = useLogin()
  const status = useRootSelector((state) => state.complianceStatusById[userId])
  return { isComplianceOpen: isLogin && status === '1' }
}

export function useKQBusinessCollege() {
  const userId = useRootSelector((state) => state.userId)
  return { userId, hideBusinessCollege: userId === settings.accountWithoutCollege }
}

type NewAssistantMessage = {
  type: string
  data?: Record<string, unknown>
  showOptions?: boolean
  /** Shows the message as waiting for its answer. */
  loading?: boolean
}

/** Adds a message to the assistant's chat and, in the background, to its stored history. */
export function sendAssitantMessage({ type, data = {}, showOptions, loading }: NewAssistantMessage): AssistantMessage {
  const message: AssistantMessage = { id: null, type, data, time: Date.now() }
  insertDataToTable(message).catch(() => {}) // fails when nobody is signed in; the message is then in the chat only
  store.dispatch(pushAssistantMessage(message))
  if (showOptions) showAssitantCounterpartOptions(message.time)
  if (loading) configAssitantState(message.time, 'loading')
  return message
}

export function showAssitantCounterpartOptions(time: number) {
  store.dispatch(updateAssistantCounterpart(time, { showOptions: true }))
}

export function dismissAssitantCounterpartOptions(time: number) {
  store.dispatch(updateAssistantCounterpart(time, { showOptions: false }))
}

export function configAssitantState(time: number, stateful: StatefulType) {
  store.dispatch(updateAssistantCounterpart(time, { stateful }))
}
