import type { ReactNode } from 'react'
import type { PerCode } from '@/core/session/permissions'
import { useUserPermission } from './useUserPermission'

/** Shows its content only to advisors who have the right. */
export function UserPermission({ perCode, children }: { perCode: PerCode; children?: ReactNode }) {
  return useUserPermission({ perCode }).visible ? children : null
}
