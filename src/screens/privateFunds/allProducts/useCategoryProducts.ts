import { useEffect, useState } from 'react'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import { requestPrivateCategoryProducts } from '@/core/requests/privateProducts'
import { useLoad } from '@/core/useLoad'

/** When several filters are tried quickly, only the last one is loaded. In milliseconds. */
const PAUSE = 500

/** The products of a category, or of the whole root without one. */
export function useCategoryProducts(rootId: string, childId: string | null) {
  const choice = `${rootId} ${childId}`
  const [settled, setSettled] = useState(choice)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(choice), PAUSE)
    return () => clearTimeout(timer)
  }, [choice])

  return useLoad(
    async () => {
      const params = childId === null ? { rootCategoryId: rootId } : { currentCategoryId: childId }
      const products = await requestPrivateCategoryProducts(params)
      if (!products) throw new Error(NETWORK_BUSYNESS)
      return products
    },
    settled === choice ? choice : null,
  )
}
