import { type Navigation, pushToScreen, replaceToScreen, returnToScreen } from '@/core/navigation'
import type { WhiteListPaper, WhiteListTestStatus } from '@/core/requests/whiteList'

export const PRIVATE_WHITE_LIST_ENTER = 'PrivateWhiteListEnter'
export const PRIVATE_WHITE_LIST_EXAMINATION = 'PrivateWhiteListExamination'
export const PRIVATE_WHITE_LIST_ANSWER_CARD = 'PrivateWhiteListAnswerCard'
export const PRIVATE_WHITE_LIST_TEST_RESULT = 'PrivateWhiteListTestResult'
export const PRIVATE_WHITE_LIST_CHECK_WORNG_QUESTIONS = 'PrivateWhiteListCheckWorngQuestions'
export const PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE = 'PrivateWhiteListUploadCertificate'
export const PRIVATE_WHITE_LIST_PRVIEW_RESULT = 'PrivateWhiteListPrviewResult'

export function pushToPrivateWhiteListEnterScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_ENTER)
}

/** Back to the entry for another attempt, closing the one that failed. */
export function navigateToPrivateWhiteListEnterScreen(navigation: Navigation) {
  returnToScreen(navigation, PRIVATE_WHITE_LIST_ENTER)
}

export function pushToPrivateWhiteListExaminationScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_EXAMINATION)
}

export type PrivateWhiteListAnswerCardParams = {
  /** With the answers so far. */
  data: WhiteListPaper
  /** Shows the question at that place, counted from 0, in the exam. */
  onItemClick: (index: number) => void
}

export function pushToPrivateWhiteListAnswerCardScreen(
  navigation: Navigation,
  params: PrivateWhiteListAnswerCardParams,
) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_ANSWER_CARD, params)
}

export type PrivateWhiteListTestResultParams =
  { testResult: 'pass'; score: number } | { testResult: 'unPass'; score: number; data: WhiteListPaper }

export function pushToPrivateWhiteListTestResultScreen(
  navigation: Navigation,
  params: PrivateWhiteListTestResultParams,
) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_TEST_RESULT, params)
}

export type PrivateWhiteListCheckWorngQuestionsParams = { data: WhiteListPaper }

export function pushToPrivateWhiteListCheckWorngQuestionsScreen(
  navigation: Navigation,
  params: PrivateWhiteListCheckWorngQuestionsParams,
) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_CHECK_WORNG_QUESTIONS, params)
}

export function pushToPrivateWhiteListUploadCertificateScreen(navigation: Navigation) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE)
}

export function replaceToPrivateWhiteListUploadCertificateScreen(navigation: Navigation) {
  replaceToScreen(navigation, PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE)
}

export type PrivateWhiteListPrviewResultParams = WhiteListTestStatus & {
  /** Opened from the editor of the tools, to which its buttons then go back. */
  isFromApplication?: boolean
}

export function pushToPrivateWhiteListPrviewResultScreen(
  navigation: Navigation,
  params: PrivateWhiteListPrviewResultParams,
) {
  pushToScreen(navigation, PRIVATE_WHITE_LIST_PRVIEW_RESULT, params)
}
