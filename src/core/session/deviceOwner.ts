import { fastStore } from '@/platform/fastStore'

const ENTRY = 'DeviceOwner'

/** The advisor whose data the device may hold, signed in or not. */
let owner = fastStore.get(ENTRY)

export function isNewOnDevice(userId: string): boolean {
  return userId !== '' && userId !== owner
}

/** Noted on the device only when `cleared` is through: if the app ends before, the next start clears once more. */
export async function takeOverDevice(userId: string, cleared: Promise<unknown>) {
  owner = userId
  await cleared
  if (owner === userId) fastStore.set(ENTRY, userId)
}

/** Another tab of the browser has signed somebody else in: all that this one shows belongs to the advisor before. */
export function onOtherAdvisorInOtherTab(handler: () => void) {
  return fastStore.subscribe((key) => {
    if (key === ENTRY && isNewOnDevice(fastStore.get(ENTRY) ?? '')) handler()
  })
}
