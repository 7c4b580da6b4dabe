import { pushTo } from '@/core/navigation'
import type { VQPlanType, VQSex } from '../planningCodes'

export const VQ_CREATE_PROFILE = 'VQCreateProfile'

export type CreateProfileParams = {
  type: VQPlanType
  /** When given, the screen only asks for name and sex, and calls this with them. */
  onNextPress?: (profile: { type: VQPlanType; userName: string; userSex: VQSex }) => void
}

export const pushToVQCreateProfileScreen = pushTo<CreateProfileParams>(VQ_CREATE_PROFILE)
