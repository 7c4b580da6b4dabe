/*
 * Defines the picture sharing screen's route name, its parameters and the typed function that
 * opens it.
 */
import { pushTo } from '@/core/navigation'

export const SHARE_IMAGE = 'ShareImage'

export type ShareImageRouteParams = { title?: string; imageUri: string }

export const pushToShareImageScreen = pushTo<ShareImageRouteParams>(SHARE_IMAGE)
