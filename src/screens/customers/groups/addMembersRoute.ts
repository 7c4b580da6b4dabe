import { pushTo } from '@/core/navigation'
import type { CustomerGroup, GroupMember } from '@/core/requests/groups'

export const CUSTOMER_ADD_MEMBERS = 'CustomerAddMembers'

export type AddMembersParams = {
  id: CustomerGroup['id']
  /** The user ids of those who are in the group already, saved or not; they aren't offered. */
  existMembers: string[]
  /** Called with the picked friends, in the order of picking. */
  callBack?: (picked: GroupMember[]) => void
}

export const pushToCustomerAddMembersScreen = pushTo<AddMembersParams>(CUSTOMER_ADD_MEMBERS)
