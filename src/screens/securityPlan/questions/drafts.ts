import { useEffect, useEffectEvent, useState } from 'react'
import { getStorageItem, setStorageItem } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { logger } from '@/platform/logger'

const SecurityPlanDraftKeys = {
  members: StorageKeys.VQPlanCustomerBaseInfo,
  cover: StorageKeys.VQPlanCustomerGuarantee,
  inputAndOutput: StorageKeys.VQPlanCustomerInpoutAndOutput,
  familyEconomicDuty: StorageKeys.VQPlanCustomerFamilyEconoDuty,
}
type Page = keyof typeof SecurityPlanDraftKeys

/** What was entered on each page of a customer's questions, kept on the phone. */
export type Drafts = {
  /** What `JSON.parse` makes of it, or null. */
  read(page: Page): Promise<unknown>
  save(page: Page, text: string): void
}

/** A re-assessment begins with the answers of the plan. Only what is entered in it comes back, and the cover at once. */
export function openDrafts(customerId: string, isRecheck: boolean): Drafts {
  const saved = new Set<Page>()
  return {
    async read(page) {
      if (isRecheck && page !== 'cover' && !saved.has(page)) return null
      const key = SecurityPlanDraftKeys[page]
      try {
        return JSON.parse(await getStorageItem({ key, params: { customerId }, defaultValue: 'null' }))
      } catch {
        return null // an entry that can't be read says as little as none
      }
    },
    save(page, value) {
      saved.add(page)
      setStorageItem({ key: SecurityPlanDraftKeys[page], params: { customerId }, value }).catch((error) =>
        logger('SecurityPlan', 'draft not kept', error),
      )
    },
  }
}

/** Hands the page its draft once, if there is one, and from then on keeps every change of `value`. */
export function useDraft(drafts: Drafts, page: Page, value: unknown, restore: (draft: object) => void) {
  const [isRead, setIsRead] = useState(false)
  const handOver = useEffectEvent(restore)
  useEffect(() => {
    let isOpen = true
    void drafts.read(page).then((draft) => {
      if (!isOpen) return
      if (draft && typeof draft === 'object') handOver(draft)
      setIsRead(true)
    })
    return () => {
      isOpen = false
    }
  }, [drafts, page])

  const text = JSON.stringify(value)
  useEffect(() => {
    if (isRead) drafts.save(page, text)
  }, [drafts, page, text, isRead])
}
