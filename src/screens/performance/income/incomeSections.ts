/*
 * Turns the flat fee detail of a month into titled sections of rows. Tables of label and field
 * name describe each layout, and read looks the fields up in the detail; sections applies it to a
 * whole table. Early months are built in earlyGroups instead, because their groups also have
 * totals, depend on permissions and take some products from the settings.
 */
import type { CommissionDetail } from '@/core/requests/income'
import type { Figure } from '@/platform/money'
import { settings } from '@/platform/settings'

export type FeeRow = { label: string; amount: Figure }
export type FeeSection = { title: string; rows: FeeRow[] }
/** A kind of business with its total. */
export type IncomeFeeGroup = FeeSection & { total: Figure }

type Fields = [label: string, field: string][]
/**
 * Field names are plain strings, so a misspelt one gives a row with an undefined amount. Rows keep
 * the order of the table.
 */
const read = (detail: CommissionDetail, fields: Fields): FeeRow[] =>
  fields.map(([label, field]) => ({ label, amount: detail[field] }))

const recentFields: [title: string, fields: Fields][] = [
  [
    '公募基金',
    [
      ['-服务费', 'fhjInvestServiceAmount'],
      ['-星级体系奖励', 'starSystemJl'],
      ['-补发服务费', 'addFee'],
      ['-其他', 'fundOther'],
    ],
  ],
  [
    '私募基金',
    [
      ['-首期服务费', 'simuSq'],
      ['-续期服务费', 'simuXq'],
      ['-补发服务费', 'simuBf'],
      ['-其他', 'simuOther'],
    ],
  ],
  ['方案奖励', [['-方案奖励', 'programeJl']]],
  [
    '总费用',
    [
      ['-总费用（税前）', 'fundServicePretax'],
      ['-税费', 'newTaxCommission'],
    ],
  ],
]

/**
 * Shared by the later layout and the early one: a row added or renamed here changes both.
 */
const portfolioFields: Fields = [
  ['Corvane平衡组合服务费', 'cvPhZhCommission'],
  ['Corvane全股策略服务费', 'cvQgZhCommission'],
  ['Corvane港股组合服务费', 'cvGgZhCommission'],
  ['Corvane稳健组合服务费', 'cvWjZhCommission'],
  ['Corvane进取组合服务费', 'cvJqZhCommission'],
  ['DunmoreAmbry组合服务费', 'dkYfZhCommission'],
]

/**
 * Has the same shape as recentFields but its own field names; the tax row is the one field that
 * both tables read.
 */
const laterFields: [title: string, fields: Fields][] = [
  [
    '公募基金',
    [
      ...portfolioFields,
      ['非货基服务费', 'fhjCommission'],
      ['公募补发服务费', 'addCommission'],
      ['其他', 'gmProgrameCommission'],
    ],
  ],
  [
    '私募基金',
    [
      ['服务费(D)', 'dsimuBeforeTax'],
      ['服务费(Z)', 'zsimuBeforeTax'],
      ['补发服务费', 'simuaddCommission'],
      ['其他', 'simuProgrameCommission'],
    ],
  ],
  ['税费', [['税费', 'newTaxCommission']]],
]

const sections = (detail: CommissionDetail, fields: typeof laterFields): FeeSection[] =>
  fields.map(([title, rows]) => ({ title, rows: read(detail, rows) }))

/** The server says whether a month's fees are shown in the new way. */
export const isRecent = (detail: CommissionDetail | null) => String(detail?.isUseNewData) === '1'
export const recentSections = (detail: CommissionDetail) => sections(detail, recentFields)
export const laterSections = (detail: CommissionDetail) => sections(detail, laterFields)

/**
 * The settings hold each product as field first and name second, the reverse of Fields, so the
 * pair is swapped here. A pair ['x', 'A'] becomes ['A服务费', 'x'].
 */
const productFields = (products: Fields): Fields => products.map(([field, name]) => [`${name}服务费`, field])

/** The fees of an early month. Two kinds of business are shown only to advisors who may sell them. */
export function earlyGroups(
  detail: CommissionDetail,
  permissions: { hasKqt: boolean; hasJjs: boolean },
): IncomeFeeGroup[] {
  // The total is a field of its own in the detail, not the sum of the rows, so a changed row
  // leaves it as it is.
  const group = (title: string, total: string, fields: Fields) => ({
    title,
    total: detail[total],
    rows: read(detail, fields),
  })
  const { exchange, partnerFunds } = settings.feeProducts
  const kqt = group('Tavric投服务费', 'kqtCommission', [
    ...productFields(exchange),
    ['税费', 'kqtTaxesCommission'],
    ['其他', 'kqtOtherCommission'],
  ])
  const fund = group('Tavric基金服务费', 'fundCommission', [
    ...portfolioFields,
    ['DunmoreSorrel组合服务费', 'dkAxZhCommission'],
    ['非货基服务费', 'fhjCommission'],
    ['货基服务费', 'hjCommission'],
    ...productFields(partnerFunds),
    ['税费', 'fundTaxesCommission'],
    ['其他', 'fundOther'],
  ])
  const sm = group('私募产品服务费', 'smCommission', [
    ['税前服务费', 'smFeeBeforeTax'],
    ['税费', 'smTaxesCommission'],
  ])
  const jjs = group('金交所产品服务费', 'jjsCommission', [
    ['税前服务费', 'jjsFeeBeforeTax'],
    ['税费', 'jjsTaxesCommission'],
  ])
  // The order is fixed and missing rights only leave gaps out: without either right the result is
  // fund and sm, with both it is kqt, fund, sm, jjs.
  return [...(permissions.hasKqt ? [kqt] : []), fund, sm, ...(permissions.hasJjs ? [jjs] : [])]
}
