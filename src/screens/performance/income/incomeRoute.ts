import { type Navigation, pushToScreen } from '@/core/navigation'

export const INCOME = 'Income'

export function pushToIncomeScreen(navigation: Navigation) {
  pushToScreen(navigation, INCOME)
}
