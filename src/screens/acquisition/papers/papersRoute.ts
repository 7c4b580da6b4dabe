import { type Navigation, pushToScreen } from '@/core/navigation'

export const PAPERS = 'Papers'

export type PapersParams = { type: 'morning' }

export function pushToPapersScreen(navigation: Navigation, params: PapersParams) {
  pushToScreen(navigation, PAPERS, params)
}
