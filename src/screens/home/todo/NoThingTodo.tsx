import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { colors, dimensions, images } from '@/res'
import { assistantBusinessHandle } from '../assistant/assistantBusinessHandle'
import { assitants } from '../assistant/assitants'
import { SystemTextView } from './SystemTextView'

const SIZE = (dimensions.sw - 70) / 4

const tiles = [
  { title: '邀请海报', icon: images.icAssistantPoster, action: 'BusinessPoster' },
  { title: '推广链接', icon: images.icAssistantLink, action: 'SpreadLink' },
  { title: '个人名片', icon: images.icAssistantCard, action: 'BusinessCard' },
  { title: '产品库', icon: images.icAssistantPrivateFund, action: 'ProductLibrary' },
] as const

/** Offers tools when there are no todos. `isSure` is false if the todos could not be loaded. */
export function NoThingTodo({ isSure }: { isSure: boolean }) {
  const navigation = useNavigation<Navigation>()
  return (
    <>
      <SystemTextView data={{ text: `${isSure ? '本日暂无待办,' : ''}试试以下功能去展业吧~` }} />
      <View style={styles.tiles}>
        {tiles.map(({ title, icon, action }) => (
          <KQTouchableOpacity
            key={title}
            activeOpacity={0.6}
            style={styles.tile}
            onPress={() => assistantBusinessHandle(navigation, action)}
          >
            <Image source={icon} style={styles.icon} />
            <Text style={styles.title}>{title}</Text>
          </KQTouchableOpacity>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 14, marginTop: 14, marginHorizontal: assitants.h },
  tile: {
    width: SIZE,
    height: SIZE,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 6,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  icon: { width: 27, height: 27 },
  title: { fontSize: 13, color: colors.title },
})
