import { toastError } from '@/core/http/toasts'
import {
  type CustomerGroup,
  type GroupMember,
  requestAddGroup,
  requestDeleteGroup,
  requestEditGroup,
} from '@/core/requests/groups'
import { withAppLoading } from '@/platform/overlay'

export const GROUP_NAME_LENGTH = 8

/** The new group, or nothing after a failure; the advisor has then been told why. */
export const addGroup = (groupName: string) =>
  withAppLoading('正在请求...', () => requestAddGroup(groupName)).catch(toastError)

export const saveGroup = (id: CustomerGroup['id'], name: string, members: GroupMember[]) =>
  isDone(() =>
    requestEditGroup(
      id,
      name,
      members.map(({ userId }) => userId),
    ),
  )

export const deleteGroup = (id: CustomerGroup['id']) => isDone(() => requestDeleteGroup(id))

/** Whether the server has done it; if not, the advisor has been told why. */
async function isDone(change: () => Promise<unknown>): Promise<boolean> {
  try {
    await withAppLoading('正在提交...', change)
    return true
  } catch (error) {
    toastError(error)
    return false
  }
}
