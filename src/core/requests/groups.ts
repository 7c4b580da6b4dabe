import { QueryKeys } from '../query/queryKeys'
import { useRecord } from '../query/useRecord'
import { requestData } from './requestData'

/** One of the groups into which an advisor sorts friends. */
export type CustomerGroup = { id: number | string; groupName: string }
export const GROUP_NAME_LENGTH = 8
export type GroupMember = { userId: string; userName: string; userNamePinyin: string }

/** `siMuFlag` "1": the friends tab has a tab for private funds. */
export async function requestGroupList(): Promise<{ group: CustomerGroup[]; siMuFlag: string }> {
  type Reply = { group?: CustomerGroup[] | null; siMuFlag?: string | number | null }
  const data = await requestData<Reply>('/wd/customerGroup/getGroupList')
  return { group: data?.group ?? [], siMuFlag: String(data?.siMuFlag ?? '') }
}

export function requestAddGroup(groupName: string): Promise<CustomerGroup | null> {
  return requestData('/wd/customerGroup/groupAdd', { groupName })
}

export type GroupRecord = { groupName: string; members: GroupMember[] }

/** A group as it is edited. Without a name in the list of groups it keeps the one that it was opened with. */
export const useGroup = ({ id, groupName }: CustomerGroup) =>
  useRecord({
    queryKey: [QueryKeys.CustomerGroup, String(id)],
    async queryFn(): Promise<GroupRecord> {
      const [{ group }, members] = await Promise.all([requestGroupList(), requestGroupMembers(id, '1')])
      return { groupName: group.find((each) => String(each.id) === String(id))?.groupName ?? groupName, members }
    },
    save: ({ groupName: name, members }) =>
      requestEditGroup(
        id,
        name,
        members.map(({ userId }) => userId),
      ),
  })

/** Replaces the group's name and its whole membership. */
export function requestEditGroup(groupId: CustomerGroup['id'], groupName: string, userIds: readonly string[]) {
  const path = `/wd/customerGroup/groupUpdate/${encodeURIComponent(groupId)}`
  return requestData(path, { groupName, userIds: userIds.join(',') })
}

export function requestDeleteGroup(groupId: CustomerGroup['id']) {
  return requestData(`/wd/customerGroup/groupDelete/${encodeURIComponent(groupId)}`)
}

/** Kind "1" lists the group's members, "2" the friends who may be added. */
export async function requestGroupMembers(groupId: CustomerGroup['id'], kind: '1' | '2'): Promise<GroupMember[]> {
  type Reply = { userId: string | number; userName?: string | null; userNamePinyin?: string | null }
  const path = `/wd/customerGroup/groupCustomerList/${kind}/${encodeURIComponent(groupId)}`
  const members = (await requestData<Reply[]>(path)) ?? []
  return members.map(({ userId, userName, userNamePinyin }) => ({
    userId: String(userId),
    userName: userName ?? '',
    userNamePinyin: userNamePinyin ?? '',
  }))
}
