import { ovlRequestCommon } from '../http/client'

export type StarDetail = Record<string, unknown>

export async function requestStarWealthDetail(): Promise<StarDetail | null> {
  return (await ovlRequestCommon<{ data?: StarDetail | null }>({ path: '/star/detail' })).data ?? null
}
