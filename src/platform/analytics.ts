import { analyticsModule } from './analyticsModule'

export type EventProperties = Record<string, string | undefined>

/** Errors of the analytics must never stop the feature that reports an event. */
function quietly(record: () => void) {
  try {
    record()
  } catch {
    // Users can neither see nor solve the problem.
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

/** Empty when there is no id. */
export async function sensorsGetAnonymousIdPromise(): Promise<string> {
  try {
    return (await analyticsModule?.getAnonymousId()) ?? ''
  } catch {
    return ''
  }
}
