import type { PensionNeeds, PensionPlanDetail } from '@/core/requests/pensionPlans'
import { numCount } from '@/platform/money'
import { socialSecurityLocationList } from '@/screens/planning/planningCodes'
import { percentToFraction } from '../investment/investmentPlan'
import { MONTHLY_EXP_AMOUNT } from './monthlyExpenses'
import type { PensionMember } from './pensionMember'

/** The provinces with this social insurance. Those after them in the list have another one. */
export const provinces = socialSecurityLocationList.slice(0, 31)

const USUAL_SALARY_RATE = '5'

/** The first answers for a new plan, as the fields hold them: the rate is in percent. */
export function newNeeds({ memberDesc: _, ...member }: PensionMember): PensionNeeds {
  return {
    ...member,
    birthday: '1990-01-01',
    inMonthCost: MONTHLY_EXP_AMOUNT[3]!,
    socialInsurance: '0',
    socialInsuranceProvinceCode: '',
    inFirstWorkAge: '',
    inMonthIncome: '',
    inSalaryRate: USUAL_SALARY_RATE,
  }
}

export function storedNeeds(plan: PensionPlanDetail, { memberDesc: _, ...member }: PensionMember): PensionNeeds {
  const isInsured = plan.socialInsurance === '1'
  const rate = isInsured && plan.inSalaryRate !== null ? Math.round(numCount(plan.inSalaryRate, 100, '*')) : null
  const { socialInsuranceProvinceCode: province } = plan
  return {
    ...member,
    birthday: plan.birthday,
    inMonthCost: String(plan.inMonthCost ?? 0),
    socialInsurance: isInsured ? '1' : '0',
    socialInsuranceProvinceCode: provinces.some(({ code }) => code === province) ? province : '',
    inFirstWorkAge: String(plan.inFirstWorkAge || ''),
    inMonthIncome: String(plan.inMonthIncome || ''),
    inSalaryRate: rate === null ? USUAL_SALARY_RATE : String(rate),
  }
}

export const sentNeeds = (needs: PensionNeeds): PensionNeeds => ({
  ...needs,
  inSalaryRate: percentToFraction(needs.inSalaryRate),
})

/** The age in whole years. Both days are "YYYY-MM-DD"; on a birthday the new year counts. */
export function getCurrentAge(birthday: string, today: string): number {
  const hasHadBirthday = today.slice(5) >= birthday.slice(5)
  return Number.parseInt(today, 10) - Number.parseInt(birthday, 10) - (hasHadBirthday ? 0 : 1)
}

export const RETIRED_ALREADY = '当前年龄需小于预计退休年龄，请调整出生日期或预计退休年龄'

/** A message when the answers contradict each other, or null. */
export function needsFault({ birthday, inRetireAge, inFirstWorkAge, socialInsurance }: PensionNeeds, today: string) {
  if (socialInsurance === '1' && Number(inRetireAge) - Number(inFirstWorkAge) < 15) {
    return '好友的社保缴纳年限不足15年,请调整退休年龄或开始工作年龄'
  }
  return getCurrentAge(birthday, today) >= Number(inRetireAge) ? RETIRED_ALREADY : null
}

export function areNeedsComplete(needs: PensionNeeds): boolean {
  const { customerId, memberName, memberSex, birthday, inRetireAge, inMonthCost } = needs
  const always = [customerId, memberName, memberSex, birthday, inRetireAge, inMonthCost]
  const ofInsured = [needs.socialInsuranceProvinceCode, needs.inFirstWorkAge, needs.inMonthIncome, needs.inSalaryRate]
  return [...always, ...(needs.socialInsurance === '1' ? ofInsured : [])].every(Boolean)
}

/** A message when the member can't have begun to work at that age, or null. */
export function workAgeFault({ birthday, inRetireAge }: PensionNeeds, age: string, today: string): string | null {
  if (!age) return null
  if (Number(age) < 18) return '工作年龄不得低于18岁'
  if (Number(age) > 50) return '工作年龄不得高于50岁'
  const isInsuredLongEnough = Number(inRetireAge) - Number(age) >= 15
  const isAhead = Number(age) > getCurrentAge(birthday, today)
  return isAhead && isInsuredLongEnough ? '工作年龄大于当前年龄，无法进行养老规划' : null
}
