import { toSecurityPlan } from '@/core/requests/securityPlan'
import { VQPlaneSchedule } from '@/screens/planning/planningCodes'
import { firstNode } from './firstNode'

const memberList = [{ memberType: '0' }]
const { AwaitImprove, Reassess, CompleteGuarantee } = VQPlaneSchedule

test.each([
  ['goes on where it stopped', { currentNode: '3', memberList }, { schedule: AwaitImprove }, '3'],
  ['asks for the family first', { currentNode: '3' }, { schedule: AwaitImprove }, '0'],
  ['begins anew', { currentNode: '5', memberList }, { schedule: Reassess }, '0'],
  ['asks for the cover', { currentNode: '5', memberList }, { schedule: CompleteGuarantee, isCompletePlan: true }, '2'],
  ['has no page for a complete plan', { currentNode: '5', memberList }, { schedule: AwaitImprove }, ''],
])('%s', (_case, plan, params, node) => expect(firstNode(toSecurityPlan(plan), params)).toBe(node))
