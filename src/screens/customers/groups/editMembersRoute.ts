import { pushTo } from '@/core/navigation'
import type { CustomerGroup } from '@/core/requests/groups'

export const CUSTOMER_EDIT_MEMBERS = 'CustomerEditMembers'
export const pushToEditGroupMembersScreen = pushTo<CustomerGroup>(CUSTOMER_EDIT_MEMBERS)
