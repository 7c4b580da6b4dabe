import { toastError } from '@/core/http/toasts'
import {
  type CustomerGroup,
  type GroupMember,
  requestAddGroup,
  requestDeleteGroup,
  requestEditGroup,
} from '@/core/requests/groups'
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'

export const GROUP_NAME_LENGTH = 8

/** The new group, or null after a failure; the advisor has then been told why. */
export const addGroup = (groupName: string) => change('正在请求...', () => requestAddGroup(groupName))

/** These tell whether the server has done it. */
export async function saveGroup(id: CustomerGroup['id'], name: string, members: GroupMember[]): Promise<boolean> {
  const userIds = members.map(({ userId }) => userId)
  return (await change('正在提交...', () => requestEditGroup(id, name, userIds).then(() => true))) ?? false
}
export async function deleteGroup(id: CustomerGroup['id']): Promise<boolean> {
  return (await change('正在提交...', () => requestDeleteGroup(id).then(() => true))) ?? false
}

async function change<Result>(message: string, request: () => Promise<Result>): Promise<Result | null> {
  showAppLoading({ message })
  try {
    return await request()
  } catch (error) {
    toastError(error)
    return null
  } finally {
    dismissAppLoading()
  }
}
