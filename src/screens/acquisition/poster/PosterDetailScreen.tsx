/*
 * Connects `PosterPages` to the posters made so far. `make` requests a missing poster and puts it
 * into the shared store `madePosters`; the change renders this screen again, and `posterAt` then
 * finds the poster under the same key.
 */
import type { ScreenProps } from '@/core/navigation'
import { requestPosterData } from '@/core/requests/posters'
import { useRootSelector } from '@/core/store/hooks'
import { trackContentShareEvent, trackPosterDetailView, trackShareModalAction } from '@/platform/trackers'
import { PosterPages } from './PosterPages'
import { madePosters, toPosterDetail } from './posterDetail'
import { POSTER_DETAIL, type PosterDetailParams } from './posterRoute'

/** The posters of a tag with the advisor's name on them. */
function PosterDetailScreen({ navigation, route: { params } }: ScreenProps<PosterDetailParams>) {
  const { TAG_ID, secondTagId = '', total, currentIndex } = params
  const made = madePosters.useValue()
  const advisor = useRootSelector((state) => state.userId)
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  // Each advisor has other posters, as their name is on them.
  const keyOf = (index: number) => [advisor, TAG_ID, secondTagId, index].join('/')

  // Gives undefined for a poster that has not been made yet.
  const posterAt = (index: number) => {
    const poster = made[keyOf(index)]
    return poster && toPosterDetail(poster, domain)
  }
  const make = async (index: number) => {
    // A poster in the store is not requested again. After a failed request nothing has been
    // stored, so a later call tries anew.
    if (made[keyOf(index)]) return
    // The server counts pages from 1, so index 0 asks for page '1'.
    const poster = await requestPosterData({ TAG_ID, secondTagId: secondTagId || undefined, page: String(index + 1) })
    // Reads the store afresh after the wait: spreading `made` would drop posters added meanwhile.
    madePosters.set({ ...madePosters.get(), [keyOf(index)]: poster })
  }
  return (
    <PosterPages
      {...{ navigation, total, currentIndex, posterAt, make }}
      onView={(poster_detail_title) => trackPosterDetailView({ poster_detail_title })}
      onShare={(target, { posterUrl }) => {
        trackContentShareEvent({ click_title: '分享', module: '海报' })
        trackShareModalAction({
          app_share_windows_url: posterUrl,
          app_share_windows_direction: target,
          app_share_windows_title: '海报',
        })
      }}
    />
  )
}

export const STACK_CONFIG = { name: POSTER_DETAIL, component: PosterDetailScreen }
