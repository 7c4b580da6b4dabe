import { pushTo } from '@/core/navigation'

export const CUSTOMER_EDIT_GROUP = 'CustomerEditGroup'

/** `callback` runs each time the editor is left, for one of its own screens or for good. */
export type EditGroupParams = { callback?: () => void }

export const pushToEditGroupScreen = pushTo<EditGroupParams>(CUSTOMER_EDIT_GROUP)
