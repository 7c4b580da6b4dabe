import { toMember } from '@/core/requests/securityPlan'
import { coverInYuan, isCovered, isOfAge, mergeMembers, restoreCover, restorePerson, toCover, toPerson } from './family'

const spouse = toMember({ memberId: 7, memberType: '1', memberName: '林', memberTypeName: '配偶', medicalAssure: 5000 })

test('covers are typed in 万, premiums in yuan, and both reach the server as they were meant', () => {
  const cover = toCover(spouse)
  expect([cover.medicalAssure, cover.lifeAssure, isCovered(cover)]).toEqual(['0.5', '0', true])
  const typed = { ...cover, medicalAssure: '', accidentAssure: '12.5', lifePremium: '300.05' }
  expect(coverInYuan(typed)).toMatchObject({ medicalAssure: '0', accidentAssure: '125000', lifePremium: '300.05' })
  expect(isCovered({ ...cover, medicalAssure: '' })).toBe(false)
})

test('drafts are found by role, and leave the rest to the plan', () => {
  const draft = [{ memberId: '1', memberType: '1', memberName: '旧', birthday: '1985-03-02', lifeAssure: '20000' }]
  expect(restorePerson(toPerson(spouse), draft)).toMatchObject({
    memberId: '7',
    memberName: '林',
    birthday: '1985-03-02',
    socialInsurance: '1',
  })
  expect(restoreCover(toCover(spouse), draft)).toMatchObject({ memberId: '7', lifeAssure: '2', medicalAssure: '0' })
  const son = toCover({ ...spouse, memberType: '2' })
  expect(restoreCover(son, draft)).toBe(son)
})

test('members that the server names anew keep what is known of them', () => {
  const [member] = mergeMembers([toMember({ memberId: 9, memberType: '1' })], [spouse])
  expect(member).toMatchObject({ memberId: '9', memberTypeName: '配偶', medicalAssure: 5000 })
})

test.each([
  [2007, true],
  [2008, false],
])('born in %d, in 2025', (year, isAdult) => expect(isOfAge(year, 2025)).toBe(isAdult))
