import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StatefulContainer } from '@/components/StatefulContainer'
import type { Navigation } from '@/core/navigation'

/** While the notice for qualified investors is visible, it covers the shelf. */
export type PrivateShelfHandle = { updateQualifiedVisible(isVisible: boolean): void }

export type PrivateShelfProps = {
  ref?: Ref<PrivateShelfHandle>
  navigation: Navigation
  /** Shown in the main screen, whose tab bar may lie over its end. */
  isManTab: boolean
  style?: StyleProp<ViewStyle>
}

/** The private funds; they are not built yet. */
export function PrivateShelf({ style }: PrivateShelfProps) {
  return <StatefulContainer type="empty" emptyText="该页面正在建设中" style={style} />
}
