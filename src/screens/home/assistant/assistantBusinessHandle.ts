/*
 * Carries out the assistant's actions by name. Welcome and Help are dealt with inside the chat;
 * the others are looked up in a table that holds a function to open the screen and, for some, a
 * name. With a name, an action can be announced by two messages, and the screen opens after a
 * delay; otherwise it opens at once.
 */
import type { Navigation } from '@/core/navigation'
import { sendAssitantMessage } from '@/core/store/refresh'
import { logger } from '@/platform/logger'
import { pushToGuestRecommendationScreen } from '@/screens/acquisition/guestRecommendation/guestRecommendationRoute'
import { pushToMarketingCluesScreen } from '@/screens/acquisition/marketingClues/marketingCluesRoute'
import { pushToPapersScreen } from '@/screens/acquisition/papers/papersRoute'
import { pushToPosterScreen } from '@/screens/acquisition/poster/posterRoute'
import { pushToPromoteLinksScreen } from '@/screens/acquisition/promoteLinks/promoteLinksRoute'
import { pushToPersonalCardScreen } from '@/screens/card/card/personalCardRoute'
import { pushToAdvisorUnsignReminderScreen } from '@/screens/performance/unsigned/advisorUnsignReminderRoute'
import { pushToProductsScreen } from '@/screens/products/products/productsRoute'
import { pushToBirthdayRemindScreen } from '@/screens/reminders/birthday/birthdayRemindRoute'
import { pushToManageSummaryScreen } from '@/screens/reminders/manageSummary/manageSummaryRoute'
import {
  pushToPrivateFundHelperScreen,
  pushToPrivateFundTradeRemindScreen,
} from '@/screens/reminders/privateFunds/privateFundRoutes'
import {
  pushToRegisterConvertRemindScreen,
  pushToRiskExpireRemindScreen,
  pushToTimingDeducationRemindScreen,
  pushToTradeFollowRemindScreen,
} from '@/screens/reminders/reports/remindReportRoutes'
import { pushToTradeDynamicScreen } from '@/screens/reminders/tradeDynamic/tradeDynamicRoute'
import { askForHelp } from './askAssistant'
import { AssistantMessageType } from './assistantMessageType'
import { welcome } from './assistantWelcome'
import { assitants } from './assitants'

type Business = {
  /**
   * Called with the navigation alone, so a screen that needs parameters is wrapped in a function
   * that supplies them, as for MorningPaper.
   */
  open: (navigation: Navigation) => void
  /** The screen's name in the assistant's message "正在为你跳转 …". */
  name?: string
  /**
   * Announces the screen even without `withDialogue`. It takes effect only together with `name`,
   * since an entry without a name is opened straight away.
   */
  isAlwaysSpoken?: boolean
}

/**
 * `satisfies` checks the entries but keeps their literal keys, from which AssistantAction is
 * derived. An annotation as Record<string, Business> would widen that type to plain strings, and a
 * mistyped action would no longer be caught.
 */
const businesses = {
  MorningPaper: {
    open: (navigation) => pushToPapersScreen(navigation, { type: 'morning' }),
    name: 'Tavric早报',
    isAlwaysSpoken: true,
  },
  SpreadLink: { open: (navigation) => pushToPromoteLinksScreen(navigation, { type: 'link' }), name: '推广链接' },
  BusinessCard: { open: pushToPersonalCardScreen, name: '个人名片' },
  ProductLibrary: { open: pushToProductsScreen, name: '产品库' },
  TradeDynamic: { open: pushToTradeDynamicScreen, name: '交易动态' },
  TradeFollowRemind: { open: pushToTradeFollowRemindScreen },
  TouguNotSign: { open: pushToAdvisorUnsignReminderScreen },
  RiskExpire: { open: pushToRiskExpireRemindScreen },
  RegisterConvert: { open: pushToRegisterConvertRemindScreen },
  PrivateFundHelp: { open: pushToPrivateFundHelperScreen, name: '私募帮手' },
  DeductionRemind: { open: pushToTimingDeducationRemindScreen },
  PrivateFundSubsist: { open: pushToPrivateFundTradeRemindScreen },
  BirthdayRemind: { open: pushToBirthdayRemindScreen, name: '生日提醒' },
  BusinessPoster: { open: pushToPosterScreen },
  BusinessSummary: {
    open: (navigation) => pushToManageSummaryScreen(navigation),
    name: '经营小结',
    isAlwaysSpoken: true,
  },
  MarketingClues: { open: pushToMarketingCluesScreen },
  SiftCustomerMaterials: { open: pushToGuestRecommendationScreen },
} satisfies Record<string, Business>

/**
 * Welcome and Help have no entry in the table. The first two branches of the handler take them
 * out, which leaves only valid keys for the lookup. A new action without a screen needs a branch
 * there as well.
 */
export type AssistantAction = keyof typeof businesses | 'Welcome' | 'Help'

/** Carries out an action of the assistant's. With `withDialogue` the chat announces it first, if it has a name. */
export function assistantBusinessHandle(navigation: Navigation, action: AssistantAction, withDialogue = false) {
  if (action === 'Welcome') {
    // The next opening of the assistant tries again.
    welcome().catch((error) => logger('Assistant', 'no welcome', error))
  } else if (action === 'Help') {
    // No catch is needed for the request: askForHelp turns its failure into a message in the chat.
    void askForHelp()
  } else {
    // The annotation widens the entry to Business, so that the optional fields can be read from
    // entries that leave them out.
    const { open, name, isAlwaysSpoken }: Business = businesses[action]
    // ProductLibrary is announced only with `withDialogue`, MorningPaper with or without it, and
    // RiskExpire, which has no name, in neither case.
    if (!name || !(withDialogue || isAlwaysSpoken)) return open(navigation)
    // The first message is worded as the user's request and the second as the assistant's reply,
    // so they have to be sent in this order.
    sendAssitantMessage({ type: AssistantMessageType.UserText, data: { text: `帮我打开 【${name}】` } })
    sendAssitantMessage({ type: AssistantMessageType.SystemText, data: { text: `正在为你跳转 【${name}】 ...` } })
    // The delay leaves the announcement in view for a moment before the new screen opens.
    setTimeout(() => open(navigation), assitants.openDelay)
  }
}
