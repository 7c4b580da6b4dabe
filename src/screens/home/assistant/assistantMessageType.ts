import type { AssistantSearchResult } from '@/core/requests/assistant'
import type { ManageSummaryRecord } from '@/core/requests/summaries'
import type { AssistantMessage } from '@/core/store/slices/assistantMessages'
import type { HotQuestion } from '@/core/store/slices/helpCenterMenuAndHotList'

/** The kinds of message in the assistant's chat. Each has its own form of `data`. */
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

type MessageData = {
  UserText: { text: string }
  UserHelp: object
  UserSearch: { keyword: string }
  SystemText: { text: string }
  SystemSearch: { searchData: AssistantSearchResult }
  SystemWeekSummary: { type: 'week' | 'month'; summaryData: ManageSummaryRecord | null }
  SystemHelp: { items: HotQuestion[] }
  SystemWelcome: object
}

/** A message with the type of its `data`, which the store and the history treat as unknown. */
export type ChatMessage = {
  [Type in keyof MessageData]: Omit<AssistantMessage, 'type' | 'data'> & { type: Type; data: MessageData[Type] }
}[keyof MessageData]
