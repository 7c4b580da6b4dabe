/*
 * Defines the long picture screen's route name, its parameters and the typed function that opens
 * it.
 */
import { pushTo } from '@/core/navigation'

export const LONG_IMAGE = 'LongImage'

export type LongImageRouteParams = { title?: string; imageUri: string }

export const pushToLongImageScreen = pushTo<LongImageRouteParams>(LONG_IMAGE)
