import type { ComponentProps, ReactNode } from 'react'
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Image, Text } from '@/components/basics'
import { DefaultIcon } from '@/components/DefaultIcon'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'

/** One of the kit's placeholder pictures by name, or any picture. */
export type QueryIcon = NonNullable<ComponentProps<typeof DefaultIcon>['type']> | ImageSourcePropType

type QueryLabelViewProps = {
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
  icon?: QueryIcon
  text?: string
  onPress?: () => void
  children?: ReactNode
}

/** A picture and a text for content that is empty, failed or not there yet. A touch can load it again. */
export function QueryLabelView({ style, iconStyle, textStyle, icon, text, onPress, children }: QueryLabelViewProps) {
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.label, style]} onPress={onPress}>
      {typeof icon === 'string' && <DefaultIcon type={icon} style={iconStyle} />}
      {icon && typeof icon !== 'string' && <Image source={icon} style={iconStyle} resizeMode="contain" />}
      {text ? <Text style={[styles.text, icon !== undefined && styles.underPicture, textStyle]}>{text}</Text> : null}
      {children}
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  label: {
    // Centred on a page of its own. In a card it is only as high as it needs to be.
    flexGrow: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: dimensions.h,
    paddingHorizontal: 32,
  },
  text: { fontSize: 16, color: colors.empty, textAlign: 'center' },
  underPicture: { paddingTop: 16 },
})
