import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { dimensions, fontWeights, images } from '@/res'

/** The kinds of products that a plan recommends. */
export const TabType = { fund: 'fund', njx: ' fun-annuity', both: 'both' } as const
export type TabType = (typeof TabType)[keyof typeof TabType]

type VQPensionProductTabBarProps = {
  type?: TabType
  /** 0 for funds, 1 for funds with an annuity. */
  selected?: number
  onChange?: (index: number) => void
}

const titles = {
  [TabType.fund]: ['基金方案'],
  [TabType.njx]: ['基金+年金险方案'],
  [TabType.both]: ['基金方案', '基金+年金险方案'],
}

/** The tabs above a plan's products. */
export function VQPensionProductTabBar({ type = TabType.both, selected = 0, onChange }: VQPensionProductTabBarProps) {
  const index = type === TabType.both ? selected : 0
  return (
    <View role="tablist" style={styles.bar}>
      <Image
        source={index === 0 ? images.icVqPensionResultTabLeftCheck : images.icVqPensionResultTabRightCheck}
        style={styles.ground}
      />
      {titles[type]?.map((title, place) => (
        <KQTouchableOpacity
          key={title}
          role="tab"
          aria-selected={place === index}
          disabled={place === index}
          style={styles.tab}
          onPress={() => onChange?.(place)}
        >
          <Text style={[styles.title, place === index && styles.selected]}>{title}</Text>
        </KQTouchableOpacity>
      ))}
    </View>
  )
}

const HEIGHT = (dimensions.cw * 108) / 690

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: dimensions.cw, height: HEIGHT },
  ground: { position: 'absolute', width: dimensions.cw, height: HEIGHT },
  tab: { width: dimensions.cw / 2, height: HEIGHT, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 15, color: '#9BA2BA' },
  selected: { fontWeight: fontWeights.Bold, color: '#84795E' },
})
