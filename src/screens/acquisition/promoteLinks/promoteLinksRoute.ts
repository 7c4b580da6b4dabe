import { type Navigation, pushToScreen } from '@/core/navigation'

export type PromoteLinksParams = { type?: 'link' | 'setting' }

export function pushToPromoteLinksScreen(navigation: Navigation, params: PromoteLinksParams) {
  pushToScreen(navigation, 'PromoteLinks', params)
}
