import type { ReactNode } from 'react'
import { type RefreshControlProps as NativeProps, RefreshControl as NativeRefreshControl } from 'react-native'

/** In a browser, where the framework's control never fires, one of our own takes its place. */
export type RefreshControlProps = NativeProps & { children?: ReactNode }

export const RefreshControl = NativeRefreshControl
