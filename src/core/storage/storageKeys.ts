/** Keys of small stored values. Parameters and the user id are appended to them. */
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

/** Every key of stored customers' answers begins with this. They belong to the advisor who asked the customers. */
export const CUSTOMER_ANSWERS = '@VQPlanCustomer'
