/*
 * Names the routes of both screens and types the guide's parameters.
 */
import { pushTo } from '@/core/navigation'

export type SplashGuideParams = { onConfirmPress: () => void }

export const pushToSplashScreen = pushTo('Splash')
export const pushToSplashGuideScreen = pushTo<SplashGuideParams>('SplashGuide')
