import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToAuthorityScreen(navigation: Navigation) {
  pushToScreen(navigation, 'Authority')
}

export function pushToAuthorityDetailScreen(navigation: Navigation) {
  pushToScreen(navigation, 'AuthorityDetail')
}
