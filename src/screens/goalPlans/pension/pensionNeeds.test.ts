/*
 * Checks how the member and the answers of a pension plan are built, from a customer or from a
 * stored reply, and when those answers count as complete or contradictory. The `stored` helper
 * sends a reply through `toPensionPlan`, `getBaseInfo` and `storedNeeds`, so a case can change one
 * field of the reply and see what becomes of it. The day is passed in as a constant, which keeps
 * the expected ages the same whenever the tests run.
 */
import { toPensionPlan } from '@/core/requests/pensionPlans'
import { VQSex } from '@/screens/planning/planningCodes'
import { FamilyMemberRole } from '@/screens/planning/widgets/familyMembers'
import { getBaseInfo } from './pensionMember'
import { areNeedsComplete, getCurrentAge, needsFault, newNeeds, storedNeeds, workAgeFault } from './pensionNeeds'

const customer = { customerId: '7', customerName: '林婉清', gender: VQSex.lady }
const today = '2030-05-10'

// Month and day are compared together as text: for the third case "05-10" comes after "04-30", so
// the birthday has passed although 10 is less than 30.
test.each([
  ['1990-05-10', 40],
  ['1990-05-11', 39],
  ['1990-04-30', 40],
])('who was born on %s is %i', (birthday, age) => expect(getCurrentAge(birthday, today)).toBe(age))

test.each([
  [FamilyMemberRole.Self, { memberName: '林婉清', memberType: '0', memberSex: '0', inRetireAge: '60' }],
  [FamilyMemberRole.Spouse, { memberName: '林婉清的配偶', memberType: '1', memberSex: '1', inRetireAge: '65' }],
  [FamilyMemberRole.Father2, { memberName: '林婉清的公公', memberType: '6', memberSex: '1', inRetireAge: '65' }],
])('role %i of a new plan', (role, member) =>
  expect(getBaseInfo({ createProfile: customer, role })).toMatchObject(member),
)

/**
 * The rate is a fraction here, while the answers hold it in percent: '0.07' becomes '7'.
 */
const reply = {
  ...{ customerId: 7, customerName: '林婉清', customerSex: '0', memberType: '0', memberName: '婉清', memberSex: '0' },
  ...{ birthday: '1990-01-01', inRetireAge: 55, inMonthCost: 8000, socialInsurance: '1', inSalaryRate: '0.07' },
  ...{ socialInsuranceProvinceCode: '33', inFirstWorkAge: 22, inMonthIncome: 9000 },
}
const stored = (change = {}) => {
  const plan = toPensionPlan({ ...reply, ...change })
  return storedNeeds(plan, getBaseInfo({ plan, role: FamilyMemberRole.Self }))
}

// The stored plan is the customer's own, so the spouse's name and sex are derived afresh, but the
// retirement age of 55 is kept instead of the usual 65.
test('another member takes over the answers of a stored plan', () => {
  expect(stored()).toMatchObject({ memberName: '婉清', inSalaryRate: '7', inFirstWorkAge: '22' })
  const husband = getBaseInfo({ plan: toPensionPlan(reply), role: FamilyMemberRole.Spouse })
  expect(husband).toMatchObject({ memberName: '林婉清的配偶', memberSex: '1', memberType: '1', inRetireAge: '55' })
})

test('wages that were said not to grow still do not', () => expect(stored({ inSalaryRate: 0 }).inSalaryRate).toBe('0'))

test.each([
  ['a new plan', newNeeds(getBaseInfo({ createProfile: customer, role: FamilyMemberRole.Self })), true],
  ['a stored one', stored(), true],
  ['an insured member without wages', { ...stored(), inMonthIncome: '' }, false],
  ['a province that is no longer offered', stored({ socialInsuranceProvinceCode: '91' }), false],
])('%s can be reckoned: %#', (_case, needs, isComplete) => expect(areNeedsComplete(needs)).toBe(isComplete))

// The stored birthday makes the member 40. Starting at 41 and retiring at 60 gives 19 years, so
// the age is refused as lying ahead; starting at 46 gives 14, which is left to `needsFault`.
test.each([
  ['17', '60', '工作年龄不得低于18岁'],
  ['51', '65', '工作年龄不得高于50岁'],
  ['41', '60', '工作年龄大于当前年龄，无法进行养老规划'],
  // Then the years of insurance are too few, and it is that which is said.
  ['46', '60', null],
  ['40', '60', null],
])('work from %s to %s', (age, inRetireAge, fault) =>
  expect(workAgeFault({ ...stored(), inRetireAge }, age, today)).toBe(fault),
)

// Retirement is at 55 here: starting at 40 gives exactly 15 years and passes, starting at 41 gives
// 14 and fails, unless the member is uninsured.
test.each([
  [{ inFirstWorkAge: '40' }, null],
  [{ inFirstWorkAge: '41' }, /不足15年/],
  [{ inFirstWorkAge: '41', socialInsurance: '0' }, null],
  [{ inRetireAge: '40' }, /当前年龄需小于预计退休年龄/],
])('answers that do not go together: %j', (change, fault) => {
  const said = needsFault({ ...stored(), ...change }, today)
  if (fault) expect(said).toMatch(fault)
  else expect(said).toBeNull()
})
