import { useRefetchAtVisit } from '@/core/query/queryHooks'
import { useHomeApplications } from '@/core/requests/applications'
import { useLogin } from '@/core/store/hooks'
import { homeToolCodes } from './toolRules'
import { useToolRights } from './useToolRights'

/** The tools on the home tab, in order, and the way to change them. */
export function useHomeTools(visit = 0) {
  const [tools, change] = useHomeApplications(useLogin().userId)
  const { sjkbType, rights } = useToolRights()
  useRefetchAtVisit(visit, [tools])
  const saved = tools.data?.map(({ iconCode }) => iconCode)
  const save = (codes: string[]) => change(() => codes.map((iconCode) => ({ iconCode })))
  return { toolCodes: homeToolCodes(saved, rights.canOpenDataBoard), save, sjkbType, rights }
}
