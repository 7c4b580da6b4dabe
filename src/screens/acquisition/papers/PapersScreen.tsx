import { Divider } from '@/components/Divider'
import { LoadMoreList, type PageLoad } from '@/components/LoadMoreList'
import { type PaperItem, PaperView } from '@/components/PaperView'
import { Scaffold } from '@/components/Scaffold'
import { withLoadMoreRequest } from '@/core/cache/requestCache'
import type { ScreenProps } from '@/core/navigation'
import type { PagedRows } from '@/core/query/queryClient'
import { readMaterialRecord } from '@/core/requests/materialRecord'
import { type Reply, readTexts, toPage } from '@/core/requests/requestData'
import { trackHomeNerita } from '@/platform/trackers'
import { dimensions } from '@/res'
import { pushToMorningNewsWeb } from '@/web/fixedPages'
import { pushToMarketingCluesScreen } from '../marketingClues/marketingCluesRoute'
import { PAPERS, type PapersParams } from './papersRoute'

type Paper = PaperItem & { id: string }
type PaperReply = { data?: PagedRows<Reply<'articleId' | 'content' | 'pushDate'>> | null }

/** The company's morning papers. */
function PapersScreen({ navigation }: ScreenProps<PapersParams>) {
  const load = (page: PageLoad<Paper>) =>
    withLoadMoreRequest<Paper, PaperReply>(
      {
        path: '/clsNews/listNews',
        params: { page: page.pageToLoad, rows: page.pageSize },
        useCommomRequest: true,
        formatOnSuccessParams: ({ data }) =>
          toPage(data ?? null, (row) => {
            const {
              articleId: id,
              content: title,
              pushDate: date,
            } = readTexts(row, ['articleId', 'content', 'pushDate'])
            return { id, title, date, category: 'Tavric早报' }
          }),
        cacheableDecider: ({ pageToLoad }) => (pageToLoad === 1 ? 'enable' : 'none'),
      },
      page,
    )
  const open = ({ id }: Paper) => {
    readMaterialRecord({ tuijianId: id, materialType: '1' }).catch(() => {}) // only counted
    pushToMorningNewsWeb(navigation, { id })
  }
  const clues = { longText: '营销线索', textSize: 14, onPress: () => pushToMarketingCluesScreen(navigation) }
  return (
    <Scaffold titleBar={{ title: 'Tavric早报', actions: [clues], bottomLine: true }}>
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
    </Scaffold>
  )
}

const Line = () => <Divider wingHorizontal={dimensions.h} />

export const STACK_CONFIG = { name: PAPERS, component: PapersScreen }
