import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { dimensions } from '@/res'
import { QueryLabelView } from './QueryLabelView'

type EmptyOrErrorViewProps = {
  style?: StyleProp<ViewStyle>
  icon?: ImageSourcePropType | null
  text: string
  onPress?: () => void
}

export function EmptyOrErrorView({ style, icon, ...face }: EmptyOrErrorViewProps) {
  return <QueryLabelView icon={icon ?? undefined} iconStyle={styles.icon} style={[styles.view, style]} {...face} />
}

const styles = StyleSheet.create({
  view: { flex: 1, paddingTop: 24, paddingBottom: 96, paddingHorizontal: (dimensions.sw - 280) / 2 },
  icon: { width: 120, height: 100 },
})
