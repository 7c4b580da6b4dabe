import { useRef, useState } from 'react'
import { historyIdOf, loadHistoryFormTable } from '@/core/assistantHistory'
import { type AssistantMessage, concatAssistantMessages } from '@/core/store/slices/assistantMessages'
import { store } from '@/core/store/store'

const shownMessages = () => store.getState().assistantMessages

const isSame = (one: AssistantMessage) => (other: AssistantMessage) =>
  one.time === other.time && one.type === other.type

/** Adds the ten messages before those that are shown. */
async function addOlderMessages() {
  // The newest messages may not be stored yet.
  const oldestStored = shownMessages().findLast((message) => historyIdOf(message) !== null)
  const page = await loadHistoryFormTable(oldestStored && historyIdOf(oldestStored)).catch(() => null)
  store.dispatch(concatAssistantMessages(page?.filter((row) => !shownMessages().some(isSame(row)))))
}

/** The link that loads earlier messages. It works once a visit. */
export function useHistory() {
  const [link, setLink] = useState<'shown' | 'loading' | 'gone'>('shown')
  const isBusy = useRef(false)
  const load = async () => {
    if (isBusy.current) return
    isBusy.current = true
    setLink('loading')
    await addOlderMessages()
    isBusy.current = false
    setLink('gone')
  }
  return { link, load }
}
