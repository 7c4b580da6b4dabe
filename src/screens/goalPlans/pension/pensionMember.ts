import type { PensionPlanDetail } from '@/core/requests/pensionPlans'
import { readSex, sexCode, VQSex } from '@/screens/planning/planningCodes'
import { FamilyMemberRole, getFamilyMemberExtraInfo, getGender } from '@/screens/planning/widgets/familyMembers'
import type { PensionRouteParams } from './pensionRoute'

/** Whose old age a plan is for. */
export type PensionMember = {
  customerId: string
  memberName: string
  /** What the member is to the customer; empty for the customer. */
  memberDesc: string
  /** The role's number. */
  memberType: string
  /** "0" female, "1" male. */
  memberSex: string
  inRetireAge: string
}

/** From which age the state pays. */
const RetireAge = { man: '60', lady: '50' } as const
export const getFixedRetireAge = (memberSex: string) => (memberSex === '1' ? RetireAge.man : RetireAge.lady)

export const customerGender = (sex: VQSex) => (sex === VQSex.man ? 'man' : 'lady')

type Profile = NonNullable<PensionRouteParams['createProfile']>
type BaseInfoOptions = { plan?: PensionPlanDetail | null; createProfile?: Profile; role: FamilyMemberRole }

export const storedRole = ({ memberType }: PensionPlanDetail): FamilyMemberRole => Number(memberType)

/** Somebody of a new customer's family, or the member of a stored plan, or another one who takes that place. */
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
