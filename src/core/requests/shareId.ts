import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { type Fields, requestData, requestRecord, text } from './requestData'

/** The shared material. Type "4" is the personal card. */
export type ShareIdRequest = { id: string; type: string }

/** Counts one more share of the material, and names it for the link. A card is shared even if no name comes. */
export async function getShareId(request: ShareIdRequest): Promise<{ shareId: string }> {
  const material = [request.type, request.id].map(encodeURIComponent).join('/')
  const ask = request.type === '4' ? requestData : requestRecord
  const data = await ask<Fields>(`/wd/shopManagerReport/shareReport/${material}`, request)
  return { shareId: text(data?.SHARE_ID) }
}

export const useQueryShareId = (request: ShareIdRequest) =>
  useQuery({ queryKey: [QueryKeys.ShareReportId, request], queryFn: () => getShareId(request) })
