import { type Navigation, pushToScreen } from '@/core/navigation'

export const LONG_IMAGE = 'LongImage'

export type LongImageRouteParams = { title?: string; imageUri: string }

export function pushToLongImageScreen(navigation: Navigation, params: LongImageRouteParams) {
  pushToScreen(navigation, LONG_IMAGE, params)
}
