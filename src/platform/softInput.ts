import { NativeModules } from 'react-native'

type SoftInput = {
  /** The window neither shrinks nor moves when the keyboard opens. */
  setAdjustNothing(): void
  /** The window shrinks to make room for the keyboard. */
  setAdjustResize(): void
  /** The host application's mode: the window moves up with the field. */
  setDefaultMode(): void
}

/** Sets how Android's window reacts to the keyboard. Undefined on iOS and in browsers. */
export const softInput: SoftInput | undefined = NativeModules.SoftInput
