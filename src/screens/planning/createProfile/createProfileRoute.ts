import { pushTo } from '@/core/navigation'
import type { VQPlanType, VQSex } from '../planningCodes'

export const VQ_CREATE_PROFILE = 'VQCreateProfile'

export type CreateProfileParams = {
  type: VQPlanType
  /** Given, the screen only asks for name and sex, and hands them over. */
  onNextPress?: (profile: { type: VQPlanType; userName: string; userSex: VQSex }) => void
}

export const pushToVQCreateProfileScreen = pushTo<CreateProfileParams>(VQ_CREATE_PROFILE)
