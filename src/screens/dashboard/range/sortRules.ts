import type { FilterList, FilterOption } from '@/components/FilterBar'
import { LoginPermissionType } from '@/core/requests/dashboard'
import type { RangeSort } from '@/core/requests/manageRange'

const rules = {
  stock: { title: '存量规模', value: '1' },
  newAmount: { title: '当月新增投资规模', value: '2' },
  friends: { title: '存量客户数', value: '3' },
  newFriends: { title: '月新增投资非货基客户数', value: '4' },
  teams: { title: '所辖团队数量', value: '5' },
  stars: { title: '所辖星级财顾数量', value: '6' },
  completion: { title: '目标完成度', value: '7' },
  contribution: { title: '贡献占比', value: '8' },
}
const { stock, newAmount, friends, newFriends, teams, stars, completion, contribution } = rules

// What the servers can sort each list by; a list begins with the first.
export const areaRules = [stock, newAmount, friends, newFriends, teams, stars]
export const consultantRules = [completion, contribution, teams, stars, stock, friends, newAmount, newFriends]
export const wealthRules = [stock, newAmount]
export const teamRules = (permission: LoginPermissionType | null) =>
  permission === LoginPermissionType.FZR ? [stock, friends, newAmount, newFriends] : [stock, newAmount]

const orders = [
  { title: '从多到少', value: '1' },
  { title: '从少到多', value: '2' },
]

export const firstSort = (rules: FilterOption[]): RangeSort => ({ sortRule: rules[0]!.value, sortOrder: '1' })

export const sortLists = (rules: FilterOption[]): FilterList<keyof RangeSort>[] => [
  { field: 'sortRule', options: rules },
  { field: 'sortOrder', options: orders },
]
