import { type Navigation, pushToScreen } from '@/core/navigation'

export const INDEX_VALUE = 'IndexValue'

export function pushToIndexValueScreen(navigation: Navigation) {
  pushToScreen(navigation, INDEX_VALUE)
}
