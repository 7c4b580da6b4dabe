/*
 * Turns the name of a state into a picture of a default size, which the caller's style can change.
 */
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { images } from '@/res'
import { Image } from './basics'

/**
 * The keys also form the type of the allowed names, so a new entry here is enough to offer another
 * state.
 */
const PICTURES = {
  none: undefined,
  'no-comment': images.icDefaultSofa,
  'no-assets': images.icDefaultMagnify,
  'no-data': images.icDefaultMagnify,
  'no-search': images.icDefaultTelescope,
  'no-network': images.icDefaultUfo,
}

export type DefaultIconType = keyof typeof PICTURES

type DefaultIconProps = { type?: DefaultIconType; style?: StyleProp<ImageStyle> }

/** The picture for empty lists, missing data and errors. */
export function DefaultIcon({ type = 'none', style }: DefaultIconProps) {
  // 'none', the default, has no picture and takes no space.
  const picture = PICTURES[type]
  return picture === undefined ? null : <Image source={picture} resizeMode="contain" style={[styles.picture, style]} />
}

const styles = StyleSheet.create({ picture: { width: 120, height: 94 } })
