import { settings } from '@/platform/settings'

/** Whether a text has the link of an article in WeChat; other words may stand around it. */
export const isArticleLink = (text: string) => text.includes('http') && text.includes(settings.weChat.articleHost)
