import type { ReactNode } from 'react'
import type { PerCode } from '@/core/session/permissions'
import { useUserPermission } from './useUserPermission'

/** Shows its content to advisors who hold the permission. */
export function UserPermission({ perCode, children }: { perCode: PerCode; children?: ReactNode }) {
  return useUserPermission({ perCode }).visible ? children : null
}
