import { type PerCode, PerSupportFlags } from '@/core/session/permissions'
import { useUser } from '@/core/store/hooks'

/** Tells whether the signed-in advisor has the right with this code. */
export function useUserPermission({ perCode }: { perCode: PerCode }) {
  const permissions = useUser()?.permissions ?? []
  const visible = permissions.some(
    (entry) => entry.perCode === perCode && entry.supportFlag === PerSupportFlags.Support,
  )
  return { visible }
}
