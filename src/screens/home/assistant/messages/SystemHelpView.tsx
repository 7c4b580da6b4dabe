import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { HotQuestion } from '@/core/store/slices/helpCenterMenuAndHotList'
import { colors, dimensions } from '@/res'
import { pushToHelpCenterQuestionDetailWeb } from '@/web/fixedPages'
import { pushToHelpCenterScreen } from '../../helpCenter/helpCenterRoute'
import { assitants } from '../assitants'

/** The most frequent questions, and the way to the help centre. */
export function SystemHelpView({ items }: { items?: HotQuestion[] | null }) {
  const navigation = useNavigation<Navigation>()
  return (
    <View style={styles.card}>
      <Text style={styles.title}>猜你想问</Text>
      {items?.map(({ news_id, title }, index) => (
        <KQTouchableOpacity
          key={index}
          activeOpacity={0.6}
          onPress={() => pushToHelpCenterQuestionDetailWeb(navigation, { newsId: news_id, type: '1' })}
        >
          <Text style={styles.question}>{title}</Text>
        </KQTouchableOpacity>
      ))}
      <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={() => pushToHelpCenterScreen(navigation)}>
        <Text style={styles.buttonText}>帮助中心</Text>
      </KQTouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: assitants.bgWidth,
    marginLeft: assitants.h,
    paddingTop: 14,
    borderRadius: assitants.bgRadius,
    backgroundColor: colors.white,
  },
  title: { marginBottom: 4, paddingHorizontal: assitants.h2, fontSize: 16, color: colors.subtitle },
  question: {
    paddingVertical: 9,
    paddingHorizontal: assitants.h2,
    fontSize: 14,
    lineHeight: 20,
    color: colors.title,
  },
  button: {
    height: 40,
    justifyContent: 'center',
    alignItems: 'center',
    marginTop: 8,
    borderTopWidth: dimensions.hair,
    borderTopColor: colors.line,
  },
  buttonText: { fontSize: 14, color: colors.primary },
})
