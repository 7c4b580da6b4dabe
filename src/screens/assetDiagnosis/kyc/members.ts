import type { KycFamilyMember } from '@/core/store/slices/kycAnswers'
import { FamilyMemberRole, getFamilyMemberExtraInfo } from '@/screens/planning/widgets/familyMembers'
import { SELF } from './kycPages'

/** Groups of family members who are asked more than the others. */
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

/** `memberSex` is the customer's, on which the names of the parents-in-law depend. */
type Relation = { memberType: string; memberSex?: string }

/** The member's relation to the customer, such as "配偶". */
export function generateFamilyMemberType({ memberType, memberSex }: Relation): string {
  if (memberType === SELF) return '本人'
  const customerGender = memberSex === '1' ? 'man' : 'lady'
  return getFamilyMemberExtraInfo({ customerGender, role: Number(memberType) })?.desc ?? ''
}

/** The age, or a usual one for the role until it is known. */
export function ageOf(member: KycFamilyMember): string {
  if (member.memberAge) return member.memberAge
  return having(couple)(member) ? '30' : having(parents)(member) ? '60' : '5'
}

export const sentMember = (member: KycFamilyMember) => {
  const { memberId, memberName, memberSex, memberType, workStatus } = member
  return { memberId, memberName, memberSex, memberType, memberAge: ageOf(member), workStatus }
}

export const ages = Array.from({ length: 111 }, (_, age) => String(age))

/** The server's code of each is its place in the list, counted from 1. */
export const workStates = ['在职', '退休', '求学', '自由职业', '学前儿童']
export const workStateOf = ({ workStatus }: KycFamilyMember) => workStates[Number(workStatus) - 1] ?? ''
