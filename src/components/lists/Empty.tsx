import type { StyleProp, ViewStyle } from 'react-native'
import { dimensions, texts } from '@/res'
import { QueryLabelView } from './QueryLabelView'

/** The picture and text of an empty list or chart. */
export function Empty({ style }: { style?: StyleProp<ViewStyle> }) {
  return <QueryLabelView icon="no-data" text={texts.defaultNoData} style={[{ height: dimensions.sh * 0.7 }, style]} />
}
