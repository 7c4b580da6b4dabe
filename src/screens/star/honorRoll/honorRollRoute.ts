import { type Navigation, pushToScreen } from '@/core/navigation'

export const HONOR_ROLL = 'HonorRoll'

export function pushToHonorRollScreen(navigation: Navigation) {
  pushToScreen(navigation, HONOR_ROLL)
}
