import { ovlRequestCommon, type ServerReply } from '../http/client'

/** Material that the advisor has opened: "1" a morning paper, "2" a video, "3" a poster, "4" an article. */
export type MaterialRecord = { tuijianId: string; materialType: '1' | '2' | '3' | '4' }

export function requestDailyRecommendReadRecord(record: MaterialRecord): Promise<ServerReply> {
  return ovlRequestCommon({ path: '/wd/materialLibraryController/readMaterialRecord', params: record })
}

export const readMaterialRecord = requestDailyRecommendReadRecord
