import type { Auth } from '@/core/store/slices/auth'

const START_ROUTES = new Set(['Splash', 'SplashGuide'])
const SIGN_IN_ROUTES = new Set([
  'Login',
  'Authority',
  'Web',
  'Dev',
  'QA',
  'OnlineAgreement',
  'AgreementPage',
  'SignedResult',
  'ServerMaintainingTipDetail',
  'CancleAccountResult',
])

/** The app moves between the start, the sign-in and the tabs by changing the sign-in state. */
export function isRouteAllowed(name: string, auth: Auth): boolean {
  if (auth === 'splashing') return START_ROUTES.has(name)
  if (auth === 'unlogin') return SIGN_IN_ROUTES.has(name)
  return name !== 'Splash' && name !== 'Login'
}
