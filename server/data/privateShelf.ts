/*
 * Builds the replies about private funds: the tree of categories, a fund's entry in a list, its
 * detail page and common questions. The categories are filled once, when the module loads, and
 * both privateCategories and fundsOfCategory read them, so the counts agree with the lists.
 * Returns and risk figures are computed from the price series of products, while terms such as the
 * lock and the least amount are drawn by the fund's code, which keeps them equal in the list and
 * on the detail page.
 */
import { daysAgo, moment } from './days'
import { picture } from './pictures'
import { lockOf } from './privateHoldings'
import { growth, netValue, type Product, privateFunds, weeklyPrices } from './products'
import { dice } from './random'

/** The private funds that the company offers. */

const strategies: [name: string, explanation: string, icon: string, subjects: string[]][] = [
  ['量化对冲', '用模型选股，用期货对冲市场涨跌', 'M3 17 9 11l4 4 8-9M16 6h5v5', ['量化对冲']],
  ['股票多头', '精选优质公司，长期分享成长', 'M5 20V11M12 20V4M19 20v-6', ['股票精选', '成长价值']],
  ['指数增强', '跟住指数，再多争取一点', 'M4 19h16M4 15l5-5 4 3 7-8', ['指数增强']],
  [
    '固收增强',
    '债券打底，少量权益增强',
    'M12 3l8 3v6c0 5-3.5 8-8 9-4.5-1-8-4-8-9V6zM8.5 12l2.5 2.5 4.5-5',
    ['稳健固收'],
  ],
  [
    '宏观配置',
    '在股、债、商品之间灵活切换',
    'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM3 12h18M12 3c5 5 5 13 0 18M12 3c-5 5-5 13 0 18',
    ['宏观配置'],
  ],
  ['事件驱动', '捕捉并购、重组等事件机会', 'M13 3 5 14h6l-1 7 8-11h-6z', ['事件驱动']],
  ['多策略', '多种策略组合，平滑波动', 'M12 3l9 5-9 5-9-5zM3 12l9 5 9-5M3 16l9 5 9-5', ['多策略']],
]
/**
 * Private funds are created with risks from 3 to 5, so these three levels cover them all.
 */
const risks: [name: string, explanation: string, risk: number][] = [
  ['稳健之选', '波动较小，适合作为高端配置的底仓', 3],
  ['进取成长', '承担一定波动，追求更高回报', 4],
  ['高弹性策略', '适合能承受较大回撤的长期投资者', 5],
]

/**
 * URLSearchParams encodes the spaces and commas of the SVG path, so it survives as a single
 * parameter.
 */
const strategyIcon = (path: string) => `/pictures/strategy.svg?${new URLSearchParams({ path })}`

type Category = { id: string; parentId: string; name: string; explanation: string; uri: string; funds: Product[] }
/**
 * Funds are matched by a subject within their name, so these subjects must agree with the ones
 * that products.ts builds names from. A subject missing here would leave its funds out of every
 * strategy. The ids run from 11 to 17.
 */
const strategyCategories = strategies.map(
  ([name, explanation, icon, subjects], index): Category => ({
    id: String(11 + index),
    parentId: '1',
    name,
    explanation,
    uri: strategyIcon(icon),
    funds: privateFunds.filter((fund) => subjects.some((subject) => fund.name.includes(subject))),
  }),
)
const riskCategories = risks.map(
  ([name, explanation, risk], index): Category => ({
    id: String(21 + index),
    parentId: '2',
    name,
    explanation,
    uri: '',
    funds: privateFunds.filter((fund) => fund.risk === risk),
  }),
)

/**
 * The order starts at 1 within each root, and only the number of funds is sent, not the funds.
 */
const showCategory = (category: Category, index: number) => ({
  id: category.id,
  parentId: category.parentId,
  categoryName: category.name,
  categoryDescribe: category.explanation,
  categoryOrder: index + 1,
  productCount: category.funds.length,
  uri: category.uri,
})
/**
 * The ids of the two roots must equal the parentId of the categories below them, because
 * fundsOfCategory finds a root's funds through parentId.
 */
export const privateCategories = () => [
  {
    id: '1',
    categoryCode: 'INVESTMENT_STRATEGY',
    categoryName: '投资策略',
    childCategoryList: strategyCategories.map(showCategory),
  },
  {
    id: '2',
    categoryCode: 'RISK_STRATEGY',
    categoryName: '风险偏好',
    childCategoryList: riskCategories.map(showCategory),
  },
]

/** The funds of a category, or of all categories below a root. */
export function fundsOfCategory(id: string | undefined): readonly Product[] {
  const all = [...strategyCategories, ...riskCategories]
  // A root's id collects the funds of all its children, in the order of the categories, and the
  // Set keeps a fund from appearing twice. An undefined or unknown id matches nothing and gives an
  // empty list.
  return [...new Set(all.filter((each) => each.id === id || each.parentId === id).flatMap(({ funds }) => funds))]
}

/**
 * Gives no percent sign: 0.1234 becomes "12.34", and null, for a fund that is too young, becomes
 * "--".
 */
const percent = (fraction: number | null) => (fraction === null ? '--' : (fraction * 100).toFixed(2))
/**
 * Zero gets a plus too: "+0.00".
 */
const signed = (text: string) => (text === '--' || text.startsWith('-') ? text : `+${text}`)

const lockText = (fund: Product) => {
  const { unit, length } = lockOf(fund)
  return unit === '0' ? '无锁定期' : `锁定${length}${{ '1': '天', '2': '个月', '3': '年' }[unit]}`
}
/**
 * The key differs from those of the other draws, so the list and the detail page can both ask for
 * the amount and get the same one.
 */
const leastAmount = ({ code }: Product) => dice(`least ${code}`).pick([1_000_000, 1_000_000, 2_000_000, 3_000_000])

/**
 * The date of the newest price needs only the last 14 days of history, but at least one trading
 * day must lie within them.
 */
export function showPrivateFund(fund: Product) {
  const chance = dice(`offer ${fund.code}`)
  // A fund younger than a year has no yearly growth, so its growth since the start is shown. At
  // exactly 365 days both figures are the same, and keyword1 then names it as since the start.
  const yearly = growth(fund, 365) === null ? growth(fund, fund.ageInDays) : growth(fund, 365)
  return {
    productId: fund.code,
    productName: fund.name,
    saleState: chance.pick(['1', '2', '2', '3', '3', '4']),
    subTitle: fund.sellingPoint,
    riskLevel: `R${fund.risk}`,
    saleChannel: chance.pick([1, 1, 2]),
    keyword1Describe: `${signed(percent(yearly))}%`,
    keyword1: fund.ageInDays > 365 ? '近一年收益率' : '成立以来收益率',
    keyword2Describe: netValue(fund).toFixed(4),
    keyword2: `最新净值(${daysAgo(weeklyPrices(fund, 14)[0]!.daysAgo).format('MM-DD')})`,
    minInvestAmount: `${leastAmount(fund) / 10_000}万起投`,
    periodLockUpDate: lockText(fund),
    productLabel: [fund.firm, fund.sellingPoint, chance.pick(['每月开放', '每季开放', '预约申购'])].join(';'),
  }
}

/** The funds with the highest returns. */
export const topPrivateFunds = () =>
  [...privateFunds].sort((one, other) => (growth(other, 300) ?? 0) - (growth(one, 300) ?? 0)).slice(0, 6)

/** The largest loss, the yearly variation, and the return in relation to it. */
function riskFigures(fund: Product) {
  const prices = weeklyPrices(fund).map(({ netValue }) => netValue)
  let [fall, height] = [0, 0]
  // Prices come newest first, but a fall is measured from an earlier peak, so they are walked from
  // the oldest. Prices of 1, 1.2 and 0.9 give 1 - 0.9 / 1.2 = 0.25.
  for (const price of prices.toReversed()) {
    height = Math.max(height, price)
    fall = Math.max(fall, 1 - price / height)
  }
  // slice(1) shifts the list by one, so price is the older of two neighbours and prices[index] the
  // newer.
  const changes = prices.slice(1).map((price, index) => prices[index]! / price - 1)
  const mean = changes.reduce((sum, change) => sum + change, 0) / changes.length
  // The weekly variance is multiplied by 52 before the root is taken. The mean is scaled by 52 as
  // well, without compounding: a mean of 0.002 and a swing of 0.1 give a ratio of (0.104 - 0.015)
  // / 0.1 = 0.89.
  const swing = Math.sqrt((changes.reduce((sum, change) => sum + (change - mean) ** 2, 0) / changes.length) * 52)
  return {
    maxRetracement: `${percent(fall)}%`,
    volatility: `${percent(swing)}%`,
    sharpeRatio: ((mean * 52 - 0.015) / swing).toFixed(2),
    riskIndicatorDesc: '以上指标按成立以来的周度净值计算，反映产品的历史波动情况，不代表未来表现。',
  }
}

/**
 * The position gives the number in the field names, so reordering these would move the figures to
 * other fields.
 */
const periods: [name: string, days: (fund: Product) => number][] = [
  ['近1月', () => 30],
  ['近3月', () => 91],
  ['近6月', () => 182],
  ['近1年', () => 365],
  ['成立以来', ({ ageInDays }) => ageInDays],
  ['近3年', () => 1095],
]
/**
 * A fund of 300 days gets "--" for one year and three years, but a figure since the start, as
 * growth refuses only periods longer than the fund's age.
 */
const returnsOf = (fund: Product) =>
  Object.fromEntries(
    periods.flatMap(([name, daysOf], index) => [
      [`showDuringType${index + 1}`, name],
      [`increaseRate${index + 1}`, percent(growth(fund, daysOf(fund)))],
    ]),
  )

/**
 * The result begins with "/static/pictures/drawn.svg?", since picture() already supplies a leading
 * slash.
 */
const storedPicture = (title: string) => `/static${picture(title, { width: 1050, height: 420, tone: 'slate' })}`

const themesOf = (fund: Product) => ({
  themeTitle1: '产品亮点',
  themeIntroduce1:
    `<p>${fund.name}由${fund.firm}管理，${fund.sellingPoint}。</p>\r\n<figure style="width:60%"><img src="${storedPicture(fund.name)}"></figure>` +
    '<p>管理人强调&ldquo;先控制风险，再争取收益&rdquo;，单一行业仓位不超过三成。</p><br /><br /><p>如需了解产品细节，可致电<a href="4000000000">400-000-0000</a>。</p>',
  themeTitle2: '基金经理',
  themeIntroduce2: `<p><strong>${fund.manager}</strong>，证券从业十二年，历任研究员、投资经理，擅长在不同市场环境下保持稳定的风格。</p>`,
  themeTitle3: '投资流程',
  themeIntroduce3: `<p>研究、决策、风控三个团队相互独立，每周复盘。</p><img src="${storedPicture('研究 · 决策 · 风控')}">`,
})

const documentsOf = (fund: Product) =>
  [
    `${fund.name}产品推介材料.pdf`,
    `${fund.firm}管理人介绍及历史业绩说明（仅供内部培训使用）.pdf`,
    `${fund.name}费率表.xlsx`,
  ].map((fileName) => {
    // Drawn by file name, so each document keeps its date and length wherever it stands in the
    // list.
    const chance = dice(fileName)
    return {
      fileName,
      uri: `/documents/${encodeURIComponent(fileName)}`,
      createTime: moment(chance.int(10, 200), '16:00:00'),
      length: chance.int(180_000, 6_400_000),
    }
  })

export function showPrivateFundDetail(fund: Product) {
  const chance = dice(`detail ${fund.code}`)
  // A fund without a lock has length 0, which is sent as null.
  const lock = lockOf(fund)
  // Negative days lie ahead. With 10, raising began 10 days ago, ends in 20 days, and the fund
  // opens in 22.
  const raiseStart = chance.int(2, 20)
  return {
    productName: fund.name,
    recordNumber: `SQ${fund.code}`,
    operationWay: chance.pick([1, 1, 2]),
    periodLockUpType: Number(lock.unit),
    periodLockUpTime: lock.length || null,
    builder: { actualSurplus: chance.int(3, 120), balance: chance.amount(2e6, 8e7) },
    raiseStartDate: moment(raiseStart),
    raiseEndDate: moment(raiseStart - 30, '15:00:00'),
    openDate: moment(raiseStart - 32, '15:00:00'),
    ...returnsOf(fund),
    ...themesOf(fund),
    ...riskFigures(fund),
    managers: `${fund.firm}投资管理有限公司`,
    custodian: chance.pick(['砚山证券托管部', '松庭银行']),
    profitDistribution: chance.pick([0, 1, 2]),
    minInvestAmount: leastAmount(fund),
    increaseAmount: 100_000,
    appendMinInvestAmount: 100_000,
    appendIncreaseAmount: 10_000,
    productFee: {
      sgFee: [
        { feeValue: '300万元以下', feeRate: '1.00%' },
        { feeValue: '300万元（含）以上', feeRate: '0.50%' },
      ],
      shFee: [
        { feeValue: '180天以内', feeRate: '1.50%' },
        { feeValue: '180天至365天', feeRate: '0.50%' },
        { feeValue: '365天以上', feeRate: '0' },
      ],
    },
    fixedOpenDate: '每月15日',
    canRedeem: 1,
    apply_time_describe: '开放日前第10至第3个交易日',
    open_day_describe: '每月15日',
    account_time_describe: '开放日后10个交易日内',
    redeemRemainderMarketValue: 1_000_000,
    redeemMinAmount: 10_000,
    fileList: documentsOf(fund),
    riskTips:
      '<p>风险提示：私募基金不承诺保本和最低收益，过往业绩不代表未来表现。投资者应当仔细阅读基金合同与风险揭示书，并根据自身的风险承受能力作出决定。</p>',
  }
}

export const privateQuestions = [
  ['什么时候能看到份额？', '份额确认日后的第二个交易日，可在持仓页面查看确认的份额。'],
  ['锁定期内可以赎回吗？', '锁定期内不能赎回。锁定期满后，可在产品开放日提交赎回申请。'],
  ['业绩报酬怎么收取？', '管理人对超过历史最高净值的收益部分计提业绩报酬，具体比例以基金合同为准。'],
].map(([title, content]) => ({ title, content }))
