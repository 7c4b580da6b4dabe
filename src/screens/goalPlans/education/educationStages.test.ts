import type { EduStageItem } from '@/core/requests/educationPlans'
import {
  chooseType,
  leaveOutStage,
  saveStage,
  sentStages,
  shownStages,
  typeAmount,
  usualStages,
} from './educationStages'
import { growthHeights } from './growthBars'

const option = (level: string, school: string) => ({
  plansChildrenDictionaryId: level + school,
  inEduLevelType: level,
  inEduLevelName: `level ${level}`,
  inEduLocationType: school,
  inEduLocationName: `school ${school}`,
  preAmount: `${school}000`,
})
const stages = (school: string): EduStageItem[] =>
  ['4', '5', '6'].map((level) => ({ ...option(level, school), isShow: level !== '6', otherChildrenEdu: [] }))
const lists = { normal: stages('1'), elite: stages('2') }
const plan = usualStages(lists)
const costs = ({ stages: all }: typeof plan) => shownStages(all).map(({ preAmount }) => preAmount)

test('what was changed by hand comes back with its type', () => {
  const typed = { ...typeAmount(plan, '4', '7000'), eduType: '3' }
  const elite = chooseType(typed, '2', lists)
  expect(costs(elite)).toEqual(['2000', '2000'])
  expect(costs(chooseType(elite, '1', lists))).toEqual(['1000', '1000'])
  expect(costs(chooseType(elite, '3', lists))).toEqual(['7000', '1000'])
})

test.each([
  ['the same school', saveStage(plan, option('5', '1')), '1', ['1000', '1000']],
  ['another school', saveStage(plan, option('5', '3')), '3', ['1000', '3000']],
  ['a stage more', saveStage(plan, option('6', '1')), '3', ['1000', '1000', '1000']],
  ['a stage less', leaveOutStage(plan, '5'), '3', ['1000']],
])('%s', (_case, changed, eduType, expected) => expect([changed.eduType, costs(changed)]).toEqual([eduType, expected]))

test('a stage without its cost holds the reckoning up', () => {
  expect(JSON.parse(sentStages(plan.stages)!)).toHaveLength(2)
  expect(sentStages(typeAmount(plan, '4', '').stages)).toBeNull()
})

test.each([
  [
    [10, 10.5, 13],
    [0, 3, 44],
  ],
  [
    [10, 10.5, 10.8],
    [0, 3, 3.52],
  ],
  [
    [0, 0, 0],
    [0, 0, 0],
  ],
])('what becomes of money, %j, is drawn so high: %j', (money, heights) => {
  const drawn = growthHeights(money.map((investMoney) => ({ investInitMoney: money[0]!, investMoney })))
  expect(drawn.map((height) => Number(height.toFixed(2)))).toEqual(heights)
})
