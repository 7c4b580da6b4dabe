import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { colors, dimensions, fontWeights, images } from '@/res'
import { handleTodayTodoItemPress } from './handleTodayTodoItemPress'
import type { TodayTodoItem } from './todayTodo'

type TodayTodoItemViewProps = { item: TodayTodoItem; style?: StyleProp<ViewStyle> }

export function TodayTodoItemView({ item, style }: TodayTodoItemViewProps) {
  const { title, desc } = item
  const navigation = useNavigation<Navigation>()
  return (
    <KQTouchableOpacity
      aria-label={`${title}，${desc}`}
      activeOpacity={0.6}
      style={[styles.row, style]}
      onPress={() => handleTodayTodoItemPress(navigation, item)}
    >
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={1} style={styles.desc}>
        {desc}
      </Text>
      <Image source={images.icArrowRight} tintColor="#B3B3B3" style={styles.arrow} />
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    marginHorizontal: 16,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  title: { fontSize: 13, fontWeight: fontWeights.Bold, color: colors.title },
  desc: { flex: 1, marginLeft: 12, fontSize: 13, color: '#808080', textAlign: 'right' },
  arrow: { width: 12, height: 12, marginLeft: 4 },
})
