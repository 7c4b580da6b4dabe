import { settings } from '@/platform/settings'

/** Whether a text has the link of an article in WeChat; other words may stand around it. */
export const isArticleLink = (text: string) =>
  [...text.matchAll(/https?:\/\/([^/?#\s]+)/gi)].some(([, host]) => host === settings.weChat.articleHost)
