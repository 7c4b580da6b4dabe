/*
 * Opens particular web pages, with the address and title put together in one place for each. Shop
 * pages live on the app's current domain, fund site pages on a domain derived from it, and a few
 * addresses come whole from the settings or the caller. The domain is looked up on every call, so
 * after a change of environment the next page opened already uses the new one. All paths end in
 * pushToWebScreen, except that a fund without an address shows a toast.
 */
import { getOVLDomainByRedux, getZIRivuDomianByOVL } from '@/core/http/domains'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import type { Navigation } from '@/core/navigation'
import { nativeToast } from '@/platform/host'
import { settings } from '@/platform/settings'
import { concatUrlParams, escapeUrlValue } from '@/platform/urls'
import { pushToWebScreen } from './webRoute'

// The company's pages that the app opens. The pages expect values as they are, so only characters that would change the
// address are escaped.

const shopPage = (path: string) => `${getOVLDomainByRedux()}/wechat/#${path}`
/**
 * The fund domain is derived from the shop domain, so both belong to the same environment. The
 * path follows a `#`, so it and its query are part of the fragment: the page's own script reads
 * them and the server doesn't receive them.
 */
const fundSitePage = (path: string) => `${getZIRivuDomianByOVL(getOVLDomainByRedux())}/wechat/#${path}`
/**
 * Ids and months may be numbers, but the escaping works on text, hence the String().
 */
const value = (text: string | number) => escapeUrlValue(String(text))

type Id = { id: string | number }

export function pushToAssessWarnExplainWeb(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: shopPage('/shop/kpialert/explain'), title: '考核办法 ' })
}

export function pushToBasicegalExplainWeb(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: shopPage('/shop/basicegal/explain'), title: '入围办法' })
}

/**
 * A month of 202405 opens `/shop/basicegal?month=202405` below the `#`.
 */
export function pushToBasicegalWeb(navigation: Navigation, { month }: { month: string | number }) {
  pushToWebScreen(navigation, { uri: shopPage(`/shop/basicegal?month=${value(month)}`), title: '活动详情' })
}

export function pushToCustomersDynamicInfoWeb(navigation: Navigation) {
  // Which help page holds this text is a setting, read when the page is opened.
  const page = settings.helpCenter.customerDynamicsPage
  pushToWebScreen(navigation, { uri: shopPage(`/shop/helpcenter/${page}`), title: '详情' })
}

export function pushToFeeInstructionWeb(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: shopPage('/shop/feeInstruction'), title: '服务费说明' })
}

type HelpCenterQuestion = { newsId: string | number; type: string | number }

/**
 * The id becomes a part of the path and the type a query value, so both are escaped separately
 * before they are joined.
 */
export function pushToHelpCenterQuestionDetailWeb(navigation: Navigation, { newsId, type }: HelpCenterQuestion) {
  const uri = shopPage(`/shop/helpcenter/${value(newsId)}?type=${value(type)}`)
  pushToWebScreen(navigation, { uri, title: '详情' })
}

export function pushToMorningNewsNeritaWeb(navigation: Navigation, { id }: Id) {
  pushToWebScreen(navigation, { uri: shopPage(`/shop/morningNews/nerita?app=1&id=${value(id)}`), title: 'Tavric早报' })
}

export function pushToMorningNewsDetailWeb(navigation: Navigation, { id }: Id) {
  pushToWebScreen(navigation, { uri: shopPage(`/shop/morningNews/detail?app=1&id=${value(id)}`), title: 'Tavric早报' })
}

/**
 * A second name for the same function, so a change to the detail page's address affects the
 * callers of both.
 */
export const pushToMorningNewsWeb = pushToMorningNewsDetailWeb

export function pushToPartnerStudioWeb(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: shopPage('/shop/office/detail'), title: '寻找合伙人' })
}

export function pushToPensionCalculatorScreen(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: fundSitePage('/pensionFirst'), title: '养老计算器' })
}

export function pushToPerfStatementWeb(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: shopPage('/shop/perfStatement'), title: '业绩说明' })
}

/**
 * The setting holds the whole address, so no domain is put before it and the chosen environment
 * plays no part.
 */
export function pushToPrivacyWeb(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: settings.pages.privacyPolicy, title: '隐私政策' })
}

type PrivateProduct = { productName: string; productId: string; module: string }

/**
 * The name serves only as the screen's title and isn't part of the address, so it needs no
 * escaping.
 */
export function pushToPrivateProductDetailWeb(navigation: Navigation, product: PrivateProduct) {
  const uri = fundSitePage(`/private/detail?productId=${value(product.productId)}&module=${value(product.module)}`)
  pushToWebScreen(navigation, { uri, title: product.productName })
}

type PromoteLink = {
  url: string
  activityId?: string
  promoCode?: string
  name?: string
  shareTitle?: string
  shareDesc?: string
  shareImgUrl?: string
}

/**
 * The caller supplies the whole address and the parameters are added to it. The page knows
 * activityId as `promoId`, while the other fields keep their names; ShopNet is sent with every
 * link. The screen opens with an empty title.
 */
export function pushToPromoteLinkWeb(navigation: Navigation, { url, activityId, ...link }: PromoteLink) {
  const { promoCode, name, shareTitle, shareDesc, shareImgUrl } = link
  const params = { promoId: activityId, promoCode, name, shareTitle, shareDesc, shareImgUrl, ShopNet: true }
  pushToWebScreen(navigation, { uri: concatUrlParams({ url, params }), title: '' })
}

export function pushToTavricSchoolOfBusinessScreen(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: fundSitePage('/tavricschool'), title: 'Tavric学院' })
}

export function pushToSchoolOfBusinessScreen(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: settings.pages.businessSchool, title: 'Tavric商学下载' })
}

/**
 * The article's address is inserted as it stands, including its own `?`, `&` and `#`, and a test
 * expects exactly that. It must stay the last parameter, since anything after it would look like a
 * part of the article's address.
 */
export function pushToShareArticleWeb(navigation: Navigation, { shareUrl }: { shareUrl: string }) {
  pushToWebScreen(navigation, { uri: shopPage(`/shop/previewShareArticle?shareUrl=${shareUrl}`), title: '' })
}

export function pushToUpdatingDetailWeb(navigation: Navigation, { id }: Id) {
  pushToWebScreen(navigation, { uri: shopPage(`/shop/updatingdetail?id=${value(id)}`), title: '提醒详情' })
}

type PageOfOurs = { pathAndParams: string; title: string }

/**
 * Nothing is added or escaped here, so the caller provides the leading slash and any escaping of
 * the values.
 */
export function pushToWebWithPathAndParams(navigation: Navigation, { pathAndParams, title }: PageOfOurs) {
  pushToWebScreen(navigation, { uri: shopPage(pathAndParams), title })
}

type WechatFund = { url?: string | null; proudctName: string }

export function pushToWechatFundDetail(navigation: Navigation, { url, proudctName }: WechatFund) {
  // Null, undefined and an empty text all count as a fund without a page, so the user gets a
  // message instead of an empty screen.
  if (!url) return nativeToast(NETWORK_BUSYNESS)
  // Without the slash a relative path would run into the host name. 'fund/1' becomes the domain
  // followed by '/fund/1', and '/fund/1' gives the same result.
  const path = url.startsWith('/') ? url : `/${url}`
  const uri = url.includes('http') ? url : getOVLDomainByRedux() + path
  pushToWebScreen(navigation, { uri, title: proudctName })
}

export function pushToWechatTillIntorWeb(navigation: Navigation) {
  pushToWebScreen(navigation, { uri: shopPage('/superwallet/intro'), title: 'Cofferly' })
}

export function pushToWeekNewsWeb(navigation: Navigation, { id }: Id) {
  pushToWebScreen(navigation, { uri: shopPage(`/shop/weekNews?app=1&id=${value(id)}`), title: '市场概况' })
}

export function pushToXtProposalWeb(navigation: Navigation, { id }: Id) {
  pushToWebScreen(navigation, { uri: shopPage(`/shop/xtproposal?id=${value(id)}`), title: '续投建议书' })
}
