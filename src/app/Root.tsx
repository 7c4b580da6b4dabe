import { ScreenFrame } from '@/platform/ScreenFrame'

/** The app's code comes when the frame asks for it. */
const loadApp = () => (require('./App') as typeof import('./App')).App

export const Root = () => <ScreenFrame loadApp={loadApp} />
