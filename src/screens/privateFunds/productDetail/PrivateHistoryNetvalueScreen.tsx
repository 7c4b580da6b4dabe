/*
 * Lists a fund's net values page by page as the user scrolls. LoadMoreList decides which page to
 * ask for and calls load, which turns that into a request and hands the page back.
 */
import { useState } from 'react'
import { Divider } from '@/components/Divider'
import { AllLoadType, LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestPrivateProductPerformance } from '@/core/requests/privatePerformance'
import { NetValueHead, NetValueRow } from './historyRows'
import { PRIVATE_HISTORY_NETVALUE, type PrivateHistoryNetvalueParams } from './privateHistoryRoutes'
import { wholeHistory } from './useQueryHistoryPerformance'

function PrivateHistoryNetvalueScreen({ route }: ScreenProps<PrivateHistoryNetvalueParams>) {
  const { productId, tabIndex } = route.params
  // Keeps the column heads off the screen until a first page has arrived. It never goes back to
  // false, so later loads don't make them flicker.
  const [hasLoaded, setHasLoaded] = useState(false)

  const load = async ({ pageToLoad, pageSize }: PageLoad) => {
    // The paging fields travel as strings: page 2 with the list's size of 20 becomes '2' and '20'.
    const question = { productId, PAGE_NO: String(pageToLoad), PAGE_SIZE: String(pageSize) }
    // wholeHistory gets the tab index from the detail page, so this list covers the same period as
    // the preview there. A rejected request leaves before the next line, and the heads stay
    // hidden.
    const page = await requestPrivateProductPerformance({ ...question, ...wholeHistory(tabIndex) })
    setHasLoaded(true)
    return page
  }
  return (
    <Scaffold titleBar={{ title: '历史净值', bottomLine: true }}>
      {hasLoaded && <NetValueHead />}
      <LoadMoreList
        addBottomLine
        onLoad={load}
        pageSize={20}
        allLoadType={AllLoadType.WithoutTotal}
        keyExtractor={({ valueDate }) => String(valueDate)}
        ItemSeparatorComponent={Divider}
        renderFlatItem={({ item }) => <NetValueRow {...item} />}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: PRIVATE_HISTORY_NETVALUE, component: PrivateHistoryNetvalueScreen }
