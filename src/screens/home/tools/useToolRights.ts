import { useUserPermission } from '@/components/useUserPermission'
import { LoginPermissionType, useQueryLoginPermission } from '@/core/requests/dashboard'
import { PerCodes } from '@/core/session/permissions'
import { useRootSelector } from '@/core/store/hooks'

/** The advisor's rights to tools. `sjkbType` is null until the kind of data board is known. */
export function useToolRights() {
  const sjkbType = useQueryLoginPermission().data?.type ?? null
  const { visible: hasStudio } = useUserPermission({ perCode: PerCodes.STUDIO })
  const hasTechnologyContract = useRootSelector((state) => state.moduleRoleById[state.userId]?.hasTechComSign === '1')
  const canOpenDataBoard = sjkbType !== null && sjkbType !== LoginPermissionType.LCS
  return { sjkbType, rights: { hasStudio, canOpenDataBoard, hasTechnologyContract } }
}
