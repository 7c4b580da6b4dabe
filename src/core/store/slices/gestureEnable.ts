/*
 * Holds one switch for gestures, which is on until an action turns it off.
 */
import { valueReducer } from './reducers'

export const UPDATE_GESTURE_ENABLED = 'UPDATE_GESTURE_ENABLED'
export const updateGestureEnable = (enable: boolean) => ({ type: UPDATE_GESTURE_ENABLED, enable })
export const gestureEnable = valueReducer(
  UPDATE_GESTURE_ENABLED,
  (action: ReturnType<typeof updateGestureEnable>) => action.enable,
  true,
)
