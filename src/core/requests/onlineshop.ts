import { type CustomerDynamicItem, requestCustomerDynamicList } from './dynamics'
import { type NoticeItem, requestNoticeList } from './notices'
import { type MorningPaperItem, requestMorningPaperList, requestWeekPaperList, type WeekPaperItem } from './papers'
import { type Page, requestData } from './requestData'

/** The part of the advisor's shop that the home tab shows. */
export type OnlineshopGeneral = {
  noticeList: Page<NoticeItem>
  dynamicList: Page<CustomerDynamicItem>
  morningList: Page<MorningPaperItem>
  weeklyList: Page<WeekPaperItem>
  isNewShopManager: boolean
  latestMorningFinance: unknown
}

export async function requestOnlineshopGeneral(): Promise<OnlineshopGeneral> {
  const [noticeList, dynamicList, morningList, weeklyList, manager, latestMorningFinance] = await Promise.all([
    requestNoticeList({ page: '1', rows: '1', SUBCOLUMN_CODE: 'houseKeeperNotice' }),
    requestCustomerDynamicList({ page: '1', rows: '20', month: '' }),
    requestMorningPaperList({ page: '1', rows: '3', flag: '0' }),
    requestWeekPaperList({ page: '1', rows: '2' }),
    requestData<{ Flag?: string }>('/wd/AgreeManager/isNewShopManager'),
    requestData('/financialNews/getLatestNews'),
  ])
  const isNewShopManager = manager?.Flag === 'T'
  return { noticeList, dynamicList, morningList, weeklyList, isNewShopManager, latestMorningFinance }
}
