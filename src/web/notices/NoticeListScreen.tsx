/*
 * Lists the notices page by page and opens the detail of the one pressed. `LoadMoreList` asks
 * `loadNotices` for each page, and the `newId` of a row becomes the `newsId` of the detail screen.
 */
import { Divider } from '@/components/Divider'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestNoticeList } from '@/core/requests/notices'
import { dimensions } from '@/res'
import { NoticeItemView } from './NoticeItemView'
import { pushToNoticDetailScreen } from './noticDetailRoute'
import { NOTICE_LIST } from './noticeListRoute'

/**
 * Keys join the id and the index, so a notice that turns up twice, say at 0 and 20, still gets two
 * different keys.
 */
function NoticeListScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold titleBar={{ title: '公告', bottomLine: true }}>
      <LoadMoreList
        onLoad={loadNotices}
        keyExtractor={({ newId }, index) => newId + index}
        ItemSeparatorComponent={Separator}
        renderFlatItem={({ item }) => (
          <NoticeItemView notice={item} onPress={() => pushToNoticDetailScreen(navigation, { newsId: item.newId })} />
        )}
      />
    </Scaffold>
  )
}

function loadNotices({ pageToLoad, pageSize }: PageLoad) {
  // Numbers are sent as texts: page 2 with 20 rows becomes "2" and "20".
  const params = { SUBCOLUMN_CODE: 'houseKeeperNotice', page: String(pageToLoad), rows: String(pageSize) }
  return requestNoticeList(params)
}

/**
 * Defined outside the screen, it stays the same component between renders, so separators aren't
 * mounted anew.
 */
const Separator = () => <Divider wingLeft={dimensions.h} />

export const STACK_CONFIG = { name: NOTICE_LIST, component: NoticeListScreen }
