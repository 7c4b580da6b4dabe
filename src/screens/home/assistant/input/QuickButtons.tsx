import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { AppEvents, EventBus } from '@/core/appEvents'
import type { Navigation } from '@/core/navigation'
import { colors } from '@/res'
import { assistantBusinessHandle } from '../assistantBusinessHandle'
import { assitants } from '../assitants'

const buttons: { label: string; press: (navigation: Navigation) => void }[] = [
  { label: '交易动态', press: (navigation) => assistantBusinessHandle(navigation, 'TradeDynamic', true) },
  { label: '私募帮手', press: (navigation) => assistantBusinessHandle(navigation, 'PrivateFundHelp', true) },
  { label: '本日待办', press: () => EventBus.emit(AppEvents.OnAssisantTodosShow, { show: true }) },
]

export function QuickButtons({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation<Navigation>()
  return (
    <View style={style}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {buttons.map(({ label, press }) => (
          <KQTouchableOpacity key={label} activeOpacity={0.6} style={styles.button} onPress={() => press(navigation)}>
            <Text style={styles.text}>{label}</Text>
          </KQTouchableOpacity>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingLeft: assitants.h, paddingRight: 30, paddingVertical: 10 },
  button: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 17,
    backgroundColor: colors.white,
  },
  text: { fontSize: 14, color: colors.title },
})
