/*
 * Defines the figures by which range lists can be sorted and turns them into filter lists and a
 * starting order. The codes and the order of each list equal those in codes.ts. A rule's position
 * matters: the first is the default, and the rest appear in the filter in the order given.
 */
import type { FilterList, FilterOption } from '@/components/FilterBar'
import { LoginPermissionType } from '@/core/requests/dashboard'
import type { RangeSort } from '@/core/requests/manageRange'

const stock = { title: '存量规模', value: '1' }
const newAmount = { title: '当月新增投资规模', value: '2' }
const friends = { title: '存量客户数', value: '3' }
const newFriends = { title: '月新增投资非货基客户数', value: '4' }
const teams = { title: '所辖团队数量', value: '5' }
const stars = { title: '所辖星级财顾数量', value: '6' }
const completion = { title: '目标完成度', value: '7' }
const contribution = { title: '贡献占比', value: '8' }

// What the servers can sort each list by; a list begins with the first.
export const AREA_SORT_RULES = [stock, newAmount, friends, newFriends, teams, stars]
/**
 * Starts with the two rates, so the default sort rule is '7' rather than '1'.
 */
export const CONSULT_SORT_RULES = [completion, contribution, teams, stars, stock, friends, newAmount, newFriends]
export const WEALTH_SORT_RULES = [stock, newAmount]
const LEADER_TEAM_SORT_RULES = [stock, friends, newAmount, newFriends]
const ADVISOR_TEAM_SORT_RULES = [stock, newAmount]
/**
 * Compares with FZR alone; null and other roles get the two rules for advisors.
 */
export const teamSortRules = (permission: LoginPermissionType | null) =>
  permission === LoginPermissionType.FZR ? LEADER_TEAM_SORT_RULES : ADVISOR_TEAM_SORT_RULES

const SORT_ORDERS = [
  { title: '从多到少', value: '1' },
  { title: '从少到多', value: '2' },
]

/**
 * For WEALTH_SORT_RULES this gives '1' for both fields: by 存量规模, from high to low. The list must
 * have at least one rule.
 */
export const firstSort = (rules: FilterOption[]): RangeSort => ({ sortRule: rules[0]!.value, sortOrder: '1' })

export const sortLists = (rules: FilterOption[]): FilterList<keyof RangeSort>[] => [
  { field: 'sortRule', options: rules },
  { field: 'sortOrder', options: SORT_ORDERS },
]
