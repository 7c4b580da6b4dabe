import { pushTo } from '@/core/navigation'
import type { CustomerGroup, GroupMember } from '@/core/requests/groups'

export const CUSTOMER_ADD_MEMBERS = 'CustomerAddMembers'

export type AddMembersParams = {
  id: CustomerGroup['id']
  /** The user ids of those who are in the group already, saved or not; they aren't offered. */
  existMembers: string[]
  /** Told who was picked, in that order. */
  callBack?: (picked: GroupMember[]) => void
}

export const pushToCustomerAddMembersScreen = pushTo<AddMembersParams>(CUSTOMER_ADD_MEMBERS)
