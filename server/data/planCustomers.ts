import { type Advisor, allAdvisors } from './advisors'
import { daysAgo } from './days'
import { type Friend, findFriend, friendsOf } from './friends'
import { createPerson } from './people'
import { dice } from './random'
import { state } from './state'

/** A customer with plans: either a friend, with the friend's id, or a name that the advisor typed in. */
export type PlanCustomer = {
  id: string
  advisorId: string
  name: string
  phone: string
  isMale: boolean
  /** "YYYY-MM-DD". */
  birthday: string
  /** Null for customers who were added after the start. */
  knownDaysAgo: number | null
  friend?: Friend
}

const added = state(
  () =>
    new Map(
      allAdvisors()
        .flatMap(firstCustomers)
        .map((customer) => [customer.id, customer]),
    ),
)
/** Names and details that advisors have changed, by customer id. */
const profiles = state(() => new Map<string, Partial<Pick<PlanCustomer, 'name' | 'isMale'>>>())
/** The friends with whom customers are linked, by their ids. */
const links = state(() => new Map<string, string>())

function firstCustomers(advisor: Advisor): PlanCustomer[] {
  return Array.from({ length: 14 }, (_, index) => {
    // Friends have much lower numbers, so the ids don't collide.
    const id = `3${advisor.id.slice(1)}${9014 - index}`
    const chance = dice(`customer ${id}`)
    const { name, phone, isMale, birthday } = createPerson(chance, Number(id.slice(-8)))
    const isNamed = index % 5 !== 3
    const knownDaysAgo = 5 + 9 * index
    return { id, advisorId: advisor.id, name: isNamed ? name : '', phone, isMale, birthday, knownDaysAgo }
  })
}

function asCustomer(friend: Friend, id: string): PlanCustomer {
  const { advisorId, name, phone, isMale, birthday, isVerified } = friend
  const first = id === friend.id ? friend : findFriend(id)
  const knownDaysAgo = first ? (first.isVerified ? first.registeredDaysAgo : null) : added.value.get(id)!.knownDaysAgo
  const known = { id, advisorId, name: isVerified ? name : '', phone, isMale, birthday, knownDaysAgo, friend }
  return { ...known, ...profiles.value.get(id) }
}

export function findPlanCustomer(id = ''): PlanCustomer | undefined {
  const friend = findFriend(links.value.get(id) ?? id)
  if (friend) return asCustomer(friend, id)
  const customer = added.value.get(id)
  return customer && { ...customer, ...profiles.value.get(id) }
}

/** The friend as a customer with plans. */
export function customerOf(friend: Friend): PlanCustomer {
  const link = [...links.value].find(([, friendId]) => friendId === friend.id)
  return asCustomer(friend, link?.[0] ?? friend.id)
}

/** The customers that the advisor typed in, the newest first, including those who were linked with a friend later. */
export const typedInCustomersOf = (advisor: Advisor): PlanCustomer[] =>
  [...added.value.values()]
    .filter(({ advisorId }) => advisorId === advisor.id)
    .sort((a, b) => (a.knownDaysAgo ?? -1) - (b.knownDaysAgo ?? -1) || Number(b.id) - Number(a.id))
    .map(({ id }) => findPlanCustomer(id)!)

export const planCustomersOf = (advisor: Advisor): PlanCustomer[] => [
  ...typedInCustomersOf(advisor).filter(({ friend }) => !friend),
  ...friendsOf(advisor).map(customerOf),
]

/** A known phone number returns the customer who has it. */
export function addPlanCustomer(advisor: Advisor, profile: Pick<PlanCustomer, 'name' | 'phone' | 'isMale'>) {
  const known = profile.phone && planCustomersOf(advisor).find(({ phone }) => phone === profile.phone)
  if (known) return known
  const id = String(3_000_000_001 + added.value.size)
  const birthday = `${daysAgo(0).year() - 35}-06-01`
  const customer: PlanCustomer = { ...profile, id, advisorId: advisor.id, birthday, knownDaysAgo: null }
  added.value.set(id, customer)
  return customer
}

export function updateCustomer({ id }: PlanCustomer, profile: Partial<Pick<PlanCustomer, 'name' | 'isMale'>>) {
  profiles.value.set(id, { ...profiles.value.get(id), ...profile })
}

/** From now on the customer's plans belong to the friend. */
export function linkCustomer(customer: PlanCustomer, friend: Friend) {
  // If the customer was a friend, that friend gets the other one's empty entry.
  if (customer.friend && findFriend(customer.id)) links.value.set(customerOf(friend).id, customer.friend.id)
  links.value.set(customer.id, friend.id)
  profiles.value.delete(customer.id)
}

export const ageOf = ({ birthday }: Pick<PlanCustomer, 'birthday'>) => daysAgo(0).diff(birthday, 'year')
