import { pushTo } from '@/core/navigation'

export const SHARE_ASSISTANT = 'ShareAssistant'
export const pushToShareAssistantScreen = pushTo(SHARE_ASSISTANT)
