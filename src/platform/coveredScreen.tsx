import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'

/** How a screen lies under another one, or behind another tab. A phone leaves it as it was. */
export type CoveredScreen = {
  stackOptions: NativeStackNavigationOptions
  tabsDetach?: boolean
  /** Stands around every screen of a navigator. */
  Screen(props: { children: ReactNode }): ReactNode
}

export const coveredScreen: CoveredScreen = {
  stackOptions: {},
  Screen: ({ children }) => children,
}
