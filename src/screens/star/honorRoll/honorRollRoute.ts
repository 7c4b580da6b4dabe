/*
 * Ties a route name to the function that pushes its screen.
 */
import { pushTo } from '@/core/navigation'

export const HONOR_ROLL = 'HonorRoll'
export const pushToHonorRollScreen = pushTo(HONOR_ROLL)
