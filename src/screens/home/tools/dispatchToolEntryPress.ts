import type { RefObject } from 'react'
import type { DialogModalHandle } from '@/components/dialogs/DialogModal'
import type { Navigation } from '@/core/navigation'
import { ApplicationCode } from '@/core/requests/applications'
import { LoginPermissionType } from '@/core/requests/dashboard'
import { PrivateWhiteListStateCode, type WhiteListTestStatus } from '@/core/requests/whiteList'
import { nativeToast } from '@/platform/host'
import { logger } from '@/platform/logger'
import { settings } from '@/platform/settings'
import { trackPerformPayMore, trackPerformYjMore } from '@/platform/trackers'
import { nativeLaunchMiniProgram } from '@/platform/wechat'
import { colors } from '@/res'
import { pushToDatabaseScreen } from '@/screens/acquisition/database/databaseRoute'
import { pushToMarketingCluesScreen } from '@/screens/acquisition/marketingClues/marketingCluesRoute'
import { pushToMarketingProgramListScreen } from '@/screens/acquisition/marketingProgram/marketingProgramListRoute'
import { pushToPartnerStudioScreen } from '@/screens/acquisition/partnerStudio/partnerStudioRoute'
import { pushToPosterScreen } from '@/screens/acquisition/poster/posterRoute'
import { pushToPromoteLinksScreen } from '@/screens/acquisition/promoteLinks/promoteLinksRoute'
import { pushToShareAssistantScreen } from '@/screens/acquisition/shareAssistant/shareAssistantRoute'
import { pushToPersonalCardScreen } from '@/screens/card/card/personalCardRoute'
import { pushToQualificationCertificateScreen } from '@/screens/card/certificates/qualificationCertificateRoute'
import { pushToAdvisorDashboardScreen, pushToLeaderDashboardScreen } from '@/screens/dashboard/boards/dashboardRoute'
import { pushToIncomeScreen } from '@/screens/performance/income/incomeRoute'
import { pushToMyPerformanceScreen } from '@/screens/performance/myPerformance/myPerformanceRoute'
import {
  pushToPrivateWhiteListEnterScreen,
  pushToPrivateWhiteListPrviewResultScreen,
  pushToPrivateWhiteListUploadCertificateScreen,
} from '@/screens/privateFunds/whiteList/whiteListRoute'
import { pushToProductsScreen } from '@/screens/products/products/productsRoute'
import {
  pushToPensionCalculatorScreen,
  pushToSchoolOfBusinessScreen,
  pushToTavricSchoolOfBusinessScreen,
} from '@/web/fixedPages'

export type ToolEntryPress = {
  code: string
  /** The dialog of the calling screen. */
  dialogModalRef: RefObject<DialogModalHandle | null>
  /** Pressed in the editor of the tools and not on the home tab. */
  isFromApplication: boolean
  privateWhitelistTestStatus: WhiteListTestStatus | null
  /** The kind of data board that the advisor may open; null until it is known. */
  sjkbType: LoginPermissionType | null
}

/** Opens a tool. False if there is nothing to open. */
export function dispatchToolEntryPress(navigation: Navigation, press: ToolEntryPress): boolean {
  const { code, dialogModalRef, isFromApplication, privateWhitelistTestStatus: testStatus, sjkbType } = press
  if (code === ApplicationCode.Technology) {
    askForContract(dialogModalRef)
    return true
  }
  if (code === ApplicationCode.PrivateWhitelist) {
    return handlePrivateWhitelistPress(navigation, { isFromApplication, testStatus })
  }
  if (code === ApplicationCode.DataBoard) {
    const push = sjkbType === LoginPermissionType.FZR ? pushToLeaderDashboardScreen : pushToAdvisorDashboardScreen
    push(navigation, { permissionType: sjkbType })
    return true
  }
  return dispatchRestToolEntryPress(navigation, code)
}

const actions = new Map<string, (navigation: Navigation) => void>([
  [ApplicationCode.PersonalCard, pushToPersonalCardScreen],
  [ApplicationCode.PromoteLink, (navigation) => pushToPromoteLinksScreen(navigation, { type: 'link' })],
  [ApplicationCode.CustomerPoster, pushToPosterScreen],
  [ApplicationCode.ShareAssistant, pushToShareAssistantScreen],
  [ApplicationCode.MarketClues, pushToMarketingCluesScreen],
  [ApplicationCode.PrivateProduct, pushToProductsScreen],
  [ApplicationCode.Leaderboard, () => nativeToast('“排行榜“功能已经下架，请您添加其他应用')],
  [ApplicationCode.Studio, pushToPartnerStudioScreen],
  [ApplicationCode.BusinessCollege, pushToSchoolOfBusinessScreen],
  [ApplicationCode.TavricCollege, pushToTavricSchoolOfBusinessScreen],
  [ApplicationCode.Certification, pushToQualificationCertificateScreen],
  [ApplicationCode.Database, pushToDatabaseScreen],
  [ApplicationCode.PensionCalculator, pushToPensionCalculatorScreen],
  [
    ApplicationCode.ServiceCharge,
    (navigation) => {
      pushToIncomeScreen(navigation)
      trackPerformPayMore()
    },
  ],
  [
    ApplicationCode.Achievement,
    (navigation) => {
      pushToMyPerformanceScreen(navigation)
      trackPerformYjMore()
    },
  ],
  [ApplicationCode.MarketingProgram, pushToMarketingProgramListScreen],
])

export function dispatchRestToolEntryPress(navigation: Navigation, code: string): boolean {
  actions.get(code)?.(navigation)
  return actions.has(code)
}

type WhitelistPress = { isFromApplication: boolean; testStatus: WhiteListTestStatus | null }

/** Opens the step at which the advisor's application to offer private funds stands. */
export function handlePrivateWhitelistPress(
  navigation: Navigation,
  { isFromApplication, testStatus }: WhitelistPress,
): boolean {
  switch (testStatus?.state) {
    case PrivateWhiteListStateCode.Examinable:
    case PrivateWhiteListStateCode.UnPassTest:
      pushToPrivateWhiteListEnterScreen(navigation)
      return true
    case PrivateWhiteListStateCode.PassTest:
      pushToPrivateWhiteListUploadCertificateScreen(navigation)
      return true
    case PrivateWhiteListStateCode.UnderReview:
    case PrivateWhiteListStateCode.Approved:
    case PrivateWhiteListStateCode.AuditFailed: {
      const { state, auditDesc, approvedDate } = testStatus
      pushToPrivateWhiteListPrviewResultScreen(navigation, { state, auditDesc, approvedDate, isFromApplication })
      return true
    }
    default:
      return false
  }
}

function askForContract(dialogModalRef: ToolEntryPress['dialogModalRef']) {
  dialogModalRef.current?.show({
    dialogView: {
      title: '温馨提示',
      message: '您即将通过“Veltro”小程序与科技公司签订用工合同，是否确认跳转？',
      messageTextStyle: { textAlign: 'left', color: colors.grey },
      buttons: [
        { text: '取消', textStyle: { color: colors.title } },
        { text: '去跳转', textStyle: { color: colors.primary }, onPress: openContract },
      ],
    },
  })
}

function openContract() {
  const contract = { userName: settings.weChat.contractMiniProgram, path: 'pages/main' }
  nativeLaunchMiniProgram(contract).catch((error) => logger('Home', 'contract not opened', error))
}
