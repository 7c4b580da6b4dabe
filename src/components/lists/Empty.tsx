import type { StyleProp, ViewStyle } from 'react-native'
import { dimensions, texts } from '@/res'
import { QueryLabelView } from './QueryLabelView'

/** What a list or chart without rows shows. */
export function Empty({ style }: { style?: StyleProp<ViewStyle> }) {
  return <QueryLabelView icon="no-data" text={texts.defaultNoData} style={[{ height: dimensions.sh * 0.7 }, style]} />
}
