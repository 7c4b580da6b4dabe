import { QueryKeys } from '../query/queryKeys'
import { useRecord } from '../query/useRecord'
import { list, record, requestData, text } from './requestData'

/** One of the groups into which an advisor sorts friends. */
export type CustomerGroup = { id: number | string; groupName: string }
export const GROUP_NAME_LENGTH = 8

const readGroups = record({
  group: list((group: CustomerGroup) => group),
  /** "1": the friends tab has a tab for private funds. */
  siMuFlag: text,
})
export const requestGroupList = async () => readGroups(await requestData('/wd/customerGroup/getGroupList'))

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

const readMember = record({ userId: text, userName: text, userNamePinyin: text })
export type GroupMember = ReturnType<typeof readMember>

/** Kind "1" lists the group's members, "2" the friends who may be added. */
export const requestGroupMembers = async (groupId: CustomerGroup['id'], kind: '1' | '2') =>
  list(readMember)(await requestData(`/wd/customerGroup/groupCustomerList/${kind}/${encodeURIComponent(groupId)}`))
