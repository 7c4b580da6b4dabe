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

/** Changing the sign-in state is how the app moves between start, sign-in and work. */
export function isRouteAllowed(name: string, auth: Auth): boolean {
  if (auth === 'splashing') return START_ROUTES.has(name)
  if (auth === 'unlogin') return SIGN_IN_ROUTES.has(name)
  return name !== 'Splash' && name !== 'Login'
}
