import type { ViewStyle } from 'react-native'
import './browser/buttons'
import type * as Phone from './touch'

export const keepsFocus: object = { onMouseDown: (event: Event) => event.preventDefault() }

export const keepsDrag: object = { onStartShouldSetResponder: () => true, onResponderTerminationRequest: () => false }

// Safari knows only the name with its prefix.
const unselectable = { userSelect: 'none', WebkitUserSelect: 'none' }

export const followsFinger = { touchAction: 'none', ...unselectable } as ViewStyle

export const followsFingerSideways = { touchAction: 'pan-y', ...unselectable } as ViewStyle

export const touchedAt: typeof Phone.touchedAt = (_down, { locationX, locationY }) => ({ x: locationX, y: locationY })

// Browsers measure the position along the screen, even in a turned view.
export const touchedAlongTurned: typeof Phone.touchedAlongTurned = (_down, { locationY }) => locationY
