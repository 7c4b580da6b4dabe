import type { PensionPlanDetail } from '@/core/requests/pensionPlans'
import { readSex, sexCode, VQSex } from '@/screens/planning/planningCodes'
import { FamilyMemberRole, getFamilyMemberExtraInfo, getGender } from '@/screens/planning/widgets/familyMembers'
import type { PensionRouteParams } from './pensionRoute'

/** The family member for whom a plan is made. */
export type PensionMember = {
  customerId: string
  memberName: string
  /** The member's relation, such as "配偶"; empty for the customer. */
  memberDesc: string
  /** The role's number. */
  memberType: string
  /** "0" female, "1" male. */
  memberSex: string
  inRetireAge: string
}

/** The age from which the state pays a pension. */
const RetireAge = { man: '60', lady: '50' } as const
export const getFixedRetireAge = (memberSex: string) => (memberSex === '1' ? RetireAge.man : RetireAge.lady)

export const customerGender = (sex: VQSex) => (sex === VQSex.man ? 'man' : 'lady')

type Profile = NonNullable<PensionRouteParams['createProfile']>
type BaseInfoOptions = { plan?: PensionPlanDetail | null; createProfile?: Profile; role: FamilyMemberRole }

export const storedRole = ({ memberType }: PensionPlanDetail): FamilyMemberRole => Number(memberType)

/** The member's details: from a stored plan if it is for the same role, or else made from the customer's. */
export function getBaseInfo({ plan, createProfile = NOBODY, role }: BaseInfoOptions): PensionMember {
  if (!plan) return newMember(createProfile, role)
  const { customerId, customerName, customerSex, memberName, memberSex } = plan
  const member = newMember({ customerId, customerName, gender: readSex(customerSex) }, role)
  const inRetireAge = String(plan.inRetireAge ?? member.inRetireAge)
  return role === storedRole(plan) ? { ...member, memberName, memberSex, inRetireAge } : { ...member, inRetireAge }
}

const NOBODY = { customerId: '', customerName: '' }

function newMember({ customerId, customerName, gender = VQSex.man }: Profile, role: FamilyMemberRole): PensionMember {
  const isCustomer = role === FamilyMemberRole.Self
  const info = getFamilyMemberExtraInfo({ customerGender: customerGender(gender), role })
  const memberDesc = isCustomer ? '' : (info?.desc ?? '')
  const memberSex = getGender(role, sexCode(gender)) ?? ''
  return {
    customerId,
    memberName: isCustomer ? customerName : `${customerName}的${memberDesc}`,
    memberDesc,
    memberType: String(role),
    memberSex,
    inRetireAge: memberSex === '1' ? '65' : '60',
  }
}
