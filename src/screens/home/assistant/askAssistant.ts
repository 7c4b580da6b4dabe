/*
 * Puts the user's question in the chat, asks the server and answers with a further message. The
 * question that was sent serves as the handle for the rest: its time says which message stops
 * loading, and its presence in the store shows that the same visit is still on.
 */
import { toastError } from '@/core/http/toasts'
import { requestAssistantSearch } from '@/core/requests/assistant'
import { requestHotQuestionList } from '@/core/requests/helpCenter'
import { configAssitantState, sendAssitantMessage } from '@/core/store/refresh'
import type { AssistantMessage } from '@/core/store/slices/assistantMessages'
import { store } from '@/core/store/store'
import { searchedText } from '@/platform/pastedNumber'
import { AssistantMessageType } from './assistantMessageType'

/** The assistant shows its spinner for so long before it says that nothing was found. */
const PATIENCE = 5000

const NOTHING_FOUND = {
  type: AssistantMessageType.SystemText,
  data: { text: '抱歉，暂无搜索结果，换个关键词试试。' },
}

/** False once the advisor has left the assistant: the next visit begins with an empty chat. */
const isOpen = (question: AssistantMessage) => store.getState().assistantMessages.includes(question)

export async function askForHelp() {
  const question = sendAssitantMessage({ type: AssistantMessageType.UserHelp, loading: true })
  // A failure becomes null and takes the delayed path below. An empty list is truthy, so it still
  // counts as an answer.
  const items = await requestHotQuestionList().catch(() => null)
  if (items) {
    configAssitantState(question.time, 'content')
    if (isOpen(question)) sendAssitantMessage({ type: AssistantMessageType.SystemHelp, data: { items } })
    return
  }
  // The wait begins once the request has failed: a failure after 2 seconds is told after 7.
  setTimeout(() => {
    if (!isOpen(question)) return
    configAssitantState(question.time, 'error')
    sendAssitantMessage(NOTHING_FOUND)
  }, PATIENCE)
}

/** Looks for friends and private funds. */
export async function askForSearch(keyword: string) {
  const question = sendAssitantMessage({ type: AssistantMessageType.UserSearch, data: { keyword }, loading: true })
  try {
    const searchData = await requestAssistantSearch(searchedText(keyword))
    const { customerList, privateProductList } = searchData
    // A hit in either list is enough: 0 friends and 2 funds count as found.
    const isFound = customerList.length + privateProductList.length > 0
    if (!isOpen(question)) return
    sendAssitantMessage(isFound ? { type: AssistantMessageType.SystemSearch, data: { searchData } } : NOTHING_FOUND)
  } catch (error) {
    if (isOpen(question)) toastError(error)
  }
  // Reached after a reply and after an error alike, so the spinner stops in both cases. The early
  // return skips it because the question has then left the store.
  configAssitantState(question.time, 'content')
}
