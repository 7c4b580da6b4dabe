import { type EventProperties, sensorsTrack } from './analytics'

/**
 * The analytics events: one function for each thing that an advisor does or opens. The company's reports expect exactly
 * these names of events and properties, and the Chinese values.
 */
type YesNo = '是' | '否'

const event = (name: string) => () => sensorsTrack(name, {})

const eventWith =
  <Properties extends EventProperties>(name: string) =>
  (properties: Properties) =>
    sensorsTrack(name, properties)

// Tabs, home
export const trackNavTrack = eventWith<{ nav_name: string; nav_title: string }>('nav_track')
export const trackNoticeTrack = eventWith<{ notice_name: string; notice_title: string }>('notice_track')
export const trackHomeIcon = eventWith<{ home_icon_name: string }>('home_icon')
export const trackHomeAssetConfig = eventWith<{ place_name: string }>('asset_allocation')
export const trackHomeNerita = eventWith<{ home_nerita_title: string; home_nerita_subtitle: string }>('home_nerita')
export const trackHomeIndexRotation = event('index_rotation')
export const trackHomeFeaturedList = event('featured_lists')
export const trackHomeCustomer = event('home_customer')
export const trackHomeMarketMore = event('home_market_more')
export const trackHomeNeritaMore = event('home_nerita_more')
export const trackSensorsPopupHome = event('sensors_popup_home')
export const trackTabCustomerView = event('tab_customer_view')
export const trackTabHomeView = event('tab_home_view')
export const trackTabPerformView = event('tab_perform_view')
export const trackTabPromolinkView = event('tab_promolink_view')

type Promotion = { promo_type: string; promo_title: string }
export const trackPromoTrack = eventWith<Promotion>('promo_track')
export const trackMomentBanner = eventWith<Promotion>('promo_track')

type AssistantClick = { module?: string; click_title?: string }
export function trackAssistantBottom(properties: AssistantClick) {
  sensorsTrack('smart_child_click', { module: '底部功能', ...properties })
}
export function trackAssistantEntry(properties: AssistantClick = {}) {
  sensorsTrack('smart_child_click', { module: '入口', place_name: '首页-中部', ...properties })
}
export function trackAssistantTodo(properties: AssistantClick) {
  sensorsTrack('smart_child_click', { module: '本日待办', ...properties })
}
export const trackAssistantOperation = eventWith<{ module: string }>('smart_child_click')

export const trackPerformance = () => sensorsTrack('mine_page', { module: '绩效' })
export const trackQrcode = () => sensorsTrack('mine_page', { module: '二维码' })
export const trackVisitorAnalysis = () => sensorsTrack('mine_page', { module: '访客' })

// Sign-in
export const trackLoginResult = eventWith<{ login_method: string; is_success: YesNo; fail_reason: string }>(
  'login_result',
)

// Friends
export const trackCustomerFilter = eventWith<{ customer_filter_type: string; customer_filter_name: string }>(
  'customer_filter',
)
export const trackCustomerIcon = eventWith<{ customer_icon_name: string }>('customer_icon')
export const trackCustomerRank = eventWith<{ customer_rank_name: string }>('customer_rank')
export const trackCustomerDetail = event('customer_detail')
export const trackCustomerDetailVq = event('customer_detail_vq')
export const trackCustomerDetailIcon = eventWith<{ customer_detail_icon_name: string }>('customer_detail_icon')
export const trackCustomerDetailInfo = eventWith<{ customer_detail_info_tab: string }>('customer_detail_info')
export const trackAssetDiagnosis = eventWith<{
  module: string
  place_name: string
  desc?: string
  fund_code?: string
  group_code?: string
}>('asset_diagnosis_op')

// Performance
export const trackPerformInvestMore = event('perform_invest_more')
export const trackPerformPayMore = event('perform_pay_more')
export const trackPerformYjMore = event('perform_yj_more')

// Planning
type PlanResult = { is_success: YesNo; fail_reason: string }
export const trackVqHomeView = event('vq_home_view')
export const trackVqHomeIcon = eventWith<{ vq_home_icon_name: string }>('vq_home_icon')
export const trackVqHomePlan = eventWith<{ vq_home_plan_name: string }>('vq_home_plan')
export const trackVqHomeXfakIcon = eventWith<{ vq_home_xfak_icon_name: string }>('vq_home_xfak_icon')
export const trackVqHistoryPlanView = event('vq_history_plan_view')
export const trackVqAccountView = event('vq_account_view')
export const trackVqAccountAddButton = event('vq_account_add_button')
export const trackVqAccountCreateView = event('vq_account_create_view')
export const trackVqAccountCreateSuccess = event('vq_account_create_success')
export const trackVqAccountProjectView = eventWith<{ vq_type: string }>('vq_account_project_view')
export const trackVqPlanIncreaseButton = eventWith<{ vq_type: string }>('vq_plan_increase_button')
export const trackVqShareAccountSuccess = eventWith<{ share_type: string }>('vq_share_account_success')
export const trackVqShareProjectSuccess = eventWith<{ vq_type: string; share_type: string }>('vq_share_project_success')
export const trackVqEducationIntroButton = event('vq_education_intro_button')
export const trackVqEducationIntroView = event('vq_education_intro_view')
export const trackVqEducationProjectView = event('vq_education_project_view')
export const trackVqEducationSettingsView = event('vq_education_settings_view')
export const trackVqEducationResult = eventWith<PlanResult>('vq_education_result')
export const trackVqFreedomIntroButton = event('vq_freedom_intro_button')
export const trackVqFreedomIntroView = event('vq_freedom_intro_view')
export const trackVqFreedomProjectView = event('vq_freedom_project_view')
export const trackVqFreedomSettingsView = event('vq_freedom_settings_view')
export const trackVqFreedomResult = eventWith<PlanResult>('vq_freedom_result')
export const trackVqPensionIntroButton = event('vq_pension_intro_button')
export const trackVqPensionIntroView = event('vq_pension_intro_view')
export const trackVqPensionMemberView = event('vq_pension_member_view')
export const trackVqPensionProjectView = event('vq_pension_project_view')
export const trackVqPensionSettingsView = event('vq_pension_settings_view')
export const trackVqPensionResult = eventWith<PlanResult>('vq_pension_result')
export const trackVqInsuranceIntroButton = event('vq_insurance_intro_button')
export const trackVqInsuranceIntroView = event('vq_insurance_intro_view')
export const trackVqInsuranceMemberView = event('vq_insurance_member_view')
export const trackVqInsuranceMemberInfoView = event('vq_insurance_member_info_view')
export const trackVqInsuranceMemberIncomeView = event('vq_insurance_member_income_view')
export const trackVqInsuranceMemberDutyView = event('vq_insurance_member_duty_view')
export const trackVqInsuranceMemberInsuranceView = event('vq_insurance_member_insurance_view')
export const trackVqInsuranceProjectView = event('vq_insurance_project_view')
export const trackVqInsuranceReportView = event('vq_insurance_report_view')
export const trackVqInsuranceResult = eventWith<PlanResult>('vq_insurance_result')

// Posters, papers, sharing
export const trackPosterDetailView = eventWith<{ poster_detail_title: string }>('poster_detail_view')
export const trackPosterDetailButton = eventWith<{ poster_detail_title: string; poster_detail_button: string }>(
  'poster_detail_button',
)
export const trackShareInCome = eventWith<{ scs_share_pagename: string; scs_share_buttonname: string }>('scs_share')
export const trackContentShareEvent = eventWith<{ click_title: string; module: string; place_name?: string }>(
  'content_share_event',
)
export const trackShareModalAction = eventWith<{
  app_share_windows_url: string
  app_share_windows_direction: string
  app_share_windows_title?: string
}>('app_share_windows')
export const trackHomeMarket = eventWith('home_market')
export const trackMarketnewsDetailView = eventWith('marketnews_detail_view')
export const track_marketnews_detail_button = eventWith('marketnews_detail_button')
export const trackNeritanewsDetailView = eventWith('neritanews_detail_view')
export const track_neritanews_button = eventWith('neritanews_button')
export const track_neritanews_view = eventWith('neritanews_view')
export const trackPopupStop = eventWith('popup_stop')
export const trackPromoIcon = eventWith('promo_icon')
