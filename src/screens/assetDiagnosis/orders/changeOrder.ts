import { AppEvents, EventBus } from '@/core/appEvents'
import { inTurn } from '@/core/inTurn'

/** Sends a change of an order after the one before it, and tells all lists and pages that show the order. */
export const changeOrder = <Reply>(orderId: string, request: () => Promise<Reply>): Promise<Reply> =>
  inTurn(`expert order ${orderId}`, async () => {
    const reply = await request()
    EventBus.emit(AppEvents.OnKYCSetting)
    return reply
  })
