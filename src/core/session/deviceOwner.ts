import { fastStore } from '@/platform/fastStore'

const ENTRY = 'DeviceOwner'

/** The advisor whose data the device may hold, signed in or not. */
let owner = fastStore.get(ENTRY)

export function isNewOnDevice(userId: string): boolean {
  return userId !== '' && userId !== owner
}

/** Noted on the device only when `cleared` is through: if the app ends before, the next start clears once more. */
export async function takeOverDevice(userId: string, cleared: Promise<void>) {
  owner = userId
  await cleared
  fastStore.set(ENTRY, userId)
}
