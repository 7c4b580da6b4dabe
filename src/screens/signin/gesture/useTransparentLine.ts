import { useEffect, useState } from 'react'
import { getStorageFlag } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'

/** Whether the advisor wants the strokes on a pad hidden. */
export function useTransparentLine(): boolean {
  const [isTransparent, setIsTransparent] = useState(false)
  useEffect(() => {
    void getStorageFlag({ key: StorageKeys.GesturePathVisibility, autoWithUserId: true, defaultValue: true }).then(
      (isVisible) => setIsTransparent(!isVisible),
    )
  }, [])
  return isTransparent
}
