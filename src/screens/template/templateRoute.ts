import { type Navigation, pushToScreen } from '@/core/navigation'

export function pushToTemplateScreen(navigation: Navigation) {
  pushToScreen(navigation, 'Template')
}
