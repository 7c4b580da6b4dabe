/*
 * Carries out what a partner's page asks for by message: a toast, a share button, or a PDF or
 * Excel viewer. Each message is read into an action and its parameters, and an action not named
 * here does nothing. Parameters come from the page in whatever form it chose, so the handlers
 * check or convert the values they use, and what still throws is logged.
 */
import type { RefObject } from 'react'
import type { ShareModalHandle } from '@/components/dialogs/ShareModal'
import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import { appNavigateToScreen } from '@/core/appNavigation'
import type { Navigation } from '@/core/navigation'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import type { WebPageHandle, WebPageMessage } from '@/platform/WebPage.types'
import { images } from '@/res'
import { readBridgeMessage, readJsonParams } from '../bridge/bridgeContext'
import { callInPage } from '../bridge/bridgeScript'
import { pushToExcelScreen } from '../documents/excelRoute'
import { PDF } from '../documents/pdfRoute'
import { openShareSheet, type PageShare } from '../shareWebpage'

type PartnerScreen = {
  navigation: Navigation
  refWebView: RefObject<WebPageHandle | null>
  refShareModal: RefObject<ShareModalHandle | null>
  setTitleBarActions: (buttons: TitleBarButtonProps[]) => void
}

/** Handles the messages of partners' pages. Any page may send them, so they can't do any harm. */
export function onHandleMessage({ data }: WebPageMessage, screen: PartnerScreen) {
  // A message that can't be read gives an empty object, so none of the comparisons below match.
  const { action, params } = readBridgeMessage(data) ?? {}
  // The casts in the handlers check nothing at run time. Taking fields from missing parameters
  // throws, and this keeps the error from reaching the web view's callback.
  try {
    if (action === 'toast') showToast(params)
    // `checkNRShare` sends its share as a JSON text inside the message, hence the extra reading
    // step; the other actions take their parameters as they come.
    if (action === 'addShareButton') addShareButton(readJsonParams(params), screen)
    if (action === 'previewPDF') previewPDF(params)
    if (action === 'previewExcel') previewExcel(params, screen)
    // "onTitleChange" needs no code here: every message brings the page's title.
  } catch (error) {
    logger('HealthClinicWeb', `${action} failed`, error)
  }
}

function showToast(params: unknown) {
  const { message } = params as { message?: string }
  // A page may send a number or an object, so the message is made a text before it goes to the
  // host.
  if (message) nativeToast(String(message))
}

function addShareButton(share: PageShare, { refWebView, refShareModal, setTitleBarActions }: PartnerScreen) {
  // The page is told as soon as a target is chosen, before WeChat is called, so `onShare` in the
  // page doesn't mean that the sharing succeeded.
  const tellPage = () => refWebView.current?.runScript(callInPage('window.Orvela.onNRShare'))
  // The share is the one that came with the message, while both refs are read only when needed,
  // the sheet's at the press.
  const onPress = () => openShareSheet(refShareModal.current, share, { onShare: tellPage })
  setTitleBarActions([{ icon: images.icShare, accessibilityLabel: '分享', onPress }])
}

function previewPDF(params: unknown) {
  const file = readFile(params)
  if (file) appNavigateToScreen(PDF, file)
  else nativeToast('无效 PDF 地址')
}

function previewExcel(params: unknown, { navigation }: PartnerScreen) {
  const file = readFile(params)
  if (file) pushToExcelScreen(navigation, file)
  else nativeToast('无效 Excel 地址')
}

/** The viewers could also open files on the phone, which partners' pages must not do. */
function readFile(params: unknown) {
  const { title = '', uri } = params as { title?: string; uri?: string }
  return /^https?:\/\//i.test(uri ?? '') ? { title: String(title), fileUri: String(uri) } : null
}
