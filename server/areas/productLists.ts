/*
 * Serves the product lists: the shelves of the products tab, the best-selling funds and the
 * search, and small summaries of funds and portfolios for web pages. A list request collects
 * products, sorts and pages them, and then shapes the rows for the app. The paths are open to
 * callers who haven't signed in and return plain objects, while the other handlers wrap their
 * answers with ok or gateway. Ratios stay fractions until percent turns them into text.
 */
import { type Area, anyone, gateway, ok, page, refuse } from '../area'
import { hotFunds, listItem, sortFunds } from '../data/fundLists'
import { portfolioFunds } from '../data/portfolioFunds'
import {
  findFund,
  findProduct,
  funds,
  growth,
  newFunds,
  type Product,
  portfolios,
  privateFunds,
  sevenDayYield,
} from '../data/products'
import { webPage } from '../data/webPage'

/**
 * Turns a fraction into text with two decimals and no sign, so 0.0456 becomes "4.56". A null
 * growth counts as 0 and gives "0.00".
 */
const percent = (fraction: number | null) => ((fraction ?? 0) * 100).toFixed(2)
/**
 * The assertion has no effect at run time, so the codes written in the shelves below must exist
 * among the products.
 */
const find = (code: string) => findProduct(code)!

const onShelf = ({ code, name, risk }: Product) => ({
  productName: name,
  productCode: code,
  groupUrl: webPage('/group/detail', { code, title: name }),
  riskType: risk,
})
const recommended = (code: string, tags: string, holdFor: string) => ({
  ...onShelf(find(code)),
  recommendExtension: tags,
  productCharacteristicExt: holdFor,
  productProfitValue: percent(growth(find(code), 365)),
  productProfitType: '近一年收益率',
})
const withTarget = (code: string, advisorFrom: string, targetProfit: number, tags: string) => ({
  ...onShelf(find(code)),
  advisorFrom,
  targetProfit,
  recommendExtension: tags,
  productCharacteristicExt: find(code).sellingPoint,
})

/**
 * Functions rather than finished lists, so the growth figures are worked out at the time of a
 * request and not when the module loads. A code without an entry here is refused by the handler.
 */
const shelves: Record<string, () => object[]> = {
  KQYX: () => [
    recommended('ZHCV', '股债平衡;适合长期持有', '1年以上'),
    recommended('ZHCVWJ', '严控回撤', '6个月以上'),
    recommended('ZHPQQQ', '全球配置;分散风险;一键跟投', '3年以上'),
  ],
  MBY: () => [withTarget('ZHDKYF', 'A004', 8, '到期自动止盈'), withTarget('ZHDKAX', 'A006', 4.5, '低波动;落袋为安')],
}

/**
 * Ignores case in names but compares codes as typed. An empty keyword is part of every text, so it
 * matches all products.
 */
const matches =
  (keyword = '') =>
  ({ name, code }: Product) =>
    name.toLowerCase().includes(keyword.toLowerCase()) || code.includes(keyword)

/** The products tab, the lists of public funds and their search. */
export const area: Area = {
  rest: {
    '/fund/product/productShelf': ({ params }) =>
      ok({ relatedProductList: (shelves[params.categoryCode ?? ''] ?? (() => refuse('产品分类不存在')))() }),
    '/fund/fundInfoCommonUsed/hotSellFundList': (call) => {
      const { total, rows } = page(call, sortFunds(hotFunds(), call.params.orderType))
      return ok({ total, rows: rows.map(listItem) })
    },
    '/fund/fundInfoCommonUsed/fundInfoSearch': (call) => {
      const { keyword, fundType, orderType } = call.params
      const fits = matches(keyword)
      // The keyword and the type must both fit, and a missing type lets all types through.
      const found = [...funds, ...newFunds].filter((fund) => fits(fund) && (!fundType || fund.type === fundType))
      const { total, rows } = page(call, sortFunds(found, orderType))
      // Without a keyword these lists stay empty, because fits would otherwise let every portfolio
      // and private fund through.
      const others = (list: readonly Product[]) => (keyword ? list.filter(fits).map(onShelf) : [])
      return ok({ total, rows: rows.map(listItem), groupList: others(portfolios), prifundList: others(privateFunds) })
    },
  },
  paths: {
    /** For the partner that examines funds. */
    '/wechat/funds': anyone(() =>
      hotFunds()
        .slice(0, 8)
        .map(({ name, code }) => ({ name, code })),
    ),
    '/wechat/funds/:code': anyone(({ params }) => {
      const fund = findFund(params.code) ?? refuse('基金不存在')
      // Null means that there is no yearly figure: the score then stays at 70 and the fact shows
      // "--". A growth of 0.15 gives 70 + 15 = 85, and from 0.28 upwards the cap of 98 applies. A
      // loss lowers the score below 70.
      const yearly = growth(fund, 365)
      return {
        name: fund.name,
        score: String(Math.round(Math.min(98, 70 + (yearly ?? 0) * 100))),
        facts: [
          ['近一年收益率', yearly === null ? '--' : `${percent(yearly)}%`],
          ['风险等级', `R${fund.risk}`],
          ['基金经理', fund.manager],
        ],
        story: `${fund.sellingPoint}。建议结合好友的资金用途和持有期限配置。`,
      }
    }),
    /** For the company's web pages about portfolios. */
    '/wechat/portfolios': anyone(() =>
      portfolios.map(({ name, code, sellingPoint }) => ({
        name,
        url: webPage('/group/detail', { code, title: name }),
        story: sellingPoint,
      })),
    ),
    '/wechat/portfolios/:code': anyone(({ params }) => {
      const portfolio = findProduct(params.code) ?? refuse('组合不存在')
      // A part is a fraction of the portfolio, so 0.25 becomes "25%". The parts are rounded one by
      // one, so their sum can differ slightly from 100.
      return {
        growth: percent(growth(portfolio, 365)),
        risk: `R${portfolio.risk}`,
        story: portfolio.sellingPoint,
        funds: portfolioFunds(portfolio).map(({ fund, part }) => [fund.name, `${Math.round(part * 100)}%`]),
      }
    }),
  },
  fundService: {
    /** The seven-day yield of the cash product. */
    FDSJV005: ({ params }) =>
      gateway({ DATA: { INCOME_RATIO: (sevenDayYield(find(params.fundCode ?? '')) * 100).toFixed(4) } }),
    PBFD02104: () =>
      gateway({
        DATA: ['纯债', '债券', '科技', '医疗健康', '指数', '养老目标', '现金宝'].map((KEY_WORD) => ({ KEY_WORD })),
      }),
  },
}
