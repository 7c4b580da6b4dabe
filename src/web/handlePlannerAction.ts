/*
 * Turns a planner action into a screen, a phone call or a mini program by looking up its code in
 * one table. A banner is first resolved to either an action, which takes the same path, or a web
 * page. Targets may be synchronous or return a promise; `handlePlannerAction` logs the failure of
 * either kind instead of passing it to the caller.
 */
import { act } from '@/core/act'
import { type Navigation, pushToScreen } from '@/core/navigation'
import { requestStarWealthDetail } from '@/core/requests/starAdvisor'
import { nativeToast } from '@/platform/host'
import { linking } from '@/platform/linking'
import { logger } from '@/platform/logger'
import { settings } from '@/platform/settings'
import { nativeLaunchMiniProgram } from '@/platform/wechat'
import type { BannerRecord, PlannerAction } from './plannerAction'
import { pushToWebScreen } from './webRoute'

type Target = (navigation: Navigation, action: PlannerAction) => void | Promise<void>

/** The screens themselves import web pages, so here they are only known by name. */
const screen =
  (name: string, params?: object): Target =>
  (navigation) =>
    pushToScreen(navigation, name, params)

/**
 * Codes are matched strictly as texts, so the number 0 finds nothing here. A new action needs an
 * entry in this table, or the user is told to update.
 */
const TARGETS = new Map<string | undefined, Target>([
  ['0', (navigation, { url, title = '' }) => pushToWebScreen(navigation, { uri: url, title })],
  ['1', screen('Poster')],
  ['2', screen('PromoteLinks', { type: 'link' })],
  ['3', screen('Products')],
  ['4', screen('CustomerDynamic', { index: 1 })],
  ['5', screen('CustomerDynamic', { index: 0 })],
  ['8', screen('ShareRevenue')],
  ['14', (_navigation, { phone }) => (phone ? linking.open(`tel:${phone}`) : undefined)],
  ['15', openStarWealthAdvisor],
  ['16', screen('TervaleHealthPackage')],
  ['17', screen('KqSchoolGoldCoin')],
  ['18', launchMiniProgram],
])

/**
 * Runs an action from the server. An unknown code belongs to a later version, so the advisor is asked to update. Other
 * errors aren't shown.
 */
export function handlePlannerAction(navigation: Navigation, action: PlannerAction | null | undefined) {
  if (!action) return
  const target = TARGETS.get(action.actionCode)
  if (!target) return nativeToast('暂不支持该功能，请升级到更新版本')
  // The async wrapper turns a target's synchronous throw into a rejection, so the one `catch`
  // below covers both kinds of failure.
  const run = async () => target(navigation, action)
  run().catch((error) => logger('ActionManager', `action ${action.actionCode} failed`, error))
}

/** A banner has either an action or the address of a page. */
export function handlePlannerActionForBanner(navigation: Navigation, { title, url, urlParam }: BannerRecord) {
  // "{}" counts as no action and lets `url` have its turn. Any other text wins over `url`, even if
  // it can't be read, and then no page opens.
  if (urlParam && urlParam !== '{}') {
    try {
      // The text "null" parses to null, which `handlePlannerAction` ignores. The `catch` here is
      // for text that isn't JSON.
      handlePlannerAction(navigation, JSON.parse(urlParam))
    } catch (error) {
      logger('ActionManager', 'unreadable banner action', error)
    }
  } else if (url) {
    // With a text pattern, `replace` removes the first match only: "点击查看早报点击查看" becomes "早报点击查看".
    pushToWebScreen(navigation, { title: (title ?? '').replace('点击查看', ''), uri: url })
  }
}

/**
 * The screen is pushed only once the rating has arrived, as it takes the rating as a parameter.
 * Nothing is returned, so `handlePlannerAction` doesn't wait for the request.
 */
function openStarWealthAdvisor(navigation: Navigation) {
  act('加载中..', null, requestStarWealthDetail, (starDetail) =>
    pushToScreen(navigation, 'StarWealthAdvisor', { starDetail }),
  )
}

function launchMiniProgram(_navigation: Navigation, { userName, path = '' }: PlannerAction) {
  // `??` keeps an empty `userName`; only null or undefined falls back to the app's own mini
  // program.
  return nativeLaunchMiniProgram({ userName: userName ?? settings.weChat.miniProgram, path })
}
