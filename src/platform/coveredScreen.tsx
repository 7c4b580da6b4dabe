import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'

/** The treatment of screens that are covered by another one or belong to another tab. Phones need none. */
export type CoveredScreen = {
  stackOptions: NativeStackNavigationOptions
  tabsDetach?: boolean
  /** Wraps every screen of a navigator. */
  Screen(props: { children: ReactNode }): ReactNode
}

export const coveredScreen: CoveredScreen = {
  stackOptions: {},
  Screen: ({ children }) => children,
}
