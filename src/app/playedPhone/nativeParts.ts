// Replaces native parts without which the code of some screens can't load in tests.

import { noteScreen } from '@/res/screen'

// As wide as many Android phones. Three exact thirds of a line don't always fit in it there.
noteScreen({ width: 412, height: 915, top: 47, bottom: 34 })

jest.mock('expo-media-library', () => ({}))
jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  useVideoPlayer: () => ({ addListener: () => ({ remove() {} }) }),
}))
jest.mock('react-native-pdf', () => 'Pdf')
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

/** Lists draw as many rows as fit their size, and tests have no sizes. */
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ width: 390, height: 700 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 700 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 70 }),
}))
