import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { AllLoadType } from '@/components/lists/pagedList'
import { type PageLoad, usePagedList } from '@/components/lists/usePagedList'
import { requestVisitorDetailByCus } from '@/core/requests/customerDetail'
import type { Friend } from './useCustomerDetail'

const RULES = { firstPageNum: 1, pageSize: 10, maxPageNum: 1, allLoadType: AllLoadType.Default }

/** The advisor's material that the friend has opened. More pages are loaded when the screen is scrolled to its end. */
export function useAccessRecords({ userId, idCardNo, view }: Friend) {
  const onLoad = ({ pageToLoad, pageSize }: PageLoad) =>
    requestVisitorDetailByCus({
      PAGE_NO: String(pageToLoad),
      PAGE_SIZE: String(pageSize),
      CUSTOMER_USER_ID: userId,
      CUSTOMER_IDCARD_NO: idCardNo,
      TOUGU_CUSTOMER_VIEW: view,
    })
  const { list, reload, loadMore } = usePagedList({ ...RULES, autoLoad: true, onLoad })

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent
    const isAtEnd = Math.round(contentOffset.y + layoutMeasurement.height) >= Math.round(contentSize.height)
    if (isAtEnd) loadMore(false)
  }
  return { ...list, reload: () => reload(false), loadMore: () => loadMore(true), onScroll }
}

export type AccessRecords = ReturnType<typeof useAccessRecords>
