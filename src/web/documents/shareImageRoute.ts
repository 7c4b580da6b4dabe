import { type Navigation, pushToScreen } from '@/core/navigation'

export const SHARE_IMAGE = 'ShareImage'

export type ShareImageRouteParams = { title?: string; imageUri: string }

export function pushToShareImageScreen(navigation: Navigation, params: ShareImageRouteParams) {
  pushToScreen(navigation, SHARE_IMAGE, params)
}
