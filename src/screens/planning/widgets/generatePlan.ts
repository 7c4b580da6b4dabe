import type { RequestError } from '@/core/http/errors'
import { refreshPlans } from '../refreshPlans'
import type { GeneratingModalHandle } from './GeneratingModal'

type Generation<Plan> = {
  request: () => Promise<Plan>
  track: (result: { is_success: '是' | '否'; fail_reason: string }) => void
  /** Opens the result. The overlay closes after that, or after the promise that this returns. */
  open: (plan: Plan) => unknown
}

/** Has the server make a plan while the overlay covers its questions. */
export async function generatePlan<Plan>(
  overlay: GeneratingModalHandle | null,
  { request, track, open }: Generation<Plan>,
) {
  overlay?.start()
  try {
    const plan = await request()
    track({ is_success: '是', fail_reason: '' })
    refreshPlans()
    overlay?.notifyRequestSuccess({
      async onGeneratingCompleted(onPushCompleted) {
        await open(plan)
        onPushCompleted()
      },
    })
  } catch (error) {
    const failure = error as Partial<RequestError>
    track({ is_success: '否', fail_reason: failure.message || '未知原因' })
    overlay?.notifyRequestFailed(failure)
  }
}
