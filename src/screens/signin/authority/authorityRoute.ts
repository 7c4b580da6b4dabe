/*
 * Opens the two notice screens by their registered names.
 */
import { pushTo } from '@/core/navigation'

export const pushToAuthorityScreen = pushTo('Authority')
export const pushToAuthorityDetailScreen = pushTo('AuthorityDetail')
