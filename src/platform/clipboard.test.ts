import { getStringAsync, setStringAsync } from 'expo-clipboard'
import { AppState } from 'react-native'

jest.mock('expo-clipboard', () => ({ getStringAsync: jest.fn(), setStringAsync: jest.fn(async () => true) }))

test('an iPhone asks for the clipboard once after each return to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  const { clipboard } = await import('./clipboard')
  const tell = listen.mock.lastCall![1] as (state: string) => void
  const copyElsewhere = (text: string) => jest.mocked(getStringAsync).mockResolvedValueOnce(text)

  copyElsewhere('one')
  expect([await clipboard.read(), await clipboard.read()]).toEqual(['one', 'one'])

  for (const state of ['inactive', 'active']) tell(state) // as when iOS asks "Allow paste?"
  await clipboard.write('two')
  expect(await clipboard.read()).toBe('two')
  expect(setStringAsync).toHaveBeenCalledWith('two')

  copyElsewhere('three')
  for (const state of ['inactive', 'background', 'active']) tell(state)
  expect(await clipboard.read()).toBe('three')
})
