import { fastStore } from '@/platform/fastStore'

const ENTRY = 'DeviceOwner'

const storedOwner = () => fastStore.get(ENTRY)

/** The advisor whose data the app may hold, signed in or not; undefined where no version has noted one yet. */
let owner = storedOwner()

export function isNewOnDevice(userId: string): boolean {
  return userId !== '' && userId !== owner
}

export const isOwnerKnown = () => owner !== undefined

/** Another tab of the browser has signed this advisor in, and has cleared the device for them. */
export const isOwnerInOtherTab = (userId: string) => userId !== owner && userId === storedOwner()

/** Noted on the device only when `cleared` is through: if the app ends before, the next start clears once more. */
export async function takeOverDevice(userId: string, cleared: Promise<unknown>) {
  owner = userId
  await cleared
  if (owner === userId) fastStore.set(ENTRY, userId)
}

/** Calls when another tab of the browser has signed somebody else in: this one still shows the advisor before. */
export function onOtherAdvisorInOtherTab(handler: () => void) {
  return fastStore.subscribe((key) => {
    if (key === ENTRY && isNewOnDevice(storedOwner() ?? '')) handler()
  })
}
