import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { CustomerDynamicItem } from '@/core/requests/dynamics'
import { colors, stylez } from '@/res'
import { CustomerDynamicItemView } from './CustomerDynamicItemView'
import { DynamicsByMonth } from './DynamicsByMonth'

type CustomerDynamicRouteProps = {
  onInfoPress: () => void
  onCustomerPress: (dynamic: CustomerDynamicItem) => void
  style?: StyleProp<ViewStyle>
}

/** The friends' trades. */
export function CustomerDynamicRoute({ onInfoPress, onCustomerPress, style }: CustomerDynamicRouteProps) {
  return (
    <View style={[stylez.flex1, style]}>
      <DynamicsByMonth
        ListHeaderComponent={
          <KQTouchableOpacity activeOpacity={0.6} style={styles.info} onPress={onInfoPress}>
            <Text style={styles.infoText}>想知道好友动态更新时间？点这里</Text>
          </KQTouchableOpacity>
        }
        renderItem={(dynamic) => <CustomerDynamicItemView dynamic={dynamic} onPress={onCustomerPress} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  info: { height: 40, justifyContent: 'center', alignItems: 'center', backgroundColor: '#FBF6EA' },
  infoText: { fontSize: 13, color: colors.primary },
})
