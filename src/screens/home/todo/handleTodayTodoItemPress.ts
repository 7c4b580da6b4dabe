import type { Navigation } from '@/core/navigation'
import { trackAssistantTodo } from '@/platform/trackers'
import { assistantBusinessHandle } from '../assistant/assistantBusinessHandle'
import type { TodayTodoItem } from './todayTodo'

export function handleTodayTodoItemPress(navigation: Navigation, { title, action }: TodayTodoItem) {
  trackAssistantTodo({ click_title: title })
  assistantBusinessHandle(navigation, action)
}
