/*
 * Runs `askPermission` with a mocked permission module and records callbacks, the system's
 * question and the dialog in one list, so that their order is checked as well.
 */
import { permissions } from '@/platform/permissions'
import { askPermission } from './askPermission'

jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }))
jest.mock('@/components/permissions/settingsDialog', () => ({ showSettingsDialog: () => mockEvents.push('dialog') }))
/**
 * Jest lifts the mocks above this line. That works because the list is read only when the dialog
 * is shown, and its name begins with "mock", as Jest demands.
 */
const mockEvents: string[] = []

test.each([
  ['granted', undefined, ['granted']],
  ['denied', 'granted', ['denied', 'asked', 'granted']],
  ['denied', 'blocked', ['denied', 'asked']],
  ['blocked', undefined, ['blocked', 'dialog']],
  ['limited', undefined, []],
] as const)('a permission that is %s, then %s', async (state, answer, expected) => {
  mockEvents.length = 0
  const note = (event: string) => () => void mockEvents.push(event)
  jest.mocked(permissions.check).mockResolvedValue(state)
  jest.mocked(permissions.request).mockImplementation(async () => {
    mockEvents.push('asked')
    return answer ?? 'denied'
  })
  askPermission({
    permission: 'photoLibrary',
    blockedTitle: '',
    blockedMessage: '',
    onDenied: note('denied'),
    onGranted: note('granted'),
    onBlocked: note('blocked'),
  })
  // `askPermission` returns no promise, so a timer lets its pending steps finish first.
  await new Promise((resolve) => setTimeout(resolve))
  expect(mockEvents).toEqual(expected)
})
