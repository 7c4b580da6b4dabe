/*
 * Ties the route's name to the function that pushes it.
 */
import { pushTo } from '@/core/navigation'

export const EDIT_ACCOUNT_INFO = 'EditAccountInfo'
export const pushToEditAccountInfoScreen = pushTo(EDIT_ACCOUNT_INFO)
