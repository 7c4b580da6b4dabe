import { AppEvents, EventBus } from '@/core/appEvents'

/** Tells whoever shows a customer's plans, one by one or in a list, that something has changed. */
export function refreshPlans() {
  EventBus.emit(AppEvents.onRefreshPlanDetail)
  EventBus.emit(AppEvents.onRefreshHistoryPlan)
}
