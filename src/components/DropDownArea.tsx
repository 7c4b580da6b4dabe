import { createContext, Fragment, type ReactNode, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer, LayerHost } from './Layer'

type DropDownAreaProps = {
  isShown: boolean
  /** The content that slides down over the children. */
  panel: ReactNode
  /** The present choice of the panel. The children are made anew with another one, so that a list begins at its top. */
  choice: string | number
  /** Called after a tap beside the panel and at the back key. */
  onBackdropPress: () => void
  backdropOpacity?: number
  children?: ReactNode
}

/** False on a page of tabs while another page is shown. An open panel there must not react to the back key. */
export const PageInFront = createContext(true)

/** A page with a panel that slides down over it. What stands above the page, such as a title, stays usable. */
export function DropDownArea({ children, choice, panel, isShown, ...layer }: DropDownAreaProps) {
  const isInFront = useContext(PageInFront)
  return (
    <View style={styles.area}>
      <Fragment key={choice}>{children}</Fragment>
      {/* A separate host for the panel, beside the children: their own sheets still cover the whole screen. */}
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
