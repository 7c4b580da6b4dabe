import type { Navigation } from '@/core/navigation'
import { type ClueDetail, NewspaperType } from '@/core/requests/clues'
import { nativeToast } from '@/platform/host'
import { escapeUrlValue } from '@/platform/urls'
import { pushToPersonalCardScreen } from '@/screens/card/card/personalCardRoute'
import { pushToEduPlanDetail } from '@/screens/goalPlans/education/educationPreviewRoute'
import { pushToFreedomPlanDetailScreenWithResult } from '@/screens/goalPlans/freedom/freedomPreviewRoute'
import { pushToPensionPlanResultScreenWithRequest } from '@/screens/goalPlans/pension/pensionResultRoute'
import { VQYLSchedule } from '@/screens/goalPlans/pension/pensionRoute'
import {
  PlanDetailBackRouteFlag,
  PlanDetailBackRouteFlagValue,
  pushToVQMainPlanDetailScreen,
} from '@/screens/planning/hub/planDetailRoute'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { pushToInsuranceAnalysisScreen } from '@/screens/securityPlan/analysis/analysisRoute'
import { pushToMorningNewsWeb, pushToWebWithPathAndParams } from '@/web/fixedPages'
import { pushToGuestArticleDetailScreen } from '../guestArticles/guestArticleDetailRoute'
import { pushToGuestVideoDetailScreen } from '../guestVideos/guestVideoDetailRoute'

type Clue = { type: number; id: string; detail: ClueDetail }

/** Pages of the company's site, and what they are called. */
const pages: Record<number, [name: string, title: string]> = {
  [NewspaperType.MorningPaper]: ['morningNews', 'Tavric日报'],
  [NewspaperType.WeekPaper]: ['weekNews', 'Tavric周报'],
  [NewspaperType.SharedArticle]: ['previewShareArticle', ''],
  [NewspaperType.PartnerPaper]: ['morningNews/nerita', 'Tavric早报'],
  [NewspaperType.PartnerArticle]: ['morningNews/newsdetail', ''],
}

/** Opens what was passed on. */
export function openClue(navigation: Navigation, { type, id, detail }: Clue) {
  PlanDetailBackRouteFlag.value = PlanDetailBackRouteFlagValue.FromMarketingCluesDetail
  const page = pages[type]
  if (page) return openPage(navigation, page, id, detail.wechatUrl)
  switch (type) {
    case NewspaperType.PersonalCard:
      return pushToPersonalCardScreen(navigation)
    case NewspaperType.DailyPaper:
    case NewspaperType.OtherDailyPaper:
      return pushToMorningNewsWeb(navigation, { id })
    case NewspaperType.Video:
      return pushToGuestVideoDetailScreen(navigation, { videoId: detail.id })
    case NewspaperType.Article:
      return pushToGuestArticleDetailScreen(navigation, { articleId: detail.id })
    case NewspaperType.Live:
      return
    default:
      return openPlan(navigation, type, detail)
  }
}

function openPage(navigation: Navigation, [name, title]: [string, string], id: string, wechatUrl: string) {
  const article = wechatUrl && `&shareUrl=${wechatUrl}`
  const pathAndParams = `/shop/${name}?app=1&id=${escapeUrlValue(id)}${article}`
  pushToWebWithPathAndParams(navigation, { pathAndParams, title })
}

/** The finished plan, or where it is still worked on. */
function openPlan(navigation: Navigation, type: number, { planId, customerId, isPlanMade, isDeleted }: ClueDetail) {
  if (isDeleted) return nativeToast('该方案已被删除')
  if (isPlanMade) {
    switch (type) {
      case NewspaperType.SecurityPlan:
        return pushToInsuranceAnalysisScreen(navigation, { customerId })
      case NewspaperType.EducationPlan:
        return pushToEduPlanDetail(navigation, { planId })
      case NewspaperType.PensionPlan:
        return pushToPensionPlanResultScreenWithRequest(
          navigation,
          { planId },
          VQPlaneSchedule.NewCreate,
          VQYLSchedule.Home,
        )
      case NewspaperType.FreedomPlan:
        return pushToFreedomPlanDetailScreenWithResult(navigation, { planId, customerId: Number(customerId) })
    }
  }
  pushToVQMainPlanDetailScreen(navigation, { customerId: Number(customerId) })
}
