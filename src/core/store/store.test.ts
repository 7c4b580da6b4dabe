/*
 * Runs the real store against a map that plays the device's storage, and checks what survives a
 * restart, a full device, a second tab or a change of advisor. A test puts texts on the device,
 * calls start, dispatches plain actions and waits with written before it looks at the device. The
 * map outlives start, so a second start in the same test acts as a restart or as another tab.
 */
import type { User } from '../session/userRecord'
import './store' // compiled here, outside the first test's time limit

/** The device's storage, which outlasts a restart of the app. */
const mockDevice = new Map<string, string>()
// Jest lifts this call above the imports and lets its factory use an outer variable only if the
// name begins with "mock".
jest.mock('@/platform/asyncStore', () => ({
  asyncStore: {
    async getItem(key: string) {
      // A test stores this text to make the reading of one key fail while the others still load.
      if (mockDevice.get(key) === 'too large') throw new Error('Row too big to fit into CursorWindow')
      return mockDevice.get(key) ?? null
    },
    async setItem(key: string, value: string) {
      // Every write fails while this key exists, so a write can succeed only after the key has
      // been removed as a cached reply.
      if (mockDevice.has('/fills/the/device')) throw new Error('database or disk is full')
      mockDevice.set(key, value)
    },
    removeItem: async (key: string) => void mockDevice.delete(key),
    getAllKeys: async () => [...mockDevice.keys()],
  },
}))

// The store calls this when another tab has signed the advisor in. The mock lets the test go on.
jest.mock('@/platform/lifecycle', () => ({ restartApp: jest.fn() }))

const user = {
  userId: 'A',
  displayName: 'Ada',
  sessionToken: 'token',
  bankNo: '6200000000000000',
  certNo: '110101199001010000',
  bankPhone: '13800000000',
} as User

/** Starts the app's store anew with the values on the device. */
async function start() {
  // Runs the store's modules again with empty variables. A test must therefore require other
  // modules after start to get the instances that this store uses.
  jest.resetModules()
  const { persistor, store }: typeof import('./store') = require('./store')
  // Subscribes before anything else is awaited, because a listener added after the restoring is
  // not called any more.
  await new Promise<void>((resolve) => void persistor.subscribe(resolve))
  return store
}
/**
 * The async variant also lets promises settle between timers, which a write with several awaits
 * needs.
 */
const written = () => jest.advanceTimersByTimeAsync(1000)
/**
 * Must match the prefix in the store, or the prepared texts are not found.
 */
const on = (slice: string) => `redux-persisted@root/${slice}`

beforeEach(() => {
  jest.useFakeTimers()
  mockDevice.clear()
})

test('comes back after a restart, without the secrets', async () => {
  const store = await start()
  store.dispatch({ type: 'SET_USER_ID', userId: 'A' })
  store.dispatch({ type: 'SET_USER_BY_ID', id: 'A', user })
  store.dispatch({ type: 'UPDATE_AUTH', auth: 'logined' })
  await written()
  expect(store.getState().usersById.A).toEqual(user)

  const restarted = (await start()).getState()
  expect(restarted).toMatchObject({ auth: 'splashing', userId: 'A' })
  expect(restarted.usersById).toEqual({ A: { userId: 'A', displayName: 'Ada' } })
})

test('starts over what cannot be read, was never there or comes from another build', async () => {
  // Cut off in the middle, so JSON.parse throws and the slice gets its initial value.
  mockDevice.set(on('usersById'), '{"A":{"us')
  mockDevice.set(on('moduleRoleById'), 'null')
  mockDevice.set(on('tradeRecordById'), 'too large')
  // A bare list has no build, so it counts as a copy from another build.
  mockDevice.set(on('folderList'), '[{"name":"as it was called"}]')
  mockDevice.set(on('fileList'), '{"build":"older","value":{"1":[{"name":"as it was called"}]}}')
  // Typed answers carry no build mark and are restored whatever build wrote them.
  mockDevice.set(on('targetPlans'), '{"7":[{"targetName":"typed"}]}')
  const state = (await start()).getState()
  expect(state).toMatchObject({ usersById: {}, moduleRoleById: {}, folderList: [], fileList: {} })
  expect(state.targetPlans).toEqual({ 7: [{ targetName: 'typed' }] })
})

test('on a full device the copies of replies make room for what was typed', async () => {
  const store = await start()
  mockDevice.set('/fills/the/device', '{}')
  store.dispatch({ type: 'set_target_plans', orderId: '7', target: [{ targetName: 'typed' }] })
  await written()
  expect((await start()).getState().targetPlans).toEqual({ 7: [{ targetName: 'typed' }] })
})

test('an update from a version that noted no owner leaves half-filled questionnaires alone', async () => {
  mockDevice.set('@VQPlanCustomerBaseInfo?customerId=7', '{"members":[]}')
  mockDevice.set(on('targetPlans'), '{"7":[]}')
  mockDevice.set('/wd/news', '{"data":"of the version before"}')
  const store = await start()
  // No owner is noted yet, so clearFor removes the cached replies and copied lists but skips the
  // customers' answers.
  store.dispatch({ type: 'SET_USER_ID', userId: 'A' })
  await written()
  expect(store.getState().targetPlans).toEqual({ 7: [] })
  expect([...mockDevice.keys()].filter((key) => /news|Customer/.test(key))).toEqual([
    '@VQPlanCustomerBaseInfo?customerId=7',
  ])
})

test('a tab writes the answers of its own customer over no others', async () => {
  const answer = (orderId: string, targetName: string) => ({
    type: 'set_target_plans',
    orderId,
    target: [{ targetName }],
  })
  mockDevice.set(on('targetPlans'), '{"1":"as it was"}')
  const one = await start()
  const other = await start()
  one.dispatch(answer('1', 'typed here'))
  await written()
  // This tab still holds order 1 as "as it was", equal to what it last read, so it writes only
  // order 2 over the stored text, and "typed here" survives.
  other.dispatch(answer('2', 'typed there'))
  await written()
  expect((await start()).getState().targetPlans).toEqual({
    1: [{ targetName: 'typed here' }],
    2: [{ targetName: 'typed there' }],
  })
})

test('a tab of the advisor before leaves the next one what they have typed', async () => {
  const store = await start()
  store.dispatch({ type: 'SET_USER_ID', userId: 'A' })
  await written()
  // Another tab signs B in.
  const { fastStore }: typeof import('@/platform/fastStore') = require('@/platform/fastStore')
  fastStore.set('DeviceOwner', 'B')
  mockDevice.set('@VQPlanCustomerBaseInfo?customerId=8', '{"members":[]}')
  // B already owns the device, so this tab must not clear it: the questionnaire of customer 8 was
  // typed under B.
  store.dispatch({ type: 'SET_USER_ID', userId: 'B' })
  await written()
  expect(mockDevice.has('@VQPlanCustomerBaseInfo?customerId=8')).toBe(true)
})

test('keeps what the servers told an advisor until another one signs in', async () => {
  const store = await start()
  const { queryClient }: typeof import('../query/queryClient') = require('../query/queryClient')
  store.dispatch({ type: 'SET_USER_ID', userId: 'A' })
  store.dispatch({ type: 'SET_FOLDER_LIST', folderList: [{ ID: 1 }] })
  store.dispatch({ type: 'SET_USER_BY_ID', id: 'A', user })
  queryClient.setQueryData(['QueryPersonInfo'], 'of A')
  mockDevice.set('/wd/news', '{"data":"of A"}')
  mockDevice.set('@VQPlanCustomerBaseInfo?customerId=7', '{"members":[]}')
  mockDevice.set('@TwoGuideViewed', '1')

  // Signing out alone removes nothing, so the same advisor finds everything again.
  store.dispatch({ type: 'SET_USER_ID', userId: '' })
  store.dispatch({ type: 'SET_USER_ID', userId: 'A' })
  expect(store.getState().folderList).toEqual([{ ID: 1 }])
  expect(queryClient.getQueryData(['QueryPersonInfo'])).toBe('of A')

  const other = { ...user, userId: 'B' }
  store.dispatch({ type: 'SET_USER_ID', userId: '' })
  // B's record arrives before the id changes, so the clearing has to spare it and drop only A's.
  store.dispatch({ type: 'SET_USER_BY_ID', id: 'B', user: other })
  store.dispatch({ type: 'SET_USER_ID', userId: 'B' })
  expect(store.getState()).toMatchObject({ folderList: [], userId: 'B', usersById: { B: other } })
  expect(store.getState().usersById.A).toBeUndefined()
  expect(queryClient.getQueryData(['QueryPersonInfo'])).toBeUndefined()
  // State and queries are emptied during the dispatch, but the device is cleared asynchronously.
  await written()
  expect([...mockDevice.keys()].filter((key) => /news|Customer/.test(key))).toEqual([])
  // The slice must have been written again as empty, since toContain also fails on a missing text.
  expect(mockDevice.get(on('folderList'))).not.toContain('ID')
  expect(mockDevice.get('@TwoGuideViewed')).toBe('1')
})
