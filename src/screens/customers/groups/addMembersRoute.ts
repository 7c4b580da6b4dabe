import { type Navigation, pushToScreen } from '@/core/navigation'
import type { CustomerGroup, GroupMember } from '@/core/requests/groups'

export const CUSTOMER_ADD_MEMBERS = 'CustomerAddMembers'

export type AddMembersParams = {
  id: CustomerGroup['id']
  /** The user ids of those who are in the group already, saved or not; they aren't offered. */
  existMembers: string[]
  /** Told who was picked, in that order. */
  callBack?: (picked: GroupMember[]) => void
}

export function pushToCustomerAddMembersScreen(navigation: Navigation, params: AddMembersParams) {
  pushToScreen(navigation, CUSTOMER_ADD_MEMBERS, params)
}
