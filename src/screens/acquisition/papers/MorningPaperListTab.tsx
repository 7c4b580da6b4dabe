/*
 * Lists the morning papers in pages of 20, with `LoadMoreList` calling the request as it needs
 * more. A press on a paper passes through `open`, and what `PaperView` reports to `onTrack` is
 * renamed to the tracker's fields.
 */
import { Divider } from '@/components/Divider'
import { LoadMoreList } from '@/components/lists/LoadMoreList'
import { PaperView } from '@/components/PaperView'
import type { Navigation } from '@/core/navigation'
import { countReading } from '@/core/requests/materialRecord'
import { type NewsPaper, requestMorningNews } from '@/core/requests/news'
import { trackHomeNerita } from '@/platform/trackers'
import { dimensions } from '@/res'
import { pushToMorningNewsWeb } from '@/web/fixedPages'

export function MorningPaperListRoute({ navigation }: { navigation: Navigation }) {
  const open = ({ id }: NewsPaper) => {
    // The reading is counted without waiting for it, so the paper opens at once.
    countReading(id, '1')
    pushToMorningNewsWeb(navigation, { id })
  }
  return (
    <LoadMoreList
      pageSize={20}
      onLoad={requestMorningNews}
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

/**
 * Defined outside the component so that it stays the same component type from one render to the
 * next.
 */
const Line = () => <Divider wingHorizontal={dimensions.h} />
