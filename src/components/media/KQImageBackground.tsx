/*
 * Lays a KQImage behind its children: the image's style also sizes the outer view, and the
 * children come after the picture, so they are drawn over it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { KQImage, type KQImageProps } from './KQImage'

/** A picture from the server behind other views. */
export function KQImageBackground({ children, ...image }: KQImageProps & { children?: ReactNode }) {
  return (
    <View style={image.style}>
      <View style={styles.ground}>
        <KQImage {...image} />
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } })
