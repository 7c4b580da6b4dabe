import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'

type SwipeToDeleteProps = { onDelete: () => void; children: ReactNode }

/** A card with a delete button that a swipe to the left uncovers. */
export function SwipeToDelete({ onDelete, children }: SwipeToDeleteProps) {
  const row = useRef<ScrollView>(null)
  const press = () => {
    row.current?.scrollTo({ x: 0 })
    onDelete()
  }
  return (
    <ScrollView
      ref={row}
      horizontal
      // Browsers know pages only, phones take the offsets.
      pagingEnabled
      snapToOffsets={[0, ACTION_WIDTH + SIDE]}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      <View style={styles.card}>{children}</View>
      <KQTouchableOpacity accessibilityLabel="删除" activeOpacity={0.8} style={styles.action} onPress={press}>
        <Text style={styles.text}>删除</Text>
      </KQTouchableOpacity>
    </ScrollView>
  )
}

const SIDE = 15
const ACTION_WIDTH = 72

const styles = StyleSheet.create({
  // Phones would make it as high as the page.
  row: { flexGrow: 0, width: dimensions.sw },
  card: { width: dimensions.sw, paddingHorizontal: SIDE },
  action: {
    // Browsers wrap every page once more, and it then has to fill that upwards.
    flexGrow: 1,
    width: ACTION_WIDTH,
    marginVertical: 7,
    marginRight: SIDE,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: '#EA4866',
  },
  text: { fontSize: 20, color: colors.white },
})
