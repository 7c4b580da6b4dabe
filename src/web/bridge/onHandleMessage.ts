/*
 * Receives the messages that a web page posts to the app and runs the native action each one
 * names. A message is parsed, its action is looked up in a table, the origin of its sender is
 * checked, and the handler then gets one object that merges the message, the screen's context and
 * the parameters. Handlers reach the screen through the refs and callbacks in that object, and
 * those that answer the page do so by running a script in it. Some handlers cast the parameters
 * and others pass them through readJsonParams, so the handler decides in which form the page must
 * send them.
 */
import { appNavigateToScreen } from '@/core/appNavigation'
import { isOwnDomainUrl } from '@/core/http/domains'
import { closeScreen } from '@/core/navigation'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import { queryVqHealthClinicDiagnosisUrl } from '@/core/requests/healthClinic'
import { logoutToLoginScreen } from '@/core/session/signOut'
import { deviceEvents } from '@/platform/deviceEvents'
import { nativeToast } from '@/platform/host'
import { linking } from '@/platform/linking'
import { logger } from '@/platform/logger'
// biome-ignore lint/style/noRestrictedImports: the page itself asks for the box
import { dismissAppLoading, showAppLoading } from '@/platform/overlay'
import { settings } from '@/platform/settings'
import type { WebPageMessage } from '@/platform/WebPage.types'
import { nativeIsWXAppInstalled } from '@/platform/wechat'
import { handlePlannerAction } from '../handlePlannerAction'
import { pushToHealthClinicWebScreen } from '../healthClinic/healthClinicWebRoute'
import type { PlannerAction } from '../plannerAction'
import { pushToWebScreen, replaceToWebScreen } from '../webRoute'
import { type BridgeContext, readBridgeMessage, readJsonParams, type WebScreenContext } from './bridgeContext'
import { callInPage } from './bridgeScript'
import {
  handleAddShareButton,
  handleShareWebpage,
  handleShareWebViewScreenshot,
  handleToGoShare,
} from './shareHandlers'
import { handleUploadAvatar, handleUploadPhoto } from './uploadHandlers'

/**
 * A Map finds only the keys listed here. With a plain object, an action such as 'toString' would
 * find an inherited function and pass the check for a handler.
 */
const HANDLERS = new Map<string, (context: BridgeContext) => void | Promise<void>>(
  Object.entries({
    toast: handleToast,
    showLoading: handleShowLoading,
    dismissLoading: dismissAppLoading,
    shareWebViewScreenshot: handleShareWebViewScreenshot,
    isWXAppInstalled: handleIsWXAppInstalled,
    shareWebpage: handleShareWebpage,
    toGoShare: handleToGoShare,
    addShareButton: handleAddShareButton,
    appFunction: handleAppFunction,
    uploadAvatar: handleUploadAvatar,
    uploadPhoto: handleUploadPhoto,
    goBack: handleGoBack,
    login: () => logoutToLoginScreen({ needRequestLogout: false }),
    previewOrDownloadFile: handlePreviewOrDownloadFile,
    gotoPersonalCard: () => appNavigateToScreen('PersonalCard'),
    gotoEditPersonalCard: () => appNavigateToScreen('EditPersonalCard', {}),
    setRightButton: handleSetRightButton,
    downloadFile: handleDownloadFile,
    gotoCustomerDetail: ({ actionParams }) => appNavigateToScreen('CustomerDetail', readJsonParams(actionParams)),
    refreshVqHealthClinicAuth: handleRefreshVqHealthClinicAuth,
    openExternalPage: handleOpenExternalPage,
    onFaceAuthSuccess: handleOnFaceAuthSuccess,
  } satisfies Record<string, (context: BridgeContext) => void | Promise<void>>),
)

/**
 * Handles the messages of the company's own pages and of those whose origins are in the settings. Others are ignored.
 * Errors aren't shown, as the page may try again.
 */
export function onHandleMessage(message: WebPageMessage, context: WebScreenContext) {
  // If nothing can be read from the message, action is undefined and becomes '', which is no key
  // of the table. The message is then dropped without a log entry or an answer to the page.
  const { action, params } = readBridgeMessage(message.data) ?? {}
  const handler = HANDLERS.get(action ?? '')
  if (!handler || !isTrusted(message.origin)) return
  // The async wrapper turns an exception of a synchronous handler into a rejection, so the one
  // catch below covers both kinds. In the merged object the context wins over message fields of
  // the same name, and actionParams is set last.
  const run = async () => handler({ ...message, ...context, actionParams: params })
  run().catch((error) => logger('WebViewBridge', `${action} failed`, error))
}

/**
 * The settings are read for each message that isn't from one of the own domains, so a changed list
 * applies from the next message on.
 */
const isTrusted = (origin: string) => isOwnDomainUrl(origin) || settings.trustedPageOrigins.includes(origin)

function handleToast({ actionParams }: BridgeContext) {
  const { message } = actionParams as { message?: string }
  // A missing or empty text shows nothing. String() is there because the cast checks nothing at
  // run time: a page that sends 5 gets the toast '5'.
  if (message) nativeToast(String(message))
}

function handleShowLoading({ actionParams }: BridgeContext) {
  // The default replaces only a missing message; an empty text from the page is passed on as it
  // is.
  const { message = '加载中..' } = actionParams as { message?: string }
  showAppLoading({ message })
}

/**
 * The result goes back through a global function of the page. The ref is read after the wait, so
 * if the web view has gone by then the answer is simply dropped.
 */
async function handleIsWXAppInstalled({ webViewRef }: BridgeContext) {
  const isInstalled = await nativeIsWXAppInstalled()
  webViewRef.current?.runScript(callInPage('window.Orvela.isWXAppInstalledCallBack', isInstalled))
}

/**
 * The page's functionId becomes the planner's actionCode, always as text, and the other parameters
 * pass unchanged: { functionId: 12, a: 1 } turns into { a: 1, actionCode: '12' }. As actionCode is
 * written last, it replaces one that the page may have sent itself.
 */
function handleAppFunction({ navigation, actionParams }: BridgeContext) {
  const { functionId, ...action } = readJsonParams<PlannerAction & { functionId?: string | number }>(actionParams)
  handlePlannerAction(navigation, { ...action, actionCode: String(functionId) })
}

/** Closes the browser, even if several pages have been opened in it. */
function handleGoBack({ navigation }: Pick<BridgeContext, 'navigation'>) {
  closeScreen(navigation)
}

function handlePreviewOrDownloadFile({ filePreviewerRef, actionParams }: BridgeContext) {
  // A missing name becomes an empty text, while the address is passed on as it came.
  const { name = '', url } = readJsonParams<{ name?: string; url: string }>(actionParams)
  filePreviewerRef.current?.show({ name, uri: url })
}

function handleSetRightButton({ navigation, setTitleBarActions, actionParams }: BridgeContext) {
  const { title, url, pageTitle = '' } = actionParams as { title?: string; url?: string; pageTitle?: string }
  // The target is fixed when the message arrives but opened only on a press. `title` is the text
  // of the button and `pageTitle` the title of the screen it opens.
  const onPress = () => pushToWebScreen(navigation, { uri: url, title: pageTitle })
  setTitleBarActions([{ longText: title, onPress }])
}

/**
 * The promise is awaited so that an address that can't be opened rejects this handler and ends in
 * the log of onHandleMessage.
 */
async function handleDownloadFile({ actionParams }: BridgeContext) {
  await linking.open(readJsonParams<{ url: string }>(actionParams).url)
}

function handleOpenExternalPage({ navigation, actionParams }: BridgeContext) {
  pushToHealthClinicWebScreen(navigation, { uri: (actionParams as { url?: string }).url })
}

/**
 * The partner has renewed the advisor's authorisation, so the data that depends on it is loaded again and the page is
 * opened anew.
 */
async function handleRefreshVqHealthClinicAuth({ navigation, userInfo, extraOptions }: BridgeContext) {
  // Without a user there is no promo code, which both the query key and the request below need.
  if (!userInfo) return
  const { promoCode = '' } = userInfo
  // The key contains the promo code, so only the entries of this advisor become stale. It isn't
  // awaited, so the page is replaced without waiting for the new data.
  void queryClient.invalidateQueries({ queryKey: [QueryKeys.VqHealthClinicAuth, promoCode] })
  // An address that was handed to the screen wins and saves the request; `||` passes over an empty
  // one too. If neither source gives an address, the current page stays open.
  const uri = extraOptions?.holdAnalysisUrl || (await queryVqHealthClinicDiagnosisUrl(promoCode))?.positionDiagnosisUrl
  if (uri) replaceToWebScreen(navigation, { uri })
}

/** Returns to the screen that opened the page and waits for the result. */
export function handleOnFaceAuthSuccess(context: Pick<BridgeContext, 'navigation' | 'actionParams'>) {
  // The screen is asked to close before the event goes out, so listeners run after that request.
  // They get the parameters exactly as the page sent them.
  handleGoBack(context)
  deviceEvents.emit('EQBFaceAuthResult', context.actionParams)
}
