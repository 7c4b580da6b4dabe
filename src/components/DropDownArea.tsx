import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer, LayerHost } from './Layer'

type DropDownAreaProps = {
  isShown: boolean
  /** What slides down over the children. */
  panel: ReactNode
  onBackdropPress: () => void
  backdropOpacity?: number
  children?: ReactNode
}

/** A page with a panel that slides down over it and over nothing else: a title above stays visible and usable. */
export function DropDownArea({ isShown, panel, onBackdropPress, backdropOpacity, children }: DropDownAreaProps) {
  return (
    <View style={styles.area}>
      {children}
      {/* A host of its own beside the children, whose sheets still cover the whole screen. */}
      <LayerHost style={styles.cover}>
        <Layer
          isShown={isShown}
          animation="slideDown"
          backdropOpacity={backdropOpacity}
          onBackdropPress={onBackdropPress}
        >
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
