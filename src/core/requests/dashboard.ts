import { useQuery } from '@tanstack/react-query'
import { type QueryKey, QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { type Fields, figure, list, optional, record, requestData, text } from './requestData'

/** An advisor's right to look at other people's figures. */
export const LoginPermissionType = {
  /** A plain advisor, who sees only their own figures. */
  LCS: 0,
  /** Leader and institutional advisor in one. */
  FZR_TG: 1,
  /** A leader. */
  FZR: 2,
  /** An institutional advisor. */
  TG: 3,
} as const
export type LoginPermissionType = (typeof LoginPermissionType)[keyof typeof LoginPermissionType]

/** 1 for a leader, 2 for an institutional advisor. The servers choose and count accordingly. */
export type LoginType = 1 | 2
export const loginTypeOf = (permission: LoginPermissionType | null): LoginType =>
  permission === LoginPermissionType.FZR ? 1 : 2

/** A query for the signed-in advisor; each set of parameters has an entry of its own. */
export function useAdvisorQuery<Data>(key: QueryKey, params: readonly unknown[], queryFn: () => Promise<Data>) {
  const { isLogin, userId } = useLogin()
  return useQuery({ queryKey: [key, userId, ...params], queryFn, enabled: isLogin })
}

export const requestLoginPermission = () =>
  requestData<{ type?: LoginPermissionType }>('/lcsDataBoard/checkLoginPermission')
export const useQueryLoginPermission = () => useAdvisorQuery(QueryKeys.LoginPermission, [], requestLoginPermission)

// Targets and range

/** New investment of a period. */
const toTargets = (data: Fields, period: string) => {
  const progress = (name: string) => ({
    /** In yuan, like the target. */
    amount: figure(data[name]),
    target: figure(data[`${name}Target`]),
    /** A fraction that may exceed 1. */
    rate: figure(data[`${name}Rate`]),
  })
  return {
    unit: progress(`unitAllAmount${period}`),
    personal: progress(`personalAllAmount${period}`),
    /** The person's part of the organisation's amount, as a fraction. */
    contribution: figure(data[`toUnitAllAmount${period}Rate`]),
  }
}
export type PeriodTargets = ReturnType<typeof toTargets>
export type TargetProgress = PeriodTargets['unit']

const readBoard = record({
  consultantUserName: text,
  chargeUserName: text,
  shopmngUnitname: text,
  areaNum: figure,
  teamNum: figure,
  starConsultantNum: figure,
  consultantNum: figure,
  primaryClientNum: figure,
})
const toBoard = (data: Fields) => ({
  ...readBoard(data),
  /** Of the month, the quarter and the year. */
  targets: [toTargets(data, 'Month'), toTargets(data, 'Season'), toTargets(data, 'Year')] as const,
})
export type DataBoard = ReturnType<typeof toBoard>

export const requestAdviserDataBoard = async (params: { loginType: LoginType }) =>
  optional(toBoard)(await requestData('/lcsDataBoard/queryLcsDataBoard', params))
export const useQueryAdviserDataBoard = (params: { loginType: LoginType }) =>
  useAdvisorQuery(QueryKeys.AdviserDataBoard, [params], () => requestAdviserDataBoard(params))

// Stock

/** Amounts in yuan, held at the end of a period or newly invested during it. */
const readStock = record({
  dataDate: text,
  /** Held in public funds but for money-market ones. */
  fhuoStockAmount: figure,
  /** Held in private funds. */
  smStockAmount: figure,
  /** Newly invested in portfolios of public funds. */
  fhuoGroupAmount: figure,
  /** Newly invested in public funds but for money-market ones. */
  fhuoAmount: figure,
  /** Newly invested in private funds. */
  smAmount: figure,
})
const readStockData = record({ monthList: list(readStock), quarterList: list(readStock), yearList: list(readStock) })
export type StockData = ReturnType<typeof readStockData>

export const requestAdvisorStockData = async (params: { loginType: LoginType }) =>
  optional(readStockData)(await requestData('/lcsDataBoard/queryLcsStockData', params))
export const useQueryAdvisorStockData = (params: { loginType: LoginType }) =>
  useAdvisorQuery(QueryKeys.AdvisorStockData, [params], () => requestAdvisorStockData(params))

// Stars

/** A wealth advisor and the targets of the grade. */
const readStar = record({
  managerUserId: text,
  managerUserName: text,
  starIdCur: text,
  shopmngAreaname: text,
  shopmngTeamname: text,
  priorPeriodStarName: text,
  /** In yuan. */
  fhjSimuStockAmount: figure,
  /** In 万. */
  targetStockScale: figure,
  fhjSimuStockUsers: figure,
  targetStockCustomerNum: figure,
  isFundQualify: figure,
})
export type StarAdvisor = ReturnType<typeof readStar>

const readStarSystem = record({
  /** Advisors who are about to change their grade. */
  planStarMap: optional(
    record({
      planUpStar: list(readStar),
      planUpStarNum: figure,
      planFallStar: list(readStar),
      planFallStarNum: figure,
    }),
  ),
  /** The last rating. */
  priorPeriodMap: optional(
    record({
      upStar: list(readStar),
      upStarNum: figure,
      keepStar: list(readStar),
      keepStarNum: figure,
      fallStar: list(readStar),
      fallStarNum: figure,
    }),
  ),
  /** The number of advisors of each grade. */
  starGroupMap: optional(
    record({
      wealthCounselorNum: figure,
      oneStarNum: figure,
      twoStarNum: figure,
      threeStarNum: figure,
      fourStarNum: figure,
      fiveStarNum: figure,
    }),
  ),
})
export type StarSystem = ReturnType<typeof readStarSystem>

export const requestAdviserStarSystem = async (params: { loginType: LoginType }) =>
  optional(readStarSystem)(await requestData('/star/starSystem', params))
export const useQueryAdviserStarSystem = (params: { loginType: LoginType }) =>
  useAdvisorQuery(QueryKeys.AdviserStarSystem, [params], () => requestAdviserStarSystem(params))
