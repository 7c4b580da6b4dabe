/** The kinds of plan, by the numbers that the app gives them; requests have codes of their own. */
export enum VQPlanType {
  ChildrensEducation = 0,
  PensionPlan = 1,
  FinancialFreedom = 2,
  Security = 3,
}

/** Travels as text. */
export enum VQSex {
  lady = 0,
  man = 1,
}

export const readSex = (code: string | null | undefined) => (code === '1' ? VQSex.man : VQSex.lady)
export const sexCode = (sex: VQSex): '0' | '1' => (sex === VQSex.lady ? '0' : '1')

/** How the questions of a plan are entered. */
export enum VQPlaneSchedule {
  NewCreate = 0,
  /** Goes on with what was answered before. */
  AwaitImprove = 1,
  /** The same for a security plan that was found on adding a friend. */
  AddAwaitImprove = 2,
  /** A finished plan is made anew from its answers. */
  Reassess = 3,
  /** Completes what a security plan knows of the existing cover. */
  CompleteGuarantee = 4,
}

/** From where a friend's plans or a finished plan were opened. */
export enum VQHistoryPlaneDetailSchedule {
  FormNewCreate = 0,
  FormHistory = 1,
  FormCustomer = 2,
}

/** How far a plan has come. */
export const PlanStatus = { Generated: '1', Unfinished: '0', NotStarted: '-1' } as const

/** The last step of a security plan's questions; with it the plan is made. */
export const SECURITY_PLAN_COMPLETE = '5'

/** Where somebody is insured by the state. */
export const socialSecurityLocationList = [
  ...['11北京', '12天津', '13河北', '14山西', '15内蒙古', '21辽宁', '22吉林', '23黑龙江', '31上海', '32江苏'],
  ...['33浙江', '34安徽', '35福建', '36江西', '37山东', '41河南', '42湖北', '43湖南', '44广东', '45广西'],
  ...['46海南', '50重庆', '51四川', '52贵州', '53云南', '54西藏', '61陕西', '62甘肃', '63青海', '64宁夏'],
  ...['65新疆', '71台湾', '81香港', '83澳门', '91国外'],
].map((place) => ({ code: place.slice(0, 2), province: place.slice(2) }))
