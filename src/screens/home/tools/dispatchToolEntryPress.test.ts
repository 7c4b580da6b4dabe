import type { Navigation } from '@/core/navigation'
import { dispatchToolEntryPress, type ToolEntryPress } from './dispatchToolEntryPress'

const usual: ToolEntryPress = {
  code: '',
  dialogModalRef: { current: null },
  isFromApplication: true,
  privateWhitelistTestStatus: null,
  sjkbType: null,
}

function press(change: Partial<ToolEntryPress>) {
  const dispatch = jest.fn()
  const isHandled = dispatchToolEntryPress({ dispatch } as unknown as Navigation, { ...usual, ...change })
  const { name, params } = dispatch.mock.lastCall?.[0].payload ?? {}
  return [isHandled, name, params]
}

const exam = (state: string) => ({
  code: 'smbmd',
  privateWhitelistTestStatus: { state, auditDesc: '材料不清晰', approvedDate: 7 },
})

test.each([
  ['an exam to sit', exam('10'), [true, 'PrivateWhiteListEnter', undefined]],
  ['an exam to sit again', exam('12'), [true, 'PrivateWhiteListEnter', undefined]],
  ['an exam passed', exam('11'), [true, 'PrivateWhiteListUploadCertificate', undefined]],
  [
    'an application refused',
    exam('3'),
    [
      true,
      'PrivateWhiteListPrviewResult',
      { state: '3', auditDesc: '材料不清晰', approvedDate: 7, isFromApplication: true },
    ],
  ],
  ['an exam of which nothing is known', { code: 'smbmd' }, [false, undefined, undefined]],
  ["a leader's data board", { code: 'shkb', sjkbType: 2 }, [true, 'LeaderDashboard', { permissionType: 2 }]],
  ["a manager's data board", { code: 'shkb', sjkbType: 1 }, [true, 'AdvisorDashboard', { permissionType: 1 }]],
  ['a tool of another version', { code: 'jjjz' }, [false, undefined, undefined]],
] as const)('%s', (_case, change, expected) => expect(press(change)).toEqual(expected))
