import { settings } from '@/platform/settings'

/** True if a text contains the link of a WeChat article, with or without other words. */
export const isArticleLink = (text: string) =>
  [...text.matchAll(/https?:\/\/([^/?#\s]+)/gi)].some(([, host]) => host === settings.weChat.articleHost)
