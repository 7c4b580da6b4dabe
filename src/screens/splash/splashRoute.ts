import { type Navigation, pushToScreen } from '@/core/navigation'

export type SplashGuideParams = { onConfirmPress: () => void }

export function pushToSplashScreen(navigation: Navigation) {
  pushToScreen(navigation, 'Splash')
}

export function pushToSplashGuideScreen(navigation: Navigation, params: SplashGuideParams) {
  pushToScreen(navigation, 'SplashGuide', params)
}
