import { images } from '@/res'

/** The numbers are the server's codes for members of a family. */
export enum FamilyMemberRole {
  Self = 0,
  Spouse = 1,
  Son = 2,
  Daughter = 3,
  Father = 4,
  Mother = 5,
  /** The parents of the spouse. */
  Father2 = 6,
  Mother2 = 7,
  Son2 = 8,
  Daughter2 = 9,
}

/** A family member in the questions of a plan. */
export type FamilyMemberItem = {
  memberId?: string | number | null
  /** The role's number. */
  memberType: string
  memberName: string
  /** "0" female, "1" male. */
  memberSex: string
  /** "YYYY-MM-DD" */
  birthday: string
  /** "1" with social insurance. */
  socialInsurance: string
}

/** "man"; anything else counts as a woman. */
export type CustomerGender = string | null | undefined

const firstRoles = [
  FamilyMemberRole.Self,
  FamilyMemberRole.Spouse,
  FamilyMemberRole.Son,
  FamilyMemberRole.Daughter,
  FamilyMemberRole.Father,
  FamilyMemberRole.Mother,
  FamilyMemberRole.Father2,
  FamilyMemberRole.Mother2,
]
const secondChildren = [FamilyMemberRole.Son2, FamilyMemberRole.Daughter2]

/** The roles to choose from, in the order in which they are shown. */
export const generateFamilyMemberRole = ({ withSecondChildren }: { withSecondChildren: boolean }) =>
  withSecondChildren ? [...firstRoles, ...secondChildren] : firstRoles

/** The role with the server's number, if there is one. */
export const generateFamilyMemberRoleWidthType = (type: number): FamilyMemberRole | undefined =>
  [...firstRoles, ...secondChildren].find((role) => role === type)

type MemberInfo = {
  /** For a male and for a female customer where they differ. */
  desc: string | [string, string]
  avatar: number | [number, number]
  /** Left out where it depends on the customer's sex. */
  sex?: '0' | '1'
}
const { icVqHusband, icVqWife, icVqSon, icVqDaughter, icVqFather, icVqMother } = images

const FamilyMemberRoleInfo: Record<FamilyMemberRole, MemberInfo> = {
  [FamilyMemberRole.Self]: { desc: '自己', avatar: [icVqHusband, icVqWife] },
  [FamilyMemberRole.Spouse]: { desc: '配偶', avatar: [icVqWife, icVqHusband] },
  [FamilyMemberRole.Son]: { desc: '儿子', avatar: icVqSon, sex: '1' },
  [FamilyMemberRole.Daughter]: { desc: '女儿', avatar: icVqDaughter, sex: '0' },
  [FamilyMemberRole.Father]: { desc: '父亲', avatar: icVqFather, sex: '1' },
  [FamilyMemberRole.Mother]: { desc: '母亲', avatar: icVqMother, sex: '0' },
  [FamilyMemberRole.Father2]: { desc: ['岳父', '公公'], avatar: icVqFather, sex: '1' },
  [FamilyMemberRole.Mother2]: { desc: ['岳母', '婆婆'], avatar: icVqMother, sex: '0' },
  [FamilyMemberRole.Son2]: { desc: '儿子2', avatar: icVqSon, sex: '1' },
  [FamilyMemberRole.Daughter2]: { desc: '女儿2', avatar: icVqDaughter, sex: '0' },
}
const infoOf = (role: FamilyMemberRole): MemberInfo | undefined => FamilyMemberRoleInfo[role]

/** The member's name in the customer's family and the picture. */
export function getFamilyMemberExtraInfo(options: { customerGender: CustomerGender; role: FamilyMemberRole }) {
  const info = infoOf(options.role)
  const choose = <T>(value: T | [T, T]) =>
    Array.isArray(value) ? value[options.customerGender === 'man' ? 0 : 1] : value
  return info && { desc: choose(info.desc), avatar: choose(info.avatar) }
}

/** The member's sex, "0" or "1", from the customer's. */
export function getGender(role: FamilyMemberRole, customerSex: string): string | undefined {
  const info = infoOf(role)
  if (!info || info.sex) return info?.sex
  if (role === FamilyMemberRole.Self) return customerSex
  return customerSex === '1' ? '0' : '1'
}
