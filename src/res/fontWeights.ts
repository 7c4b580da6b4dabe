/*
 * Chooses one table of font weights when the module loads, by the operating system. Both tables
 * are records over the same names, so a new name needs a weight in each.
 */
import type { TextStyle } from 'react-native'
import { isIOS } from './device'

type FontWeightName =
  'Thin' | 'Ultralight' | 'Light' | 'Regular' | 'Helvetica' | 'Medium' | 'Semibold' | 'Bold' | 'DINAlternate'

/**
 * Medium stays lighter than Semibold here, while on Android both are bold.
 */
const IOS: Record<FontWeightName, TextStyle['fontWeight']> = {
  Thin: '100',
  Ultralight: '200',
  Light: '300',
  Regular: '400',
  Helvetica: '400',
  Medium: '500',
  Semibold: 'bold',
  Bold: 'bold',
  DINAlternate: 'bold',
}

// Android's Chinese system font has two weights only; a weight between them falls back unpredictably.
const ANDROID: Record<FontWeightName, TextStyle['fontWeight']> = {
  Thin: 'normal',
  Ultralight: 'normal',
  Light: 'normal',
  Regular: 'normal',
  Helvetica: 'normal',
  Medium: 'bold',
  Semibold: 'bold',
  Bold: 'bold',
  DINAlternate: 'bold',
}

export const fontWeights = isIOS ? IOS : ANDROID
