import type { Advisor } from './advisors'
import { daysAgo } from './days'
import { type Friend, findFriend, friendsOf } from './friends'
import { state } from './state'

/** Somebody for whom an advisor plans: a friend, under the friend's own id, or a name that the advisor typed in. */
export type PlanCustomer = {
  id: string
  advisorId: string
  name: string
  phone: string
  isMale: boolean
  /** "YYYY-MM-DD". */
  birthday: string
  friend?: Friend
}

const added = state(() => new Map<string, PlanCustomer>())

const ofFriend = (friend: Friend): PlanCustomer => {
  const { id, advisorId, name, phone, isMale, birthday, isVerified } = friend
  return { id, advisorId, name: isVerified ? name : '', phone, isMale, birthday, friend }
}

export function findPlanCustomer(id: string | undefined): PlanCustomer | undefined {
  const friend = findFriend(id)
  return friend ? ofFriend(friend) : added.value.get(id ?? '')
}

/** The typed-in names first, the newest before the older. */
export const planCustomersOf = (advisor: Advisor): PlanCustomer[] => [
  ...[...added.value.values()].filter(({ advisorId }) => advisorId === advisor.id).reverse(),
  ...friendsOf(advisor).map(ofFriend),
]

/** A phone number that is known already leads to whom it belongs to. */
export function addPlanCustomer(advisor: Advisor, profile: Pick<PlanCustomer, 'name' | 'phone' | 'isMale'>) {
  const known = profile.phone && planCustomersOf(advisor).find(({ phone }) => phone === profile.phone)
  if (known) return known
  const id = String(3_000_000_001 + added.value.size)
  const customer = { ...profile, id, advisorId: advisor.id, birthday: `${daysAgo(0).year() - 35}-06-01` }
  added.value.set(id, customer)
  return customer
}

export const ageOf = ({ birthday }: Pick<PlanCustomer, 'birthday'>) => daysAgo(0).diff(birthday, 'year')
