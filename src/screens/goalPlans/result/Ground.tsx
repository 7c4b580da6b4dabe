import type { ReactNode } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { dimensions } from '@/res'

type GroundProps = {
  source: ImageSourcePropType
  /** The picture's height divided by its width. */
  ratio: number
  children: ReactNode
}

/** A part of a result with a background picture as wide as the screen. */
export const Ground = ({ source, ratio, children }: GroundProps) => (
  <View>
    <Image source={source} style={[styles.picture, { height: dimensions.sw * ratio }]} />
    {children}
  </View>
)

const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0, width: dimensions.sw } })
