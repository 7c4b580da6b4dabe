/*
 * Shows the chosen tag with its count on the left and the chosen sort on the right, where a tap
 * calls `onFilter`, and adds the day of the figures underneath once there is one.
 */
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, images } from '@/res'

type FilterLineProps = {
  tagTitle: string
  sortTitle: string
  /**
   * Put in brackets behind the tag's title just as it comes, so "已实名" and "12" give "已实名(12)".
   */
  total: string
  /** The day of the figures; empty before there are any. */
  date: string
  onFilter: () => void
}

export function FilterLine({ tagTitle, sortTitle, total, date, onFilter }: FilterLineProps) {
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Text style={styles.tag}>{`${tagTitle}(${total})`}</Text>
        <KQTouchableOpacity style={styles.filter} onPress={onFilter}>
          <Text style={styles.sort}>{sortTitle}</Text>
          <Image source={images.icCustomerFilter} style={styles.icon} />
        </KQTouchableOpacity>
      </View>
      {date !== '' && <Text style={styles.date}>{`更新至${date}数据`}</Text>}
    </View>
  )
}

/**
 * The row takes 40 of the box's 60 points. The date below it is pulled up by 6, because the texts
 * are centred in the row and leave room under them.
 */
const styles = StyleSheet.create({
  // Has the same height without the date, so that the rows don't jump.
  box: { height: 60, backgroundColor: colors.background },
  line: { flexDirection: 'row', alignItems: 'center', height: 40, paddingLeft: dimensions.h },
  tag: { flex: 1, fontSize: 13, color: colors.content },
  filter: { flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: dimensions.h },
  sort: { fontSize: 13, color: colors.content },
  icon: { width: 18, height: 18, marginLeft: 6 },
  date: { marginLeft: dimensions.h, marginTop: -6, fontSize: 11, color: colors.subtitle },
})
