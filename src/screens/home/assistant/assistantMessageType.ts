/** What a message of the assistant's chat is; its `data` depends on it. */
export const AssistantMessageType = {
  UserText: 'UserText',
  UserHelp: 'UserHelp',
  UserSearch: 'UserSearch',
  SystemText: 'SystemText',
  SystemSearch: 'SystemSearch',
  SystemWeekSummary: 'SystemWeekSummary',
  SystemHelp: 'SystemHelp',
  SystemWelcome: 'SystemWelcome',
} as const
export type AssistantMessageType = (typeof AssistantMessageType)[keyof typeof AssistantMessageType]
