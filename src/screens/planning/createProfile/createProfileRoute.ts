import { type Navigation, pushToScreen } from '@/core/navigation'
import type { VQPlanType, VQSex } from '../planningCodes'

export const VQ_CREATE_PROFILE = 'VQCreateProfile'

export type NewProfile = { type: VQPlanType; userName: string; userSex: VQSex }

export type CreateProfileParams = {
  type: VQPlanType
  /** Takes the name and the sex, and then nothing else is asked for; without it the friend's plan begins. */
  onNextPress?: (profile: NewProfile) => void
}

export function pushToVQCreateProfileScreen(navigation: Navigation, params: CreateProfileParams) {
  pushToScreen(navigation, VQ_CREATE_PROFILE, params)
}
