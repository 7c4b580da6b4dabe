import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { requestData } from './requestData'

/** What is shared: its id and its kind of material, "4" being the personal card. */
export type ShareIdRequest = { id: string; type: string }

/** Counts one more share of the material, and names it for the link. */
export async function getShareId(request: ShareIdRequest): Promise<{ shareId: string }> {
  const material = [request.type, request.id].map(encodeURIComponent).join('/')
  type Reply = { SHARE_ID?: string | number | null }
  const data = await requestData<Reply>(`/wd/shopManagerReport/shareReport/${material}`, request)
  return { shareId: String(data?.SHARE_ID ?? '') }
}

export const useQueryShareId = (request: ShareIdRequest) =>
  useQuery({ queryKey: [QueryKeys.ShareReportId, request], queryFn: () => getShareId(request) })
