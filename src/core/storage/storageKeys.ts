/** Keys of the app's small stored values; parameters and the user id are added behind them. */
export const StorageKeys = {
  IsLogin: '@IsLogin',
  LastLoginUser: '@LastLoginUser',
  FixAuth: '@FixAuth',
  EnvDomain: '@EnvDomain',
  LastHandledWxBoardUrl: '@LastHandledWxBoardUrl',
  UseLocalAuthentiation: '@UseLocalAuthentiation',
  UseGesturePassword: '@UseGesturePassword',
  GesturePathVisibility: '@GesturePathVisibility',
  GesturePasswordSettingGuided: '@GesturePasswordSettingGuided',
  GesturePasswordValue: '@GesturePasswordValue',
  VQPlanDescVisited: '@VQPlanDescVisited',
  VQPlanCustomerBaseInfo: '@VQPlanCustomerBaseInfo',
  VQPlanCustomerGuarantee: '@VQPlanCustomerGuarantee',
  VQPlanCustomerInpoutAndOutput: '@VQPlanCustomerInpoutAndOutput',
  VQPlanCustomerFamilyEconoDuty: '@VQPlanCustomerFamilyEconoDuty',
  SplashVideoMuted: '@SplashVideoMuted',
  BasicLawPopupDate: '@BasicLawPopupDate',
  AssistantWelcome: '@AssistantWelcome',
  TwoGuideViewed: '@TwoGuideViewed',
  HideHomeMiniActivityDate: '@HideHomeMiniActivityDate',
  TechnologyCompanySignPopup: '@TechnologyCompanySignPopup',
  FundSearchHistory: '@FundSearchHistory',
} as const

/** What customers have answered: each key begins so, and it belongs to the advisor who asked them. */
export const CUSTOMER_ANSWERS = '@VQPlanCustomer'
