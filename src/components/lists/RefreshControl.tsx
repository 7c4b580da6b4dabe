import type { ReactNode } from 'react'
import { type RefreshControlProps as NativeProps, RefreshControl as NativeRefreshControl } from 'react-native'

/** The browser has its own version, as the framework's doesn't work there. */
export type RefreshControlProps = NativeProps & { children?: ReactNode }

export const RefreshControl = NativeRefreshControl
