import { useQuery } from '@tanstack/react-query'
import { QueryKeys } from '../query/queryKeys'
import { useLogin } from '../store/hooks'
import { requestData } from './requestData'

/** Whose figures an advisor may look at. */
export const LoginPermissionType = {
  /** A plain advisor: none but their own. */
  LCS: 0,
  /** Leader and institutional advisor in one. */
  FZR_TG: 1,
  /** A leader. */
  FZR: 2,
  /** An institutional advisor. */
  TG: 3,
} as const
export type LoginPermissionType = (typeof LoginPermissionType)[keyof typeof LoginPermissionType]

export const requestLoginPermission = () =>
  requestData<{ type?: LoginPermissionType }>('/lcsDataBoard/checkLoginPermission')

export function useQueryLoginPermission() {
  const { isLogin, userId } = useLogin()
  return useQuery({
    queryKey: [QueryKeys.LoginPermission, userId],
    queryFn: requestLoginPermission,
    enabled: isLogin,
  })
}
