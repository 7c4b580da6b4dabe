/*
 * Shows a paper's category, date and title as one touchable block, and reports a press together
 * with the texts that were drawn.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { colors } from '@/res'
import { Text } from './basics'
import { handleHtmlContent } from './handleHtmlContent'
import { KQTouchableOpacity } from './KQTouchableOpacity'

export type PaperItem = { category: string; date: string; title: string }

/**
 * Generic over Item, so onPress gives the caller back its own type with any extra fields.
 */
type PaperViewProps<Item extends PaperItem> = {
  item: Item
  onPress: (item: Item) => void
  onTrack: (titles: { dateTitle: string; contentTitle: string }) => void
  style?: StyleProp<ViewStyle>
}

/** A morning paper in a list. */
export function PaperView<Item extends PaperItem>({ item, onPress, onTrack, style }: PaperViewProps<Item>) {
  // The first ten characters keep the day of a date in the form YYYY-MM-DD hh:mm and drop the
  // time.
  const dateTitle = `${item.category} (${item.date.slice(0, 10)})`
  const contentTitle = handleHtmlContent({ htmlContent: item.title })
  // The press is handled before it is tracked, so an error thrown by onPress also prevents the
  // tracking.
  const press = () => {
    onPress(item)
    onTrack({ dateTitle, contentTitle })
  }
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={[styles.root, style]} onPress={press}>
      <Text style={styles.date}>{dateTitle}</Text>
      <Text numberOfLines={2} style={styles.content}>
        {contentTitle}
      </Text>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  root: { padding: 12, justifyContent: 'center' },
  date: { fontSize: 16, color: colors.title },
  content: { marginTop: 4, fontSize: 14, lineHeight: 20, color: colors.content },
})
