import { type Navigation, returnToScreen } from '@/core/navigation'

export const ASSISTANT = 'Assistant'

export function pushToAssistantScreen(navigation: Navigation) {
  returnToScreen(navigation, ASSISTANT)
}
