import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { setUser, type User } from '@/core/session/user'
import { setFapExamineDetailById } from '@/core/store/slices/fapExamineDetailById'
import { updateMainPopup } from '@/core/store/slices/mainPopup'
import { setModuleRoleById } from '@/core/store/slices/moduleRoleById'
import { setUserId } from '@/core/store/slices/userId'
import { setUserById } from '@/core/store/slices/usersById'
import { store } from '@/core/store/store'
import { FapWarningModal } from './FapWarningModal'
import { TechnologSignModal } from './TechnologSignModal'

const Stack = createNativeStackNavigator()
const Modals = () => (
  <>
    <FapWarningModal />
    <TechnologSignModal />
  </>
)

type Advisor = { userId?: string; hasTechComSign?: string; signPassed?: boolean; perCodes?: string[] }

async function openTabs({ userId = '7', hasTechComSign = '0', signPassed = true, perCodes = ['KHYJCF'] }: Advisor) {
  const user = { userId, permissions: perCodes.map((perCode) => ({ perCode, supportFlag: '1' })) } as User
  setUser(user)
  store.dispatch(setUserId(userId))
  store.dispatch(setUserById(userId, user))
  store.dispatch(setModuleRoleById(userId, { hasTechComSign }))
  store.dispatch(updateMainPopup(userId, { signPassed }))
  store.dispatch(setFapExamineDetailById(userId, { LEVEL_KEEP: '即将晋升', CHECK_END_DAYS: 15 }))
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Main" component={Modals} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  await act(async () => {})
  return unmount
}

const shown = () => ['恭喜您，即将晋升', '前往签约'].filter((text) => screen.queryByText(text))

test.each<[string, Advisor, string[]]>([
  ['the assessment', {}, ['恭喜您，即将晋升']],
  ['nothing without the permission', { perCodes: [] }, []],
  ['nothing while an agreement is left to sign', { signPassed: false }, []],
  ['the contract in its place', { hasTechComSign: '1' }, ['前往签约']],
])('the tabs open with %s', async (_case, advisor, expected) => {
  await openTabs(advisor)
  expect(shown()).toEqual(expected)
})

test('who says that the contract is signed is left in peace for the day, and nobody else', async () => {
  const leave = await openTabs({ hasTechComSign: '1' })
  fireEvent.press(screen.getByText('我已签约，本日不再显示'))
  await act(async () => fireEvent.press(screen.getByLabelText('关闭')))
  leave()
  const leaveAgain = await openTabs({ hasTechComSign: '1' })
  expect(shown()).toEqual([])
  leaveAgain()
  await openTabs({ userId: '8', hasTechComSign: '1' })
  expect(shown()).toEqual(['前往签约'])
})

test('the reminder closes even when midnight has passed meanwhile', async () => {
  await openTabs({ userId: '9', hasTechComSign: '1' })
  expect(shown()).toEqual(['前往签约'])
  jest.useFakeTimers({ now: Date.now() + 86_400_000 })
  fireEvent.press(screen.getByLabelText('关闭'))
  act(() => jest.advanceTimersByTime(1000))
  expect(shown()).toEqual([])
  jest.useRealTimers()
})
