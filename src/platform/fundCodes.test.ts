import { convertBusinessCode, getFundRiskLevelTyp, getFundTypeDesc, getOrderStatus } from './fundCodes'

test('codes are looked up as each table says', () => {
  expect([convertBusinessCode('100'), convertBusinessCode('B3')]).toEqual(['赎回至Cofferly', '未知'])
  expect([3, '3', '03', '6', null].map(getFundRiskLevelTyp)).toEqual([
    '中风险',
    '中风险',
    '中风险',
    '未知风险',
    '未知风险',
  ])
  expect(['10', 1].map(getFundTypeDesc)).toEqual(['FOF', '未知'])
})

test.each([
  ['转入成功', '1', '07', '0000'],
  ['转入失败', '1', '08', '9999'],
  ['转入失败', '1', '02', null, '05'],
  ['在途', '1', '02', null, '01'],
  ['转出成功', '2', '08', null],
  ['转出失败', '2', '04', null, null, '22'],
  ['转入失败', '1', '04', null, null, '11'],
  ['已撤销', '1', '05'],
  ['已确认', '3', '07'],
  ['支付处理中', '1', '10'],
  ['未知', '3'],
])('%s', (status, ...record) => expect(getOrderStatus(...record)).toBe(status))
