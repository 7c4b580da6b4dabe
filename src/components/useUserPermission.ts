import { type PerCode, PerSupportFlags } from '@/core/session/permissions'
import { useUser } from '@/core/store/hooks'

/** Whether the signed-in advisor may use the feature behind a permission code. */
export function useUserPermission({ perCode }: { perCode: PerCode }) {
  const permissions = useUser()?.permissions ?? []
  const visible = permissions.some(
    (entry) => entry.perCode === perCode && entry.supportFlag === PerSupportFlags.Support,
  )
  return { visible }
}
