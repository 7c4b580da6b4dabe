import dayjs from 'dayjs'
import { type Advisor, findAdvisorByPhone } from './advisors'
import { day } from './days'
import { risesOf, starNames, yearlyCoins } from './starGrades'
import { state } from './state'

/** Gold coins of the business school. They belong to the school account that an advisor has linked. */
type SchoolAccount = { phone: string; nickName: string }
type Binding = SchoolAccount & { daysAgo: number }

/** Every advisor has an account at the school with the same phone number. */
export function findSchoolAccount(phone: string | undefined): SchoolAccount | null {
  const advisor = findAdvisorByPhone(phone ?? '')
  return advisor ? { phone: advisor.phone, nickName: `${advisor.name}同学` } : null
}

const bindings = state(() => new Map<string, Binding>())

/** At the start every second advisor has linked one. */
export function bindingOf(advisor: Advisor): Binding | null {
  const known = bindings.value.get(advisor.id)
  if (known || Number(advisor.id) % 2 === 1) return known ?? null
  return { ...findSchoolAccount(advisor.phone)!, daysAgo: 900 }
}
export const bindSchool = (advisor: Advisor, account: SchoolAccount) =>
  bindings.value.set(advisor.id, { ...account, daysAgo: 0 })

const yearAfter = (daysAgo: number) => dayjs(day(daysAgo)).add(1, 'year').format('YYYY-MM-DD')
const isOver = (date: string) => date < day(0)

/** One grant for each star. Coins can be claimed for a year, and used for another year after that. */
export function coinGrantsOf(advisor: Advisor) {
  const binding = bindingOf(advisor)
  return risesOf(advisor).map(({ star, daysAgo }, index) => {
    const claimBy = yearAfter(daysAgo)
    const claimedDaysAgo = binding && Math.min(binding.daysAgo, daysAgo)
    const isClaimed = claimedDaysAgo !== null && day(claimedDaysAgo) <= claimBy
    const useBy = isClaimed ? yearAfter(claimedDaysAgo) : ''
    const waiting = index === 2 ? '2' : '0'
    return {
      goldGrantReason: `评定为${starNames[star]}`,
      grantGoldNum: yearlyCoins[star]! - yearlyCoins[star - 1]!,
      goldGrantState: isOver(isClaimed ? useBy : claimBy) ? '3' : isClaimed ? '1' : waiting,
      ratingDate: day(daysAgo),
      bizcollegeAccount: isClaimed ? binding?.phone : '',
      goldEffectiveDate: claimBy,
      useEffectiveDate: useBy,
    }
  })
}
