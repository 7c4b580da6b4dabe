import { useEffect, useEffectEvent } from 'react'
import type { InsurancePlanDetail } from './requests/securityPlan'

/** Events with which features tell each other of changes without importing each other, each with its arguments. */
export type AppEventPayloads = {
  OnEditPersonalInfo: []
  OnKYCSetting: []
  OnRemarkSaved: [{ userId: string; remark: string }]
  OnSecurityPlanLoaded: [InsurancePlanDetail]
  OnAssisantTodosShow: [{ show: boolean }]
  OnUnreadMessageChanged: []
  OnVideoModalChanged: [{ toVisible: boolean }]
  onRefreshCredentialsList: []
  onRefreshGroups: []
  onRefreshHistoryPlan: []
  onRefreshPlanDetail: []
  Test: [{ name: string; age: number }]
}
export type AppEventName = keyof AppEventPayloads

export const AppEvents = {
  OnEditPersonalInfo: 'OnEditPersonalInfo',
  OnKYCSetting: 'OnKYCSetting',
  OnRemarkSaved: 'OnRemarkSaved',
  OnSecurityPlanLoaded: 'OnSecurityPlanLoaded',
  OnAssisantTodosShow: 'OnAssisantTodosShow',
  OnUnreadMessageChanged: 'OnUnreadMessageChanged',
  OnVideoModalChanged: 'OnVideoModalChanged',
  onRefreshCredentialsList: 'onRefreshCredentialsList',
  onRefreshGroups: 'onRefreshGroups',
  onRefreshHistoryPlan: 'onRefreshHistoryPlan',
  onRefreshPlanDetail: 'onRefreshPlanDetail',
  Test: 'Test',
} as const satisfies { [Name in AppEventName]: Name }

type Handler<Name extends AppEventName> = (...payload: AppEventPayloads[Name]) => void
type Subscriber = { name: AppEventName; handler: Handler<never> }

const subscribers = new Set<Subscriber>()

export const EventBus = {
  on<Name extends AppEventName>(name: Name, handler: Handler<Name>) {
    const subscriber = { name, handler }
    subscribers.add(subscriber)
    return { remove: () => void subscribers.delete(subscriber) }
  },
  /** Calls the handlers at once, in the order in which they subscribed. */
  emit<Name extends AppEventName>(name: Name, ...payload: AppEventPayloads[Name]) {
    for (const subscriber of [...subscribers]) {
      if (subscriber.name === name) (subscriber.handler as Handler<Name>)(...payload)
    }
  },
}

/** Calls the handler at each such event while the component is mounted. */
export function useAppEvent<Name extends AppEventName>(name: Name, handler: Handler<Name>) {
  const newest = useEffectEvent(handler)
  useEffect(() => EventBus.on(name, (...payload) => newest(...payload)).remove, [name])
}
