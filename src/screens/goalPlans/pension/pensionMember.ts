import type { PensionPlanDetail } from '@/core/requests/pensionPlans'
import { readSex, sexCode, VQSex } from '@/screens/planning/planningCodes'
import { FamilyMemberRole, getFamilyMemberExtraInfo, getGender } from '@/screens/planning/widgets/familyMembers'
import type { PensionRouteParams } from './pensionRoute'

/** Whose old age a plan is for. */
export type PensionMember = {
  customerId: string
  memberName: string
  /** What the member is to the customer; empty for the customer. */
  desc: string
  /** The role's number. */
  memberType: string
  /** "0" female, "1" male. */
  memberSex: string
  inRetireAge: string
}

/** From which age the state pays, by the member's sex. */
export const getFixedRetireAge = (memberSex: string) => (memberSex === '1' ? '60' : '50')

export const customerGender = (sex: VQSex) => (sex === VQSex.man ? 'man' : 'lady')

type Profile = NonNullable<PensionRouteParams['createProfile']>

export function newMember({ customerId, customerName, gender = VQSex.man }: Profile, role: FamilyMemberRole) {
  const isCustomer = role === FamilyMemberRole.Self
  const info = getFamilyMemberExtraInfo({ customerGender: customerGender(gender), role })
  const desc = isCustomer ? '' : (info?.desc ?? '')
  const memberSex = getGender(role, sexCode(gender)) ?? ''
  return {
    customerId,
    memberName: isCustomer ? customerName : `${customerName}的${desc}`,
    desc,
    memberType: String(role),
    memberSex,
    inRetireAge: memberSex === '1' ? '65' : '60',
  }
}

export const storedRole = ({ memberType }: PensionPlanDetail): FamilyMemberRole => Number(memberType)

/** The member of a stored plan, or another one who takes that place. */
export function storedMember(plan: PensionPlanDetail, role: FamilyMemberRole): PensionMember {
  const { customerId, customerName, customerSex, memberName, memberSex } = plan
  const member = newMember({ customerId, customerName, gender: readSex(customerSex) }, role)
  const inRetireAge = String(plan.inRetireAge ?? member.inRetireAge)
  return role === storedRole(plan) ? { ...member, memberName, memberSex, inRetireAge } : { ...member, inRetireAge }
}
