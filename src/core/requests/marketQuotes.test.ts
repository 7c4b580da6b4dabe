import { httpGet } from '@/platform/http'
import { MARKET_INDEX_LIST, requestSinaJsData, requestSinaJsLatestDate } from './marketQuotes'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), httpGet: jest.fn() }))

const answer = (text: string, status = 200) => jest.mocked(httpGet).mockResolvedValueOnce({ status, text })
const fallbackLine = 'v_s_sh000300="1~沪深300~000300~3950.10~-12.30~-0.31";'

test('each index takes its figures from its own fields, and blank lines shift nothing', async () => {
  answer(
    [
      'var hq_str_s_sh000001="上证指数, 3301.20 ,12.34,0.38";',
      '',
      'var hq_str_s_sz399001="";',
      'var hq_str_s_sz399006="创业板指,2100.5";',
      'var hq_str_s_sh000300="沪深300,3950,0,0";',
      'var hq_str_rt_hkHSI="HSI,恒生指数,1,2,3,4,19800.5,-120.5,-0.61";\r',
      'var hq_str_gb_dji="道琼斯,39000.1,0.33,2030-05-10 04:00:00,128.4";',
      '',
    ].join('\n'),
  )
  const quotes = await requestSinaJsData(MARKET_INDEX_LIST)
  expect(quotes.map(({ name, point, price, ratio }) => [name, point, price, ratio])).toEqual([
    ['上证指数', '3301.20', '12.34', '0.38'],
    ['深证成指', '', '', ''],
    ['创业板指', '2100.5', '', ''],
    ['沪深300', '3950', '0', '0'],
    ['恒生指数', '19800.5', '-120.5', '-0.61'],
    ['道琼斯', '39000.1', '128.4', '0.33'],
  ])
})

test.each([
  ['fails', () => jest.mocked(httpGet).mockRejectedValueOnce(new Error('offline'))],
  ['refuses', () => answer('var hq_str_s_sh000001="上证指数,1,2,3";', 403)],
  ['shows a page', () => answer('<p>Maintenance</p>')],
])('when the first service %s the other one answers', async (_case, failure) => {
  failure()
  answer(fallbackLine)
  expect(await requestSinaJsData(MARKET_INDEX_LIST)).toEqual([
    { name: '沪深300', point: '3950.10', price: '-12.30', ratio: '-0.31' },
  ])
})

test('an error page of the fallback is no quote either', async () => {
  answer('', 502)
  answer('<a href="/">Bad gateway</a>', 502)
  await expect(requestSinaJsData(MARKET_INDEX_LIST)).rejects.toThrow()
})

test('the latest time counts, however a market writes its date', async () => {
  answer(
    [
      'var a="上证指数,1,2030-05-10,15:00:00,00";',
      'var b="深证成指,1,2030-05-10,15:00:03,00";',
      'var c="";',
      'var d="沪深300,1,2030-05-09,15:00:00";',
      'var e="HSI,恒生指数,1,2030/05/10,16:08:33";',
      'var f="道琼斯,39000,0.3,2030-05-10 04:59:59";',
    ].join('\n'),
  )
  expect(await requestSinaJsLatestDate()).toBe('2030-05-10 16:08:33')
  answer('', 500)
  expect(await requestSinaJsLatestDate()).toBe('--')
})
