import { pushTo } from '@/core/navigation'

export const pushToQAScreen = pushTo('QA')
