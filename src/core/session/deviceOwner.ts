import { fastStore } from '@/platform/fastStore'

const ENTRY = 'DeviceOwner'

const storedOwner = () => fastStore.get(ENTRY)

/** The advisor whose data is on the device, signed in or not. Undefined until one has been noted. */
let owner = storedOwner()

export function isNewOnDevice(userId: string): boolean {
  return userId !== '' && userId !== owner
}

export const isOwnerKnown = () => owner !== undefined

/** True when another browser tab has signed this advisor in and cleared the device for them. */
export const isOwnerInOtherTab = (userId: string) => userId !== owner && userId === storedOwner()

/** Notes the new owner after `cleared`. If the app ends before that, the next start clears the device again. */
export async function takeOverDevice(userId: string, cleared: Promise<unknown>) {
  owner = userId
  await cleared
  if (owner === userId) fastStore.set(ENTRY, userId)
}

/** Calls when another browser tab has signed in another advisor, while this tab still shows the previous one. */
export function onOtherAdvisorInOtherTab(handler: () => void) {
  return fastStore.subscribe((key) => {
    if (key === ENTRY && isNewOnDevice(storedOwner() ?? '')) handler()
  })
}
