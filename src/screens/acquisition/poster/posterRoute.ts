import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToPosterScreen(navigation: Navigation) {
  pushToScreen(navigation, 'Poster')
}
