import { KYCOrderStatus } from '@/core/requests/expertOrders'
import type { KycFamilyMember } from '@/core/store/slices/kycAnswers'
import { readSex, type VQSex } from '@/screens/planning/planningCodes'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { ASSETS_DIAGNOSE_VIEW_ORDER } from '../orders/viewOrderRoute'
import type { KycRouteParams } from './kycRoute'

/** The titles by the server's page numbers, which don't change when the education page is left out. */
const titles = {
  1: '家庭基本情况',
  2: '家庭基本情况',
  3: '家庭财务状况',
  4: '家庭财务状况',
  5: '现有保险保障',
  6: '子女教育',
  7: '养老计划',
  8: '目标计划',
  9: '选择优先级',
} as const
export const FIRST_TITLE = titles[1]
export type KycStep = keyof typeof titles

/** The properties of every page but the first. */
export type KycPageProps = {
  orderId: string
  customerSex: VQSex | null
  /** An order that no expert took may be submitted as it is. */
  canSubmit: boolean
  onNextStepPress: () => void
}

const EDUCATION: KycStep = 6
const LAST: KycStep = 9
const childRoles = [FamilyMemberRole.Son, FamilyMemberRole.Daughter, FamilyMemberRole.Son2, FamilyMemberRole.Daughter2]

/** The pages in order; only a family with a child is asked about education. */
export function kycPages(roles: FamilyMemberRole[]) {
  const hasChild = roles.some((role) => childRoles.includes(role))
  return Object.entries(titles)
    .map(([step, title]) => ({ step: Number(step) as KycStep, title }))
    .filter(({ step }) => hasChild || step !== EDUCATION)
}

/** The index of the first page that isn't saved yet, or 0 when all are. */
export function firstPage(savedStep: number | null, roles: FamilyMemberRole[]): number {
  if (!savedStep || savedStep === LAST) return 0
  return Math.max(
    kycPages(roles).findIndex(({ step }) => step > savedStep),
    0,
  )
}

const openStates: string[] = [
  KYCOrderStatus.KYCUnconfigured,
  KYCOrderStatus.KYCInProgress,
  KYCOrderStatus.KYCUnselectExpert,
  KYCOrderStatus.KYCRevising,
]
/** Once an expert has the order, its answers can only be read. */
export const canEdit = (orderStatus: string) => openStates.includes(orderStatus)

/**
 * A void order counts as none where a new one is begun for its customer. Opened to be looked at, it has to show what it
 * holds.
 */
export const hasAnswers = ({ orderStatus, fromModule }: KycRouteParams) =>
  orderStatus !== KYCOrderStatus.KYCUnconfigured || fromModule === ASSETS_DIAGNOSE_VIEW_ORDER

export type KycCustomer = { customerId: string; customerName: string; customerSex: VQSex | null }

/** The customer as the loaded family names them, or else as the screen before did. */
export function customerOf(params: KycRouteParams, members: KycFamilyMember[] = []): KycCustomer {
  const self = members.find(({ memberType }) => memberType === SELF)
  if (self) return { customerId: self.memberId, customerName: self.memberName, customerSex: readSex(self.memberSex) }
  const { customerId = '', customerName = '', customerSex = null } = params
  return { customerId, customerName, customerSex }
}

/** The family's roles, the customer always first. */
export const rolesOf = (members: KycFamilyMember[] = []): FamilyMemberRole[] => [
  FamilyMemberRole.Self,
  ...members.filter(({ memberType }) => memberType !== SELF).map(({ memberType }) => Number(memberType)),
]

export const SELF = '0'
