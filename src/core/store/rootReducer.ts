import { pickBy } from 'es-toolkit/object/pickBy'
import { combineReducers } from 'redux'
import { advancePlanDetailById } from './slices/advancePlanDetailById'
import { appInfo } from './slices/appInfo'
import { assistantCounterparts } from './slices/assistantCounterparts'
import { assistantMessages } from './slices/assistantMessages'
import { authReducer } from './slices/auth'
import { complianceStatusById } from './slices/complianceStatusById'
import { customerAssetsDebtReducer } from './slices/customerAssetsDebtById'
import { domains } from './slices/domains'
import { familyBudgetListReducer } from './slices/familyBudgetsByOrderId'
import { familyMemberListReducer } from './slices/familyMembersByOrderId'
import { fapExamineDetailById } from './slices/fapExamineDetailById'
import { fileListReducer } from './slices/fileList'
import { folderListReducer } from './slices/folderList'
import { gestureEnable } from './slices/gestureEnable'
import { helpCenterMenuAndHotList } from './slices/helpCenterMenuAndHotList'
import { mainPopup } from './slices/mainPopup'
import { membersEducationReducer } from './slices/membersEducation'
import { membersInsuranceReducer } from './slices/membersInsurance'
import { membersPension } from './slices/membersPension'
import { messageSettingById } from './slices/messageSettingById'
import { moduleRoleById } from './slices/moduleRoleById'
import { nowTime } from './slices/nowTime'
import { onlineshopGeneralByIdReducer } from './slices/onlineshopGeneralById'
import { planPriorities } from './slices/planPriorities'
import { privateLibray } from './slices/privateLibray'
import { privateShelvesByModule } from './slices/privateShelvesByModule'
import { promoteList } from './slices/promoteList'
import { serverMaintainingMessages } from './slices/serverMaintainingMessages'
import { targetPlans } from './slices/targetPlans'
import { tradeRecordById } from './slices/tradeRecordById'
import { userIdReducer } from './slices/userId'
import { usersByIdReducer } from './slices/usersById'

const slices = combineReducers({
  domains,
  auth: authReducer,
  appInfo,
  userId: userIdReducer,
  usersById: usersByIdReducer,
  fileList: fileListReducer,
  folderList: folderListReducer,
  onlineshopGeneralById: onlineshopGeneralByIdReducer,
  privateLibray,
  privateShelvesByModule,
  promoteList,
  messageSettingById,
  helpCenterMenuAndHotList,
  advancePlanDetailById,
  fapExamineDetailById,
  gestureEnable,
  nowTime,
  assistantMessages,
  assistantCounterparts,
  familyMembersByOrderId: familyMemberListReducer,
  familyBudgetsByOrderId: familyBudgetListReducer,
  customerAssetsDebtById: customerAssetsDebtReducer,
  membersInsurance: membersInsuranceReducer,
  membersEducation: membersEducationReducer,
  membersPension,
  targetPlans,
  planPriorities,
  complianceStatusById,
  serverMaintainingMessages,
  mainPopup,
  moduleRoleById,
  tradeRecordById,
})
export type RootState = ReturnType<typeof slices>

/** The slices that are stored on the device. */
export const persistedKeys = [
  'domains',
  'userId',
  'usersById',
  'fileList',
  'folderList',
  'onlineshopGeneralById',
  'privateLibray',
  'privateShelvesByModule',
  'promoteList',
  'messageSettingById',
  'helpCenterMenuAndHotList',
  'familyMembersByOrderId',
  'familyBudgetsByOrderId',
  'customerAssetsDebtById',
  'membersInsurance',
  'membersEducation',
  'membersPension',
  'targetPlans',
  'planPriorities',
  'moduleRoleById',
  'tradeRecordById',
] as const satisfies (keyof RootState)[]

/**
 * Copies of server lists, which are shown until fresh ones have loaded. Another build may need them in another form, so
 * copies of another build are not used.
 */
const copiedKeys: readonly string[] = [
  'fileList',
  'folderList',
  'onlineshopGeneralById',
  'helpCenterMenuAndHotList',
  'tradeRecordById',
] satisfies (typeof persistedKeys)[number][]
export const isCopiedList = (key: string) => copiedKeys.includes(key)

/** Answers of customers, by the order that they belong to. */
const answerKeys: readonly string[] = [
  'familyMembersByOrderId',
  'familyBudgetsByOrderId',
  'customerAssetsDebtById',
  'membersInsurance',
  'membersEducation',
  'membersPension',
  'targetPlans',
  'planPriorities',
] satisfies (typeof persistedKeys)[number][]
export const isKeptByOrder = (key: string) => answerKeys.includes(key)

/** Slices that belong to the device, and stay when another advisor signs in. */
const deviceKeys = [
  'domains',
  'auth',
  'appInfo',
  'gestureEnable',
  'nowTime',
  'serverMaintainingMessages',
] as const satisfies (keyof RootState)[]

const FORGET_OTHER_ADVISORS = 'FORGET_OTHER_ADVISORS'
export const forgetOtherAdvisors = (userId: string) => ({ type: FORGET_OTHER_ADVISORS, userId })

const FORGET_COPIED_LISTS = 'FORGET_COPIED_LISTS'
export const forgetCopiedLists = () => ({ type: FORGET_COPIED_LISTS })

/** Slices that are left out of the state start again from their initial values. */
export const rootReducer: typeof slices = (state, action) => {
  if (state && action.type === FORGET_COPIED_LISTS) return slices(withoutCopies(state as RootState), action)
  if (state && action.type === FORGET_OTHER_ADVISORS) {
    const { userId } = action as ReturnType<typeof forgetOtherAdvisors>
    return slices(onlyOf(userId, state as RootState), action)
  }
  return slices(state, action)
}

const withoutCopies = (state: RootState): Partial<RootState> => pickBy(state, (_value, key) => !isCopiedList(key))

function onlyOf(userId: string, state: RootState): Partial<RootState> {
  const device = Object.fromEntries(deviceKeys.map((key) => [key, state[key]]))
  // A sign-in stores the new advisor's record before it sets the id.
  const user = state.usersById[userId]
  return { ...device, usersById: user ? { [userId]: user } : {} }
}
