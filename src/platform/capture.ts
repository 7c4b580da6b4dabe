import type { RefObject } from 'react'
import type { View } from 'react-native'
import { captureRef } from 'react-native-view-shot'

export type CaptureOptions = { format?: 'png' | 'jpg'; quality?: number }

/** Draws a view with its whole content into a picture file, and returns the file's address. */
export function captureView(view: RefObject<View | null>, options: CaptureOptions = {}): Promise<string> {
  return captureRef(view, { format: 'png', quality: 1, result: 'tmpfile', ...options })
}
