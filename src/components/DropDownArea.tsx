import { createContext, type ReactNode, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer, LayerHost } from './Layer'

type DropDownAreaProps = {
  isShown: boolean
  /** What slides down over the children. */
  panel: ReactNode
  /** A tap beside the panel, or the back key. */
  onBackdropPress: () => void
  backdropOpacity?: number
  children?: ReactNode
}

/** False for a page of tabs while another one is shown: an open panel on it would take the back key unseen. */
export const PageInFront = createContext(true)

/** A page with a panel that slides down over it and over nothing else: a title above stays visible and usable. */
export function DropDownArea({ children, panel, isShown, ...layer }: DropDownAreaProps) {
  const isInFront = useContext(PageInFront)
  return (
    <View style={styles.area}>
      {children}
      {/* A host of its own beside the children, whose sheets still cover the whole screen. */}
      <LayerHost style={styles.cover}>
        <Layer {...layer} isShown={isShown && isInFront} animation="slideDown">
          {panel}
        </Layer>
      </LayerHost>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
})
