import { type Navigation, pushToScreen } from '@/core/navigation'

export const SHARE_ASSISTANT = 'ShareAssistant'

export function pushToShareAssistantScreen(navigation: Navigation) {
  pushToScreen(navigation, SHARE_ASSISTANT)
}
