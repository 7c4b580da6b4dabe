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

/** The answers on each page of a customer's questions, kept on the phone. */
export type Drafts = {
  /** The parsed draft, or null if there is none. */
  read(page: Page): Promise<unknown>
  save(page: Page, text: string): void
}

/** A re-assessment begins with the plan's answers and ignores older drafts, except that of the existing cover. */
export function openDrafts(customerId: string, isRecheck: boolean): Drafts {
  const saved = new Set<Page>()
  return {
    async read(page) {
      if (isRecheck && page !== 'cover' && !saved.has(page)) return null
      const key = SecurityPlanDraftKeys[page]
      try {
        return JSON.parse(await getStorageItem({ key, params: { customerId }, defaultValue: 'null' }))
      } catch {
        return null // an entry that can't be read counts as none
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

/** Calls `restore` with the page's draft, if there is one, and from then on keeps every change of `value`. */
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
