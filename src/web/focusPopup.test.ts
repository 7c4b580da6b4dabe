/*
 * Raises popup events on the device event emitter and checks what reaches navigation and the
 * toast. A single subscription serves the whole test, so the counts in the assertions cover all
 * events raised before them.
 */
import type { Navigation } from '@/core/navigation'
import { deviceEvents } from '@/platform/deviceEvents'
import { host } from '@/platform/hostModule'
import { initSensorsFocusPopup } from './focusPopup'

const open = { type: 'click', actionBehavior: 'open', actionValue: 'https://a.example' }

test('opens what was tapped, and nothing once it has been stopped', () => {
  const dispatch = jest.fn()
  const raise = (popup?: object) => deviceEvents.emit('on_sensors_focus_popup', popup)
  const stop = initSensorsFocusPopup({ dispatch } as unknown as Navigation)

  // No popup, another type and an empty address do nothing. The customize popup carries extra
  // JSON, so it alone shows a toast.
  raise()
  raise({ ...open, type: 'success' })
  raise({ ...open, actionValue: '' })
  raise({ type: 'click', actionBehavior: 'customize', actionExtraJson: '{}' })
  expect(dispatch).not.toHaveBeenCalled()
  expect(host.module.toast).toHaveBeenCalledTimes(1)

  raise(open)
  stop()
  raise(open)
  expect(dispatch).toHaveBeenCalledTimes(1)
  expect(dispatch.mock.lastCall[0].payload).toMatchObject({ name: 'Web', params: { uri: 'https://a.example' } })
})
