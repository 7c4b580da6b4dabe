import { type Navigation, returnToScreen } from '@/core/navigation'
import type { TodayTodoCounts } from '@/core/requests/assistant'

export const ASSISTANT = 'Assistant'

/** What waits for the advisor today, as the home tab knows it. */
export type AssistantParams = { todos: TodayTodoCounts | null }

export function pushToAssistantScreen(navigation: Navigation, params: AssistantParams) {
  returnToScreen(navigation, ASSISTANT, params)
}
