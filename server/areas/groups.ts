/*
 * Lists, creates, changes and deletes an advisor's groups of friends. The handlers change the
 * array and objects returned by groupsOf directly, so these must be the stored ones. Group ids are
 * numbers but are compared as text, since parameters arrive as strings.
 */
import { type Area, type Call, ok, refuse } from '../area'
import { isPrivate } from '../data/friendFacts'
import { friendsOf } from '../data/friends'
import { type Group, groupsOf } from '../data/groups'

const show = ({ id, name }: Group) => ({ id, groupName: name })

const findGroup = ({ advisor, params }: Call): Group =>
  groupsOf(advisor).find(({ id }) => String(id) === params.id) ?? refuse('分组不存在')

function readName({ params: { groupName = '' } }: Call): string {
  return groupName || refuse('分组名称不能为空')
}

/** The groups into which an advisor sorts friends. */
export const area: Area = {
  rest: {
    '/wd/customerGroup/getGroupList': ({ advisor }) => {
      // A single private product among the trades of any friend is enough, even if it is no longer
      // held.
      const hasPrivateTab = friendsOf(advisor).some(({ trades }) => trades.some(({ product }) => isPrivate(product)))
      return ok({ group: groupsOf(advisor).map(show), siMuFlag: hasPrivateTab ? '1' : '0' })
    },
    '/wd/customerGroup/groupAdd': (call) => {
      const groups = groupsOf(call.advisor)
      const name = readName(call)
      // Relies on refuse not returning; otherwise the duplicate would be added below.
      if (groups.some((group) => group.name === name)) refuse('分组名称已存在')
      // One more than the highest id: groups 1 and 3 lead to 4, an empty list to 1.
      const group: Group = { id: Math.max(0, ...groups.map(({ id }) => id)) + 1, name, friendIds: [] }
      groups.push(group)
      return ok(show(group))
    },
    '/wd/customerGroup/groupUpdate/:id': (call) => {
      const known = new Set(friendsOf(call.advisor).map(({ id }) => id))
      // Drops ids that aren't friends of this advisor, including the blank one that splitting an
      // empty list yields.
      const friendIds = (call.params.userIds ?? '').split(',').filter((id) => known.has(id))
      // The group and name are both checked before Object.assign changes anything. The new members
      // replace the old ones, without duplicates.
      return ok(show(Object.assign(findGroup(call), { name: readName(call), friendIds: [...new Set(friendIds)] })))
    },
    '/wd/customerGroup/groupDelete/:id': (call) => {
      const groups = groupsOf(call.advisor)
      // indexOf compares by identity. A result of -1 would make splice remove the last group.
      groups.splice(groups.indexOf(findGroup(call)), 1)
      return ok()
    },
    /** Kind 1 lists the members, 2 the friends who may be added. */
    '/wd/customerGroup/groupCustomerList/:kind/:id': (call) => {
      // Unverified friends appear in neither list, even if they are members.
      const members = new Set(findGroup(call).friendIds)
      const isMember = call.params.kind === '1'
      return ok(
        friendsOf(call.advisor)
          .filter(({ id, isVerified }) => isVerified && members.has(id) === isMember)
          .map(({ id, name, pinyin }) => ({ userId: id, userName: name, userNamePinyin: pinyin })),
      )
    },
  },
}
