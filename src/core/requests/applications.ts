import { ovlRequestCommon } from '../http/client'
import { QueryKeys } from '../query/queryKeys'
import { useRecord } from '../query/useRecord'
import { requestData } from './requestData'

/** The home tab's tools as the server names them. */
export const ApplicationCode = {
  PersonalCard: 'grmp',
  PromoteLink: 'tglj',
  CustomerPoster: 'hkhb',
  ShareAssistant: 'fxzs',
  MarketClues: 'yxxs',
  PrivateProduct: 'smcp',
  FundHealthDiagnosis: 'jjjz',
  Leaderboard: 'phb',
  Studio: 'gzs',
  BusinessCollege: 'sxy',
  TavricCollege: 'kqxy',
  Certification: 'zgrz',
  PrivateWhitelist: 'smbmd',
  Database: 'zlk',
  PensionCalculator: 'yljsq',
  ServiceCharge: 'fwf',
  Achievement: 'yj',
  Technology: 'kjlx',
  DataBoard: 'shkb',
  MarketingProgram: 'yxfa',
  /** Opens the editor of the tools. */
  More: 'more',
} as const
export type ApplicationCode = (typeof ApplicationCode)[keyof typeof ApplicationCode]

export type HomeApplicationItem = { iconCode: string }

const all = { all: '1' }
export const requestHomeApplicationSort = async () =>
  (await requestData<HomeApplicationItem[]>('/wd/tool/iconConfigList', all)) ?? []
export const saveHomeApplications = (tools: HomeApplicationItem[]) =>
  ovlRequestCommon({ path: '/wd/tool/iconConfigSave', params: { iconConfigList: JSON.stringify(tools) } })

/** The tools on the advisor's home tab, in order. */
export const useHomeApplications = (userId: string) =>
  useRecord({
    queryKey: [QueryKeys.HomeApplication, all, userId],
    queryFn: requestHomeApplicationSort,
    save: saveHomeApplications,
    enabled: userId !== '',
  })
