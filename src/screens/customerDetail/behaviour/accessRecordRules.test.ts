import type { AccessRecord } from '@/core/requests/customerDetail'
import { accessDays } from './accessRecordRules'

const record: AccessRecord = { viewDate: 'D1', viewTime: '08:00', newspaperType: 3, title: '文章', newspaperId: 'A1' }

test('a day that comes up again gets its records under its first heading', () => {
  const records = ['D1', 'D2', 'D1'].map((viewDate, index) => ({ ...record, viewDate, newspaperId: String(index) }))
  const days = accessDays(records).map(({ date, records: ofDay }) => [date, ofDay.map((each) => each.newspaperId)])
  expect(days).toEqual([
    ['D1', ['0', '2']],
    ['D2', ['1']],
  ])
})
