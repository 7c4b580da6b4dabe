import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { fontWeights } from '@/res'
import type { BehaviorGroup } from './behaviorGroups'
import { ProductBars } from './ProductBars'

/** One kind of activity: chips to choose a list, its bars, and a hint. */
export function BehaviorGroupView({ group }: { group: BehaviorGroup }) {
  const [index, setIndex] = useState(0)
  const { caption, products } = group.choices[index]!
  return (
    <View>
      <View role="tablist" style={styles.chips}>
        {group.choices.map(({ name }, position) => (
          <KQTouchableOpacity
            key={name}
            role="tab"
            aria-selected={position === index}
            wait={0}
            style={[styles.chip, position === index && styles.selectedChip]}
            onPress={() => setIndex(position)}
          >
            <Text style={[styles.chipText, position === index && styles.selectedChipText]}>{name}</Text>
          </KQTouchableOpacity>
        ))}
      </View>
      <Text style={styles.caption}>{caption}</Text>
      <ProductBars products={products} />
      <View style={styles.hintBox}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.hint}>
          {group.hint}
        </Text>
      </View>
      <Divider size="middle" />
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 12, marginTop: 21, marginLeft: 17 },
  chip: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 13,
    borderRadius: 14,
    backgroundColor: '#F5F5F5',
  },
  selectedChip: { backgroundColor: '#F7F3E3' },
  chipText: { fontSize: 14, color: '#666666' },
  selectedChipText: { fontWeight: fontWeights.Bold, color: '#B88F32' },
  caption: { marginVertical: 18, marginLeft: 16, fontSize: 13, color: '#666666' },
  hintBox: {
    height: 34,
    justifyContent: 'center',
    marginVertical: 20,
    marginHorizontal: 16,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: '#F8F8F8',
  },
  hint: { fontSize: 13, color: '#666666' },
})
