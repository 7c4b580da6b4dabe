import { analyticsModule } from './analyticsModule'

export type EventProperties = Record<string, string | undefined>

/** Counting must never get in the way of what is counted. */
function quietly(record: () => void) {
  try {
    record()
  } catch {
    // The advisor can neither see nor mend it.
  }
}

export function sensorsTrack(eventName: string, properties: EventProperties) {
  quietly(() => analyticsModule?.track(eventName, properties))
}

export function sensorsLogin(loginId: string) {
  quietly(() => analyticsModule?.login(loginId))
}

export function sensorsRegisterSuperProperties(properties: EventProperties) {
  quietly(() => analyticsModule?.registerSuperProperties(properties))
}

/** The empty text when there is no id to be had. */
export async function sensorsGetAnonymousIdPromise(): Promise<string> {
  try {
    return (await analyticsModule?.getAnonymousId()) ?? ''
  } catch {
    return ''
  }
}
