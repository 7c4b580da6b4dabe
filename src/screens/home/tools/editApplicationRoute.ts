import { pushTo } from '@/core/navigation'
import type { WhiteListTestStatus } from '@/core/requests/whiteList'

export const EDIT_APPLICATION = 'EditApplication'

export type EditApplicationParams = { testStatus: WhiteListTestStatus | null }

export const pushToEditApplicationScreen = pushTo<EditApplicationParams>(EDIT_APPLICATION)
