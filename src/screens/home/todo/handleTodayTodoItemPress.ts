import type { Navigation } from '@/core/navigation'
import { trackAssistantTodo } from '@/platform/trackers'
import { assistantBusinessHandle } from '../assistant/assistantBusinessHandle'
import { todayTodoKinds } from './todayTodo'

/** Opens the screen behind a todo, which is known by its title. */
export function handleTodayTodoItemPress(navigation: Navigation, title: string) {
  trackAssistantTodo({ click_title: title })
  const kind = todayTodoKinds.find((each) => each.title === title)
  if (kind) assistantBusinessHandle(navigation, kind.action)
}
