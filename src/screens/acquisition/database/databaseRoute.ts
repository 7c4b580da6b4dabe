import { type Navigation, pushToScreen } from '@/core/navigation'

export const DATABASE = 'Database'

export function pushToDatabaseScreen(navigation: Navigation) {
  pushToScreen(navigation, DATABASE)
}
