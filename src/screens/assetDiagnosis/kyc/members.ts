import type { KycFamilyMember } from '@/core/store/slices/kycAnswers'
import { FamilyMemberRole, getFamilyMemberExtraInfo } from '@/screens/planning/widgets/familyMembers'
import { SELF } from './kycPages'

/** Members of a family who have questions of their own. */
export enum MembersCategory {
  MembersOfChild = 'child',
  MembersOfCouple = 'couple',
}

const couple = [FamilyMemberRole.Self, FamilyMemberRole.Spouse]
const children = [FamilyMemberRole.Son, FamilyMemberRole.Daughter, FamilyMemberRole.Son2, FamilyMemberRole.Daughter2]
const parents = [FamilyMemberRole.Father, FamilyMemberRole.Mother, FamilyMemberRole.Father2, FamilyMemberRole.Mother2]
const having =
  (roles: FamilyMemberRole[]) =>
  ({ memberType }: KycFamilyMember) =>
    roles.includes(Number(memberType))

type Choice = { category: MembersCategory; members: KycFamilyMember[] }

export const findCustomerByCategory = ({ category, members }: Choice) =>
  members.filter(having(category === MembersCategory.MembersOfChild ? children : couple))

/** `memberSex` is the customer's: a man's in-laws are called other than a woman's. */
type Relation = { memberType: string; memberSex?: string }

/** What a member is to the customer. */
export function generateFamilyMemberType({ memberType, memberSex }: Relation): string {
  if (memberType === SELF) return '本人'
  const customerGender = memberSex === '1' ? 'man' : 'lady'
  return getFamilyMemberExtraInfo({ customerGender, role: Number(memberType) })?.desc ?? ''
}

/** The age, or a likely one until it is known. */
export function ageOf(member: KycFamilyMember): string {
  if (member.memberAge) return member.memberAge
  return having(couple)(member) ? '30' : having(parents)(member) ? '60' : '5'
}

export const sentMember = (member: KycFamilyMember) => {
  const { memberId, memberName, memberSex, memberType, workStatus } = member
  return { memberId, memberName, memberSex, memberType, memberAge: ageOf(member), workStatus }
}

export const ages = Array.from({ length: 111 }, (_, age) => String(age))

/** The code of each is its place, counted from 1. */
export const workStates = ['在职', '退休', '求学', '自由职业', '学前儿童']
export const workStateOf = ({ workStatus }: KycFamilyMember) => workStates[Number(workStatus) - 1] ?? ''
