import { useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import type { FooterType } from '@/components/lists/footerType'
import { type AccessRecord, requestVisitorDetailByCus } from '@/core/requests/customerDetail'
import type { Page } from '@/core/requests/requestData'
import { logger } from '@/platform/logger'
import type { Friend } from './useCustomerDetail'

const PAGE_SIZE = 10

/** What the friend has opened of the advisor's material. Further pages come when the screen is scrolled to its end. */
export function useAccessRecords({ userId, idCardNo, view }: Friend) {
  const [records, setRecords] = useState<AccessRecord[]>([])
  const [footType, setFootType] = useState<FooterType>('done')
  // Scrolling reports faster than the screen draws.
  const paging = useRef({ pages: 0, rows: 0, canLoad: false, isAtEnd: false })

  const requestPage = (page: number) =>
    requestVisitorDetailByCus({
      PAGE_NO: String(page),
      PAGE_SIZE: String(PAGE_SIZE),
      CUSTOMER_USER_ID: userId,
      CUSTOMER_IDCARD_NO: idCardNo,
      TOUGU_CUSTOMER_VIEW: view,
    })

  /** The friend is shown without the records too. */
  const requestFirstPage = () =>
    requestPage(1).catch((error): Page<AccessRecord> => {
      logger('CustomerDetail', 'no access records', error)
      return { total: 0, rows: [] }
    })

  const showPage = ({ total, rows }: Page<AccessRecord>) => {
    const { current } = paging
    current.pages += 1
    current.rows += rows.length
    current.canLoad = rows.length > 0 && current.rows < total
    setRecords((shown) => [...shown, ...rows])
    setFootType(current.canLoad ? 'none' : 'done')
  }

  const loadMore = async () => {
    paging.current.canLoad = false
    setFootType('loading')
    try {
      showPage(await requestPage(paging.current.pages + 1))
    } catch (error) {
      logger('CustomerDetail', 'no further access records', error)
      paging.current.canLoad = true
      setFootType('none')
    }
  }

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent
    const wasAtEnd = paging.current.isAtEnd
    const isAtEnd = Math.round(contentOffset.y + layoutMeasurement.height) >= Math.round(contentSize.height)
    paging.current.isAtEnd = isAtEnd
    // Only on arriving: whoever rests at the end after a failure would ask the server again and again.
    if (isAtEnd && !wasAtEnd && paging.current.canLoad) void loadMore()
  }

  return { records, footType, onScroll, requestFirstPage, showPage }
}
