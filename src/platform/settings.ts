import { pageOrigin } from './http'

/** In a browser, the stand-in server plays all other servers. So only its address is used. */
const at = (address: string) => (pageOrigin ? address.replace(/^https?:\/\/[^/]*/, pageOrigin) : address)

const pairs = (list: string) => list.split(',').map((pair) => pair.split(':') as [name: string, value: string])

/**
 * Values that differ between installations. The ones here are examples: set the EXPO_PUBLIC_ variable beside a value
 * when you build the app. (The bundler replaces the variables by their full names, so they can't be read in a loop.)
 */
export const settings = {
  /** The servers of each environment: one for the app's own API, and the company's fund site. */
  ovlDomains: {
    Test: at(process.env.EXPO_PUBLIC_OVL_TEST ?? 'https://test.orvela.example'),
    Fabuji: at(process.env.EXPO_PUBLIC_OVL_FABUJI ?? 'https://pre.orvela-release.example'),
    Product: at(process.env.EXPO_PUBLIC_OVL_PRODUCT ?? 'https://www.orvela.example'),
  },
  zirivuDomains: {
    Test: at(process.env.EXPO_PUBLIC_ZIRIVU_TEST ?? 'https://test.zirivu.example'),
    Fabuji: at(process.env.EXPO_PUBLIC_ZIRIVU_FABUJI ?? 'https://pre.zirivu.example'),
    Product: at(process.env.EXPO_PUBLIC_ZIRIVU_PRODUCT ?? 'https://www.zirivu.example'),
  },
  /** The fund site's test environment has its files on another host. These are the beginnings of the two addresses. */
  fundSiteFiles: {
    test: process.env.EXPO_PUBLIC_FUND_FILES_TEST ?? 'https://test.',
    acceptance: process.env.EXPO_PUBLIC_FUND_FILES_ACCEPTANCE ?? 'https://uat.',
  },
  /** The servers that announce maintenance. */
  versionServers: {
    test: at(process.env.EXPO_PUBLIC_VERSION_TEST ?? 'https://test.orvela.example'),
    production: at(process.env.EXPO_PUBLIC_VERSION_PRODUCTION ?? 'https://www.orvela.example'),
  },
  /** Other origins whose pages may call functions of the app, separated by commas. */
  trustedPageOrigins: (process.env.EXPO_PUBLIC_TRUSTED_PAGE_ORIGINS ?? '').split(',').filter(Boolean),

  pages: {
    privacyPolicy: at(process.env.EXPO_PUBLIC_PRIVACY_PAGE ?? 'https://www.orvela.example/wechat/#/privacy'),
    businessSchool: at(process.env.EXPO_PUBLIC_SCHOOL_PAGE ?? 'https://school.orvela.example/wechat/#/download'),
    filingLookup: at(process.env.EXPO_PUBLIC_FILING_PAGE ?? 'https://filing.example/wechat/#/filing'),
    appStore: process.env.EXPO_PUBLIC_APP_STORE_PAGE ?? 'https://apps.example/orvela',
  },
  /** The partner's page, which signs the advisor in with a token. */
  healthPackagePages: {
    test: at(process.env.EXPO_PUBLIC_HEALTH_PAGE_TEST ?? 'https://test.health.example/wechat/#/health'),
    production: at(process.env.EXPO_PUBLIC_HEALTH_PAGE ?? 'https://health.example/wechat/#/health'),
  },
  /** The servers of market indices. The first one requires a referrer. */
  quotes: {
    primary: at(process.env.EXPO_PUBLIC_QUOTES ?? 'https://quotes.example'),
    primaryReferer: process.env.EXPO_PUBLIC_QUOTES_REFERER ?? 'https://finance.example',
    fallback: at(process.env.EXPO_PUBLIC_QUOTES_FALLBACK ?? 'https://quotes-fallback.example'),
  },
  /** Keys of pages in the content service. */
  helpCenter: {
    column: process.env.EXPO_PUBLIC_HELP_COLUMN ?? 'appHelpCenter',
    customerDynamicsPage: process.env.EXPO_PUBLIC_HELP_DYNAMICS ?? 'customerDynamics',
  },

  weChat: {
    appId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? 'wx-orvela-example',
    universalLink: process.env.EXPO_PUBLIC_WECHAT_LINK ?? 'https://www.orvela.example/app/',
    /** The company's own mini program. It is opened by actions that don't name one. */
    miniProgram: process.env.EXPO_PUBLIC_MINI_PROGRAM ?? 'gh_orvela_example',
    /** The partner's mini program in which advisors sign their contract. */
    contractMiniProgram: process.env.EXPO_PUBLIC_CONTRACT_MINI_PROGRAM ?? 'gh_contract_example',
    /** The host of articles from official accounts. */
    articleHost: process.env.EXPO_PUBLIC_WECHAT_ARTICLE_HOST ?? 'articles.example',
  },

  /** The app's name on the phone, which may be part of the phone's user agent. */
  appDisplayName: process.env.EXPO_PUBLIC_APP_DISPLAY_NAME ?? '理财师工作台',
  /** The notice about the operating company at the bottom of the sign-in screen. */
  companyNotice: process.env.EXPO_PUBLIC_COMPANY_NOTICE ?? 'Tavric 旗下理财师工作平台',
  fundSalesCompany: process.env.EXPO_PUBLIC_FUND_SALES_COMPANY ?? 'Tavric基金销售',
  rightsNotice: process.env.EXPO_PUBLIC_RIGHTS_NOTICE ?? 'Tavric 版权所有',
  hotline: process.env.EXPO_PUBLIC_HOTLINE ?? '4000000000',
  filingNumber: process.env.EXPO_PUBLIC_FILING_NUMBER ?? '示例备00000000号-1A',
  /** The one account that doesn't see the business college nor, on Android, private funds. */
  accountWithoutCollege: process.env.EXPO_PUBLIC_ACCOUNT_WITHOUT_COLLEGE ?? 'U-REVIEW',
  /** The name of the money-market fund 000009. */
  eWalletFundName: process.env.EXPO_PUBLIC_E_WALLET_FUND ?? 'e钱包货币',
  /** Portfolios whose purchase doesn't make a friend a new investor, separated by commas. */
  uncountedPortfolios: (process.env.EXPO_PUBLIC_UNCOUNTED_PORTFOLIOS ?? 'DunmoreAmbry,DunmoreSorrel').split(','),
  /** Private funds whose figures are hidden: parts of their names, separated by commas. */
  hiddenPrivateFunds: (process.env.EXPO_PUBLIC_HIDDEN_PRIVATE_FUNDS ?? '').split(',').filter(Boolean),
  /**
   * Products of other companies in the breakdown of early service fees. Each has the server's field and the product's
   * name.
   */
  feeProducts: {
    exchange: pairs(
      process.env.EXPO_PUBLIC_EXCHANGE_FEE_PRODUCTS ??
        'exchangeFirstCommission:稳享一号,exchangeSecondCommission:稳享二号',
    ),
    partnerFunds: pairs(
      process.env.EXPO_PUBLIC_PARTNER_FEE_FUNDS ??
        'partnerFundFirstCommission:青屿稳益纯债,partnerFundSecondCommission:澜川价值精选混合,partnerFundThirdCommission:砚山全球精选',
    ),
  },
}
