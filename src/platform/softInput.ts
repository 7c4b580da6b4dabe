import { NativeModules } from 'react-native'

type SoftInput = {
  /** The window neither resizes nor moves when the keyboard opens. */
  setAdjustNothing(): void
  /** The window makes room for the keyboard. */
  setAdjustResize(): void
  /** As the host application has it: the window moves up with the field. */
  setDefaultMode(): void
}

/** Android's window mode; there is none on iOS and in a browser. */
export const softInput: SoftInput | undefined = NativeModules.SoftInput
