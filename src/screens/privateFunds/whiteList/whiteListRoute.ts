/*
 * Names the screens of the white list and gives each a typed way to be opened. The names serve
 * twice: a screen registers under its constant, and the helpers here navigate to the same one, so
 * the two can't drift apart. Most helpers push a new screen, while one returns to the entry and
 * one replaces the current screen. The params types tie what a caller must pass to what the screen
 * reads.
 */
import { type Navigation, pushTo, replaceToScreen, returnToScreen } from '@/core/navigation'
import type { WhiteListPaper, WhiteListTestStatus } from '@/core/requests/whiteList'

export const PRIVATE_WHITE_LIST_ENTER = 'PrivateWhiteListEnter'
export const PRIVATE_WHITE_LIST_EXAMINATION = 'PrivateWhiteListExamination'
export const PRIVATE_WHITE_LIST_ANSWER_CARD = 'PrivateWhiteListAnswerCard'
export const PRIVATE_WHITE_LIST_TEST_RESULT = 'PrivateWhiteListTestResult'
export const PRIVATE_WHITE_LIST_CHECK_WORNG_QUESTIONS = 'PrivateWhiteListCheckWorngQuestions'
export const PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE = 'PrivateWhiteListUploadCertificate'
export const PRIVATE_WHITE_LIST_PRVIEW_RESULT = 'PrivateWhiteListPrviewResult'
export const pushToPrivateWhiteListEnterScreen = pushTo(PRIVATE_WHITE_LIST_ENTER)

/** Returns to the entry for another attempt, and closes the failed one. */
export function navigateToPrivateWhiteListEnterScreen(navigation: Navigation) {
  returnToScreen(navigation, PRIVATE_WHITE_LIST_ENTER)
}

export const pushToPrivateWhiteListExaminationScreen = pushTo(PRIVATE_WHITE_LIST_EXAMINATION)

/**
 * The callback lets the card act on the exam that opened it. A function can't be serialized, so
 * these params can't be saved and restored with the navigation state.
 */
export type PrivateWhiteListAnswerCardParams = {
  /** With the answers so far. */
  data: WhiteListPaper
  /** Shows the question at that place, counted from 0, in the exam. */
  onItemClick: (index: number) => void
}

export const pushToPrivateWhiteListAnswerCardScreen =
  pushTo<PrivateWhiteListAnswerCardParams>(PRIVATE_WHITE_LIST_ANSWER_CARD)

/**
 * Only a failed exam carries its paper, since only then are wrong answers offered. Check
 * `testResult` before reading `data`.
 */
export type PrivateWhiteListTestResultParams =
  { testResult: 'pass'; score: number } | { testResult: 'unPass'; score: number; data: WhiteListPaper }

export const pushToPrivateWhiteListTestResultScreen =
  pushTo<PrivateWhiteListTestResultParams>(PRIVATE_WHITE_LIST_TEST_RESULT)

/**
 * The result screen passes on the paper from its own params as it is.
 */
export type PrivateWhiteListCheckWorngQuestionsParams = { data: WhiteListPaper }

export const pushToPrivateWhiteListCheckWorngQuestionsScreen = pushTo<PrivateWhiteListCheckWorngQuestionsParams>(
  PRIVATE_WHITE_LIST_CHECK_WORNG_QUESTIONS,
)
export const pushToPrivateWhiteListUploadCertificateScreen = pushTo(PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE)

/**
 * Used after a failed audit. The form takes the place of the result, so going back doesn't lead to
 * the outdated refusal.
 */
export function replaceToPrivateWhiteListUploadCertificateScreen(navigation: Navigation) {
  replaceToScreen(navigation, PRIVATE_WHITE_LIST_UPLOAD_CERTIFICATE)
}

/**
 * The status fields lie flat beside the flag, so a caller can spread a status into the params, and
 * the screen splits the flag off again.
 */
export type PrivateWhiteListPrviewResultParams = WhiteListTestStatus & {
  /** True when opened from the editor of the home tools, to which the buttons then return. */
  isFromApplication?: boolean
}

export const pushToPrivateWhiteListPrviewResultScreen = pushTo<PrivateWhiteListPrviewResultParams>(
  PRIVATE_WHITE_LIST_PRVIEW_RESULT,
)
