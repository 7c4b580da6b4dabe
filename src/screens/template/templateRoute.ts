/*
 * Makes the function that opens the screen registered as 'Template'.
 */
import { pushTo } from '@/core/navigation'

export const pushToTemplateScreen = pushTo('Template')
