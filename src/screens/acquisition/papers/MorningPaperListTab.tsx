import { Divider } from '@/components/Divider'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { type PaperItem, PaperView } from '@/components/PaperView'
import { withLoadMoreRequest } from '@/core/cache/requestCache'
import type { Navigation } from '@/core/navigation'
import type { PagedRows } from '@/core/query/queryClient'
import { countReading } from '@/core/requests/materialRecord'
import { type Reply, readTexts, toPage } from '@/core/requests/requestData'
import { trackHomeNerita } from '@/platform/trackers'
import { dimensions } from '@/res'
import { pushToMorningNewsWeb } from '@/web/fixedPages'

type Paper = PaperItem & { id: string }
type PaperReply = { data?: PagedRows<Reply<'articleId' | 'content' | 'pushDate'>> | null }

export function MorningPaperListRoute({ navigation }: { navigation: Navigation }) {
  const load = (page: PageLoad<Paper>) =>
    withLoadMoreRequest<Paper, PaperReply>(
      {
        path: '/clsNews/listNews',
        params: { page: page.pageToLoad, rows: page.pageSize },
        useCommomRequest: true,
        formatOnSuccessParams: ({ data }) =>
          toPage(data ?? null, (row) => {
            const paper = readTexts(row, ['articleId', 'content', 'pushDate'])
            return { id: paper.articleId, title: paper.content, date: paper.pushDate, category: 'Tavric早报' }
          }),
        cacheableDecider: ({ pageToLoad }) => (pageToLoad === 1 ? 'enable' : 'none'),
      },
      page,
    )
  const open = ({ id }: Paper) => {
    countReading(id, '1')
    pushToMorningNewsWeb(navigation, { id })
  }
  return (
    <LoadMoreList
      pageSize={20}
      onLoad={load}
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={Line}
      renderFlatItem={({ item }) => (
        <PaperView
          item={item}
          onPress={open}
          onTrack={({ dateTitle, contentTitle }) =>
            trackHomeNerita({ home_nerita_title: dateTitle, home_nerita_subtitle: contentTitle })
          }
        />
      )}
    />
  )
}

const Line = () => <Divider wingHorizontal={dimensions.h} />
