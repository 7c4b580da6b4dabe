import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import type { AccessRecord } from '@/core/requests/customerDetail'
import { materials } from '@/core/requests/materials'
import { colors, dimensions, hairs } from '@/res'
import { openMaterial } from '@/screens/acquisition/sharing/openMaterial'

type AccessRecordItemProps = {
  data: AccessRecord
  /** Draws the line to the next record of the same day. */
  showLine: boolean
}

export function AccessRecordItem({ data, showLine }: AccessRecordItemProps) {
  const navigation = useNavigation<Navigation>()
  const kindName = materials[data.newspaperType ?? 0]?.mark
  const open = () => openMaterial(navigation, { type: data.newspaperType, id: data.newspaperId })
  return (
    <KQTouchableOpacity activeOpacity={0.6} style={styles.item} onPress={open}>
      <View style={styles.topLine}>
        <View style={styles.dot} />
        <Text style={styles.time}>{data.viewTime}</Text>
        {kindName && <Text style={styles.kind}>{kindName}</Text>}
      </View>
      <View style={styles.body}>
        <View style={[styles.line, showLine && styles.shownLine]} />
        <Text numberOfLines={2} style={styles.title}>
          {data.title}
        </Text>
      </View>
    </KQTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  item: { marginHorizontal: dimensions.h },
  topLine: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.primaryLight },
  time: { marginLeft: 8, fontSize: 14, fontVariant: ['tabular-nums'], color: colors.content },
  kind: {
    marginLeft: 8,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.primary,
    fontSize: 12,
    color: colors.primary,
  },
  body: { flexDirection: 'row' },
  // Under the middle of the dot. White, it keeps the titles aligned.
  line: { width: hairs(2), height: 60, marginLeft: 3 - hairs(2) / 2, backgroundColor: colors.white },
  shownLine: { backgroundColor: colors.primaryLight },
  title: { flex: 1, marginTop: 12, marginLeft: 10, fontSize: 16, lineHeight: 22, color: colors.title },
})
