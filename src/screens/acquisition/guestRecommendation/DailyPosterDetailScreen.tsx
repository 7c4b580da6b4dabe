import { useRef, useState } from 'react'
import type { ScreenProps } from '@/core/navigation'
import { requestDailyPostDateil } from '@/core/requests/dailyRecommendation'
import { useRootSelector } from '@/core/store/hooks'
import { trackPosterDetailView, trackShareModalAction } from '@/platform/trackers'
import { PosterPages } from '../poster/PosterPages'
import { type PosterDetail, toPosterDetail } from '../poster/posterDetail'
import { DAILY_POSTER_DETAIL, type DailyPosterDetailParams } from './guestRecommendationRoute'

/** The posters of the day with the advisor's name on them. */
function DailyPosterDetailScreen({ navigation, route: { params } }: ScreenProps<DailyPosterDetailParams>) {
  const { TAG_ID, total, currentIndex } = params
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const [posters, setPosters] = useState<Record<number, PosterDetail>>({})
  const make = async (index: number) => {
    const poster = toPosterDetail(await requestDailyPostDateil({ TAG_ID, page: String(index + 1) }), domain)
    setPosters((made) => ({ ...made, [index]: poster }))
  }
  const viewed = useRef('')
  const countView = (poster_detail_title: string) => {
    if (!poster_detail_title || poster_detail_title === viewed.current) return
    viewed.current = poster_detail_title
    trackPosterDetailView({ poster_detail_title })
  }
  return (
    <PosterPages
      {...{ navigation, total, currentIndex, make }}
      posterAt={(index) => posters[index]}
      onView={countView}
      onShare={(target, { templateName }) =>
        trackShareModalAction({
          app_share_windows_url: '',
          app_share_windows_direction: target,
          app_share_windows_title: templateName,
        })
      }
    />
  )
}

export const STACK_CONFIG = { name: DAILY_POSTER_DETAIL, component: DailyPosterDetailScreen }
