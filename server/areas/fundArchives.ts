/*
 * Answers the questions of a fund's archive page by reshaping data from the manager, paper and
 * report modules into the field names of each route. Most handlers first resolve fundCode to a
 * fund and then derive everything from it. Notice details are the exception: they are found by
 * notice id across both the existing and the new funds. Nothing is stored here.
 */
import { type Area, type Call, ok, page, refuse } from '../area'
import { day } from '../data/days'
import {
  currentTenures,
  describe,
  findManager,
  rankOf,
  type Tenure,
  tenureReturn,
  tenuresOf,
} from '../data/fundManagers'
import {
  benchmarkOf,
  dividendsOf,
  type FundNotice,
  findNotice,
  fullNameOf,
  goalOf,
  noticesOf,
  scopeOf,
  strategyOf,
} from '../data/fundPapers'
import { assetsOf, industriesOf, largestHoldings, reportDate } from '../data/fundReports'
import { findFund, funds, newFunds, type Product } from '../data/products'

/**
 * An unknown code ends the request here, so the handlers can use the result without a null check.
 */
const fundOf = ({ params }: Call): Product => findFund(params.fundCode) ?? refuse('未找到该基金')

/**
 * Joins the person's description with the figures of one tenure. The return covers this tenure in
 * this fund, not the manager's whole career.
 */
const incumbent = (fund: Product, tenure: Tenure) => {
  const { name, code, introduction, portrait } = describe(tenure.manager, fund.firm)
  return {
    fundFundmanager: name,
    personalCode: code,
    tenureStartDate: day(tenure.from),
    fundfundmanagerperiodreturn: tenureReturn(fund, tenure),
    fundManagerIntroduce: introduction,
    fundManagerHeadImg: portrait,
  }
}

const noticeText = ({ title, time, content }: FundNotice) => ({ infoTitle: title, infoPublDate: time, content })

/** The archive of a public fund: its managers, documents, holdings and dividends. */
export const area: Area = {
  rest: {
    '/fund/fundInfoCommonUsed/fundArchivesMessage': (call) => {
      const fund = fundOf(call)
      // The size is sent as text in units of 100 million with two decimals: 2,350,000,000 becomes
      // "23.50".
      return ok({
        fundFullName: fullNameOf(fund),
        fundSetupDate: day(fund.ageInDays),
        fundMgrcomp: `${fund.firm}管理有限公司`,
        fundCustodianbank: '长汀银行股份有限公司',
        fundAssetsScale: (fund.size / 1e8).toFixed(2),
        fundInvestobject: goalOf(fund),
        fundInvestconception: strategyOf(fund),
        fundInvestscope: scopeOf(fund),
        fundCompareStandard: benchmarkOf(fund),
      })
    },
    '/fund/fundInfoCommonUsed/fundManagerInfo': (call) => {
      const fund = fundOf(call)
      // The first list holds the present managers with portrait and return, the second the
      // succession with dates only. A tenure that still runs has until null and keeps a null end
      // date. The test is for null rather than for a falsy value, so that an until of 0 still
      // gives a date.
      return ok({
        incumbentManagerList: currentTenures(fund).map((tenure) => incumbent(fund, tenure)),
        managerList: tenuresOf(fund).map(({ manager, from, until }) => ({
          preManagerName: manager,
          tenureStartDate: day(from),
          tenureEndDate: until === null ? null : day(until),
        })),
      })
    },
    '/fund/fundInfoCommonUsed/fundManagerDetail': (call) => {
      // The fund is resolved first, so a bad fundCode is refused even if the manager's code is
      // known.
      const fund = fundOf(call)
      const manager = findManager(call.params.personalCode) ?? refuse('未找到该基金经理')
      // Prefers the tenure in the requested fund, compared by identity, so both modules must share
      // the same fund objects. If the manager doesn't run that fund, the first of their funds
      // stands in. The list must not be empty, or reading here.tenure fails.
      const here = manager.funds.find((managed) => managed.fund === fund) ?? manager.funds[0]!
      // The start date and return at the top belong to the tenure chosen above, while productList
      // covers all funds of the manager. Inside its callback, fund means the managed fund and
      // hides the requested one.
      return ok({
        preManagerName: manager.name,
        fundManagerHeadImg: manager.portrait,
        tenureStartDate: day(here.tenure.from),
        fundFundmanagerPeriodReturn: tenureReturn(here.fund, here.tenure),
        fundManagerIntroduce: manager.introduction,
        productList: manager.funds.map(({ fund, tenure }) => ({
          fundName: fund.name,
          fundCode: fund.code,
          tenureStartDate: day(tenure.from),
          fundFundmanagerPeriodReturn: tenureReturn(fund, tenure),
          typeRank: rankOf(fund, tenure).rank,
          typeNumber: rankOf(fund, tenure).of,
        })),
      })
    },
    '/fund/fundInfoCommonUsed/fundAssetInfo': (call) => {
      const fund = fundOf(call)
      // Both lists are dated with the same report date and built from entries of the same shape;
      // only the field names differ.
      return ok({
        assetDist: {
          assertDate: reportDate(),
          assetList: assetsOf(fund).map(({ name, value, part }) => ({
            industryType: name,
            prtValue: value,
            prtToNav: part,
          })),
        },
        industryConf: {
          industryDate: reportDate(),
          industryList: industriesOf(fund).map(({ name, value, part }) => ({
            industryName: name,
            industryValue: value,
            industryPercentToNav: part,
          })),
        },
      })
    },
    '/fund/fundInfoCommonUsed/fundStockBondInfo': (call) => {
      const { stocks, bonds } = largestHoldings(fundOf(call))
      // Stocks report their price change as well, bonds only their share of the net assets.
      return ok({
        stockInfo: {
          stockDate: reportDate(),
          stockList: stocks.map(({ name, code, change, part }) => ({
            stockName: name,
            stockCode: code,
            riseFall: change,
            stockPercentToNav: part,
          })),
        },
        bondInfo: {
          bondDate: reportDate(),
          bondList: bonds.map(({ name, code, part }) => ({ bondName: name, bondCode: code, bondPercentToNav: part })),
        },
      })
    },
    '/fund/fundInfoCommonUsed/queryFundDividendInfo': (call) => {
      // Only the amount gets a new name; the dates pass through under the names that dividendsOf
      // gives them.
      const rows = dividendsOf(fundOf(call)).map(({ amount, ...dates }) => ({ ...dates, unitDividendAmount: amount }))
      // This route calls its paging parameters currPage and pageSize, whereas page is given page
      // and rows. A small call with the translated names is therefore built instead of passing on
      // the original.
      return ok(page({ params: { page: call.params.currPage ?? '', rows: call.params.pageSize ?? '' } }, rows))
    },

    '/fund/jy/notice/findNoticeList': (call) => {
      const { noticeType } = call.params
      // Type "0" lets all notices through; other values must equal the notice's type exactly.
      // Filtering comes before paging, so that the total counts only the chosen notices.
      const chosen = noticesOf(fundOf(call)).filter(({ type }) => noticeType === '0' || type === noticeType)
      const rows = chosen.map(({ id, title, time }) => ({ noticeId: id, infoTitle: title, infoPublDate: time }))
      return ok(page(call, rows))
    },
    '/fund/jy/notice/findNoticeDetail': ({ params }) =>
      ok(noticeText(findNotice(params.noticeId, [...funds, ...newFunds]) ?? refuse('公告不存在'))),
    '/fund/jy/notice/findOutlineInfo': (call) => {
      const fund = fundOf(call)
      // The outline is composed from the same goal, scope and benchmark functions as the archive
      // message, so the two agree. Sections are separated by a blank line, a heading from its body
      // by a single line break.
      return ok({
        infoTitle: `${fund.name}基金产品资料概要`,
        infoPublDate: `${day(45)} 00:00:00`,
        content: [
          '本概要提供本基金的重要信息，是招募说明书的一部分。\n作出投资决定前，请阅读完整的招募说明书等销售文件。',
          `一、产品概况\n基金简称    ${fund.name}\n基金代码    ${fund.code}\n基金管理人  ${fund.firm}管理有限公司\n基金经理    ${fund.manager}\n合同生效日  ${day(fund.ageInDays)}`,
          `二、投资目标\n    ${goalOf(fund)}`,
          `三、投资范围\n    ${scopeOf(fund)}`,
          `四、业绩比较基准\n    ${benchmarkOf(fund)}`,
        ].join('\n\n'),
      })
    },
  },
}
