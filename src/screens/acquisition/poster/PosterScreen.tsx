/*
 * Shows one tab for all posters and one for each tag from the server, each with its own poster
 * list.
 */
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { type PosterTag, useQueryClassifyTagList } from '@/core/requests/posters'
import { TextTabs } from '../pager/TextTabs'
import { PosterListRoute } from './PosterListTab'
import { POSTER } from './posterRoute'

/**
 * Stands before the loaded tags, so there is a tab even while they load or after they failed. It
 * has no parts and hence no chips.
 */
const ALL: PosterTag = { TAG_ID: '', TAG_NAME: '全部', hbSecondTagList: [] }

/** Posters with which advisors win friends, by tag. */
function PosterScreen({ navigation }: ScreenProps) {
  const { data: tags = [], isError, refetch } = useQueryClassifyTagList()
  // Reloading a poster list also retries the tags, but only if their query has failed.
  const loadTags = () => isError && void refetch()
  return (
    <Scaffold titleBar={{ title: '海报' }}>
      <TextTabs
        tabs={[ALL, ...tags].map((tag) => ({ key: tag.TAG_ID, text: tag.TAG_NAME, tag }))}
        renderPage={({ tag }) => <PosterListRoute navigation={navigation} tag={tag} onReload={loadTags} />}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: POSTER, component: PosterScreen }
