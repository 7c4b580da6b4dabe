import { FamilyMemberRole, getFamilyMemberExtraInfo, getGender } from './familyMembers'
import { pensionBars } from './pensionBars'
import { getWidth } from './planFigures'

test.each([
  ['spends more than the state pays', [5000, 3000, 2000], [100, 60, 40]],
  ['gets more than is spent', [3000, 5000, 0], [60, 100, 0]],
  ['misses more than is spent', [1000, 0, 4000], [100, 0, 100]],
  ['spends nothing yet', [0, 0, 0], [0, 0, 0]],
])('the pension bars of one who %s', (_case, [expectAmount, realAmount, gapAmount], bars) => {
  const given = { expectAmount: expectAmount!, realAmount: realAmount!, gapAmount: gapAmount! }
  expect(Object.values(pensionBars(given))).toEqual(bars)
})

test('a bar shows even a little, and never more than the whole', () => {
  expect([-3, 0, 3, 50, 125, Number.NaN].map((percent) => getWidth(percent, 100))).toEqual([0, 0, 8, 50, 100, 0])
})

test('members of a family are called and pictured after the customer', () => {
  const inLaws = [FamilyMemberRole.Father2, FamilyMemberRole.Mother2]
  const names = (customerGender: string) =>
    inLaws.map((role) => getFamilyMemberExtraInfo({ customerGender, role })?.desc)
  expect([names('man'), names('lady')]).toEqual([
    ['岳父', '岳母'],
    ['公公', '婆婆'],
  ])
  expect(['1', '0'].map((sex) => getGender(FamilyMemberRole.Spouse, sex))).toEqual(['0', '1'])
})
