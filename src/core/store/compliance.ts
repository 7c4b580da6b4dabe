import { nameConvert } from '@/platform/formatters'
import { useRootSelector } from './hooks'
import type { RootState } from './store'

/** Advisors in compliance mode may not see who their friends are and what they hold. */
export const isInCompliance = ({ userId, complianceStatusById }: RootState) =>
  userId !== '' && complianceStatusById[userId] === '1'

/** Gives a friend's name as the advisor may read it. */
export function useNameForAdvisor(): (name: string) => string {
  const isHidden = useRootSelector(isInCompliance)
  return (name) => (isHidden ? nameConvert(name) : name)
}
