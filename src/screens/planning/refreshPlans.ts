import { AppEvents, EventBus } from '@/core/appEvents'

/** Has the plan hub and the lists of plans load anew. */
export function refreshPlans() {
  EventBus.emit(AppEvents.onRefreshPlanDetail)
  EventBus.emit(AppEvents.onRefreshHistoryPlan)
}
