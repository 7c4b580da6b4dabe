import { type Navigation, pushToScreen } from '@/core/navigation'
import type { CustomerGroup } from '@/core/requests/groups'

export const CUSTOMER_EDIT_MEMBERS = 'CustomerEditMembers'

export function pushToEditGroupMembersScreen(navigation: Navigation, group: CustomerGroup) {
  pushToScreen(navigation, CUSTOMER_EDIT_MEMBERS, group)
}
