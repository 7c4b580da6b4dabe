import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions, fontWeights, gradients } from '@/res'
import { GoldTitle } from '../GoldTitle'
import { night } from '../night'

type FilterRowProps<Id> = {
  title: string
  options: { id: Id; name: string }[]
  chosenId: Id
  onChoose: (id: Id) => void
}

/** Radio buttons, three in a line. */
export function FilterRow<Id extends string | null>({ title, options, chosenId, onChoose }: FilterRowProps<Id>) {
  return (
    <View style={styles.row}>
      <GoldTitle text={title} />
      <View role="radiogroup" style={styles.options}>
        {options.map(({ id, name }) => {
          const isChosen = id === chosenId
          return (
            <KQTouchableOpacity
              key={id}
              role="radio"
              aria-checked={isChosen}
              wait={0}
              activeOpacity={isChosen ? 1 : 0.6}
              style={styles.option}
              onPress={() => {
                if (!isChosen) onChoose(id)
              }}
            >
              {isChosen && (
                <LinearGradient
                  colors={gradients.primary}
                  start={{ x: 0, y: 0 }}
                  end={{ x: 1, y: 0 }}
                  style={styles.gradient}
                />
              )}
              <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosenName]}>
                {name}
              </Text>
            </KQTouchableOpacity>
          )
        })}
      </View>
    </View>
  )
}

const GAP = 12

const styles = StyleSheet.create({
  row: { paddingHorizontal: GAP, paddingTop: 16 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: 8 },
  option: {
    width: Math.floor((dimensions.sw - 4 * GAP) / 3), // on some phones, three exact thirds don't fit in a line
    height: 34,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 17,
    overflow: 'hidden',
    backgroundColor: night.panel,
  },
  gradient: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  name: { paddingHorizontal: 8, fontSize: 13, color: 'rgba(255, 255, 255, 0.72)' },
  chosenName: { fontWeight: fontWeights.Semibold, color: colors.title },
})
