import { ovlRequestCommon } from '../http/client'
import type { ServerReply } from '../http/serverReply'

/** "1" a morning paper, "2" a video, "3" a poster, "4" an article. */
export type MaterialType = '1' | '2' | '3' | '4'
export type MaterialRecord = { tuijianId: string; materialType: MaterialType }

/** Tells the server that the advisor has opened the material. */
export function requestDailyRecommendReadRecord(record: MaterialRecord): Promise<ServerReply> {
  return ovlRequestCommon({ path: '/wd/materialLibraryController/readMaterialRecord', params: record })
}

export const readMaterialRecord = requestDailyRecommendReadRecord

/** The same for a press: it is only counted, so nobody waits for it or hears of a failure. */
export function countReading(tuijianId: string, materialType: MaterialType) {
  readMaterialRecord({ tuijianId, materialType }).catch(() => {})
}
