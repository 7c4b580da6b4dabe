import type { InsurancePlanMember } from '@/core/requests/securityPlan'
import { removeZeroOfText } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { type CoverKind, coverKinds } from '../coverKinds'
import { wanText, yuanText } from './wan'

/** The answers about each member of the family. */
export type Person = Pick<
  InsurancePlanMember,
  'memberId' | 'memberName' | 'memberType' | 'birthday' | 'socialInsurance'
>

export const SELF = '0'

export const toPerson = ({ memberId, memberName, memberType, birthday, socialInsurance }: Person): Person => ({
  memberId,
  memberName,
  memberType,
  birthday: birthday || '1990-01-01',
  socialInsurance: socialInsurance || '1',
})

type CoverField = `${CoverKind}Assure` | `${CoverKind}Premium`

/** A member's existing insurance, as typed: cover in 万, premiums in yuan. */
export type Cover = Pick<InsurancePlanMember, 'memberId' | 'memberType' | 'memberTypeName'> & Record<CoverField, string>

/** The same in yuan, as it is sent and kept in the draft. */
type MemberCoverEntry = { [field in CoverField]?: Figure }

const coverFields = (read: (field: CoverField, isPremium: boolean) => string) =>
  Object.fromEntries(
    coverKinds.flatMap(({ kind }) => [
      [`${kind}Assure`, read(`${kind}Assure`, false)],
      [`${kind}Premium`, read(`${kind}Premium`, true)],
    ]),
  ) as Record<CoverField, string>

const readCover = (yuan: MemberCoverEntry) =>
  coverFields((field, isPremium) => (isPremium ? removeZeroOfText(yuan[field]) : wanText(yuan[field])) || '0')

export const toCover = ({ memberId, memberType, memberTypeName, ...member }: InsurancePlanMember): Cover => ({
  memberId,
  memberType,
  memberTypeName,
  ...readCover(member),
})

export const coverInYuan = (cover: Record<CoverField, string>) =>
  coverFields((field, isPremium) => (isPremium ? cover[field] || '0' : yuanText(cover[field])))

export const isCovered = (cover: Cover) => Object.values(coverInYuan(cover)).some((amount) => Number(amount) > 0)

/** Finds a member's draft by role, since the ids change whenever the first page is saved. */
function entryOf<Entry>(draft: object, memberType: string): Entry | undefined {
  const entries: { memberType?: string }[] = Array.isArray(draft) ? draft : []
  return entries.find((entry) => entry?.memberType === memberType) as Entry | undefined
}

export const restorePerson = (person: Person, draft: object): Person => {
  const { birthday, socialInsurance } = entryOf<Person>(draft, person.memberType) ?? person
  return toPerson({ ...person, birthday, socialInsurance })
}

export const restoreCover = (cover: Cover, draft: object): Cover => {
  const entry = entryOf<MemberCoverEntry>(draft, cover.memberType)
  return entry ? { ...cover, ...readCover(entry) } : cover
}

/** The server's new list of members, with the known answers for each role. */
export function mergeMembers(members: InsurancePlanMember[], known: InsurancePlanMember[]): InsurancePlanMember[] {
  return members.map((member) => {
    const before = known.find(({ memberType }) => memberType === member.memberType)
    const memberTypeName = member.memberTypeName || before?.memberTypeName || ''
    return { ...member, ...before, memberId: member.memberId, memberTypeName }
  })
}

/** True for friends who turn 18 this year or are older. */
export const isOfAge = (yearOfBirth: number, thisYear: number) => thisYear - yearOfBirth >= 18
