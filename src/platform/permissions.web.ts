import { changeDeviceAnswers, readDeviceAnswers } from './browser/deviceAnswers'
import type { Permissions } from './permissions'

export const permissions: Permissions = {
  check: async (permission) => readDeviceAnswers().permissions[permission],
  async request(permission) {
    const answers = readDeviceAnswers().permissions
    // The played phone's user always agrees.
    if (answers[permission] === 'denied') {
      changeDeviceAnswers({ permissions: { ...answers, [permission]: 'granted' } })
      return 'granted'
    }
    return answers[permission]
  },
}
