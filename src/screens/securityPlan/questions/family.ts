import type { InsurancePlanMember } from '@/core/requests/securityPlan'
import { removeZeroOfText } from '@/platform/formatters'
import type { Figure } from '@/platform/money'
import { type CoverKind, coverKinds } from '../coverKinds'
import { wanText, yuanText } from './wan'

/** What is asked about every member of the family. */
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

/** How a member is insured already: covers in 万 and premiums in yuan, both as typed. */
export type Cover = Pick<InsurancePlanMember, 'memberId' | 'memberType' | 'memberTypeName'> & Record<CoverField, string>

/** The same in yuan, as it is sent and kept. */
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

/** Draft entries belong to roles: a member gets another id whenever the family is entered anew. */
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

/** Members as the server names them now, with what is known of the one in the same role. */
export function mergeMembers(members: InsurancePlanMember[], known: InsurancePlanMember[]): InsurancePlanMember[] {
  return members.map((member) => {
    const before = known.find(({ memberType }) => memberType === member.memberType)
    const memberTypeName = member.memberTypeName || before?.memberTypeName || ''
    return { ...member, ...before, memberId: member.memberId, memberTypeName }
  })
}

/** The friend has to be of age; only the year counts. */
export const isOfAge = (yearOfBirth: number, thisYear: number) => thisYear - yearOfBirth >= 18
