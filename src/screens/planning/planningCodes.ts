/** The kinds of plan, by the numbers that the app gives them; requests have codes of their own. */
export enum VQPlanType {
  ChildrensEducation = 0,
  PensionPlan = 1,
  FinancialFreedom = 2,
  Security = 3,
}

/** Requests take it as text; see `sexCode`. */
export enum VQSex {
  lady = 0,
  man = 1,
}

export const readSex = (code: string | null | undefined) => (code === '1' ? VQSex.man : VQSex.lady)
export const sexCode = (sex: VQSex): '0' | '1' => (sex === VQSex.lady ? '0' : '1')

/** The way in which a plan's questions are opened. */
export enum VQPlaneSchedule {
  NewCreate = 0,
  /** An unfinished plan is continued. */
  AwaitImprove = 1,
  /** A finished plan is made anew from its answers. */
  Reassess = 3,
  /** Only the existing cover of a security plan is completed. */
  CompleteGuarantee = 4,
}

/** The place from which a finished plan was opened. */
export enum VQHistoryPlaneDetailSchedule {
  FormNewCreate = 0,
  FormHistory = 1,
  FormCustomer = 2,
}

/** The state of a plan. */
export const PlanStatus = { Generated: '1', Unfinished: '0', NotStarted: '-1' } as const

/** The last step of a security plan's questions; with it the plan is made. */
export const SECURITY_PLAN_COMPLETE = '5'

/** The provinces for social insurance. */
export const socialSecurityLocationList = [
  ...['11北京', '12天津', '13河北', '14山西', '15内蒙古', '21辽宁', '22吉林', '23黑龙江', '31上海', '32江苏'],
  ...['33浙江', '34安徽', '35福建', '36江西', '37山东', '41河南', '42湖北', '43湖南', '44广东', '45广西'],
  ...['46海南', '50重庆', '51四川', '52贵州', '53云南', '54西藏', '61陕西', '62甘肃', '63青海', '64宁夏'],
  ...['65新疆', '71台湾', '81香港', '83澳门', '91国外'],
].map((place) => ({ code: place.slice(0, 2), province: place.slice(2) }))
