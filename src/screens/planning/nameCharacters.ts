// Latin, Chinese and Japanese with their punctuation; no emoji and other pictures.
const FOREIGN =
  /[^\r\n\u0020-\u007E\u0080-\u009F\u00A0-\u00BE\u2000-\u201F\u2022\u2026\u20AC\u2E80-\uA4CF\uF900-\uFAFF\uFE30-\uFE4F\uFF00-\uFFEF]/g

/** The typed text without the characters that names can't have. */
export const nameInput = (text: string) => text.replace(FOREIGN, '')

export const MAX_NAME_LENGTH = 13
