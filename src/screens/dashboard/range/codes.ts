/*
 * Holds the codes that range screens exchange with the servers, and builds the sort filters from
 * them. A rule list goes through firstSort to give the initial order and through sortLists to give
 * the filter bar its two lists. Titles are for display, while the values are what ends up in a
 * RangeSort.
 */
import type { FilterList, FilterOption } from '@/components/tabs/FilterBar'
import { LoginPermissionType } from '@/core/requests/dashboard'
import type { RangeSort } from '@/core/requests/manageRange'

/** The kind of person whose trend is shown. */
export const DashItemType = { WEALTH_ADVISOR: 'wealth_advisor', INVEST_ADVISOR: 'invest_advisor' } as const

/** The servers' codes for the figure by which a list is sorted. */
const SortRuleType = {
  StockSize: { title: '存量规模', value: '1' },
  MonthNewlyInvestScale: { title: '当月新增投资规模', value: '2' },
  StockCustomer: { title: '存量客户数', value: '3' },
  MonthNewlyCustomer: { title: '月新增投资非货基客户数', value: '4' },
  TeamsNum: { title: '所辖团队数量', value: '5' },
  StarAdvisorsNum: { title: '所辖星级财顾数量', value: '6' },
  TargetCompletion: { title: '目标完成度', value: '7' },
  ContributionProp: { title: '贡献占比', value: '8' },
}

// The first rule of each list is the one it begins with.
export const AREA_SORT_RULES = [
  SortRuleType.StockSize,
  SortRuleType.MonthNewlyInvestScale,
  SortRuleType.StockCustomer,
  SortRuleType.MonthNewlyCustomer,
  SortRuleType.TeamsNum,
  SortRuleType.StarAdvisorsNum,
]
/**
 * Begins with 目标完成度, so this list first asks for sortRule '7', unlike the others here, which begin
 * with '1'.
 */
export const CONSULT_SORT_RULES = [
  SortRuleType.TargetCompletion,
  SortRuleType.ContributionProp,
  SortRuleType.TeamsNum,
  SortRuleType.StarAdvisorsNum,
  SortRuleType.StockSize,
  SortRuleType.StockCustomer,
  SortRuleType.MonthNewlyInvestScale,
  SortRuleType.MonthNewlyCustomer,
]
export const WEALTH_SORT_RULES = [SortRuleType.StockSize, SortRuleType.MonthNewlyInvestScale]
/**
 * The same array as WEALTH_SORT_RULES, not a copy, so an edit there also changes the team filters
 * of roles other than FZR.
 */
const ADVISOR_TEAM_SORT_RULES = WEALTH_SORT_RULES
const LEADER_TEAM_SORT_RULES = [
  SortRuleType.StockSize,
  SortRuleType.StockCustomer,
  SortRuleType.MonthNewlyInvestScale,
  SortRuleType.MonthNewlyCustomer,
]
/**
 * Null counts as a role other than FZR and gets the two shorter rules.
 */
export const teamSortRules = (permission: LoginPermissionType | null) =>
  permission === LoginPermissionType.FZR ? LEADER_TEAM_SORT_RULES : ADVISOR_TEAM_SORT_RULES

/**
 * The same digits also occur as sort rules and client types, so a value has a meaning only
 * together with its field: '1' is descending here but 存量规模 in sortRule.
 */
const SortOrderType = { DescendingOrder: '1', AscendingOrder: '2' }
const SORT_ORDERS = [
  { title: '从多到少', value: SortOrderType.DescendingOrder },
  { title: '从少到多', value: SortOrderType.AscendingOrder },
]

/**
 * CONSULT_SORT_RULES gives { sortRule: '7', sortOrder: '1' }. An empty list would throw here, as
 * the `!` only silences the type check.
 */
export const firstSort = (rules: FilterOption[]): RangeSort => ({
  sortRule: rules[0]!.value,
  sortOrder: SortOrderType.DescendingOrder,
})

/**
 * The field names are keys of RangeSort, which lets a filter's answer be written straight into the
 * sort state.
 */
export const sortLists = (rules: FilterOption[]): FilterList<keyof RangeSort>[] => [
  { field: 'sortRule', options: rules },
  { field: 'sortOrder', options: SORT_ORDERS },
]

/** The kind of funds that a client holds in large amounts. */
export const SuperClientType = { None: '', MutualFund: '1', PrivateFund: '2' } as const
/**
 * The union of the object's values, under the same name, so that one import serves as value and
 * type.
 */
export type SuperClientType = (typeof SuperClientType)[keyof typeof SuperClientType]

/**
 * A lookup with one label for each type; '1' gives 公募. A new entry in SuperClientType needs a
 * label here too.
 */
export const getClientSortTypeDesc = (type: SuperClientType) => ({ '': '全部', '1': '公募', '2': '私募' })[type]
