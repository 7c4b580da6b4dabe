/*
 * Drives the dialog through its ref, as a screen would, and looks at the texts that are then on
 * display. Fake timers let each step finish before the next query.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { DialogModal, type DialogModalHandle } from './DialogModal'

const dialogOf = (message: string, onPress?: () => void) => ({
  dialogView: { message, buttons: [{ text: '确定', onPress }] },
})

/**
 * The timers run in a second act, because the first must render the change that may start them.
 */
const does = (work: () => void) => {
  act(work)
  act(() => void jest.runAllTimers())
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('opens what it was given last, and lets an open dialog stand', () => {
  const dialog = createRef<DialogModalHandle>()
  render(<DialogModal ref={dialog} />)
  does(() => dialog.current?.show())
  expect(screen.queryByText('确定')).toBeNull()

  does(() => dialog.current?.show(dialogOf('甲')))
  // The second dialog is dropped, not queued, so a later show() without options brings back the
  // first.
  does(() => dialog.current?.show(dialogOf('乙')))
  expect(screen.getByText('甲')).toBeTruthy()

  does(() => dialog.current?.dismiss())
  expect(screen.queryByText('甲')).toBeNull()
  does(() => dialog.current?.show())
  expect(screen.getByText('甲')).toBeTruthy()
})

test('a button may open the next dialog', () => {
  const dialog = createRef<DialogModalHandle>()
  render(<DialogModal ref={dialog} />)
  // This works only because a press dismisses before it calls onPress. The other way round, show
  // would find the dialog still open and do nothing.
  does(() => dialog.current?.show(dialogOf('甲', () => dialog.current?.show(dialogOf('乙')))))
  does(() => fireEvent.press(screen.getByText('确定')))
  expect(screen.getByText('乙')).toBeTruthy()
})
