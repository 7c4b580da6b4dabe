/*
 * Lists titles in a scroll view with dividers between them and reports a pressed row by its index.
 * It keeps no choice itself: the owner passes chosen and has to update it after onChoose.
 */
import { StyleSheet, View } from 'react-native'
import { colors, dimensions, fontWeights, images } from '@/res'
import { Image, ScrollView, Text } from './basics'
import { Divider } from './Divider'
import { KQTouchableOpacity } from './KQTouchableOpacity'

/**
 * Both chosen and the reported position are indexes into titles, so equal titles stay distinct. An
 * index outside the list marks no row.
 */
type ChoiceListProps = { titles: string[]; chosen: number; onChoose: (position: number) => void }

/** The list of a drop-down, with a tick at the current choice. */
export function ChoiceList({ titles, chosen, onChoose }: ChoiceListProps) {
  return (
    <ScrollView style={styles.list}>
      {titles.map((title, position) => {
        const isChosen = position === chosen
        return (
          <View key={position}>
            {position > 0 && <Divider wingLeft={dimensions.h} />}
            <KQTouchableOpacity
              activeOpacity={0.6}
              aria-selected={isChosen}
              style={styles.choice}
              onPress={() => onChoose(position)}
            >
              <Text numberOfLines={1} style={[styles.title, isChosen && styles.chosen]}>
                {title}
              </Text>
              {isChosen && <Image source={images.icTick} tintColor={colors.primary} style={styles.tick} />}
            </KQTouchableOpacity>
          </View>
        )
      })}
    </ScrollView>
  )
}

/**
 * Shared by the rows and the limit of the list: 8.4 * 48 is 403.2, and eight rows take 384 of it.
 */
const HEIGHT = 48

const styles = StyleSheet.create({
  // A part of the ninth row shows that there are more.
  list: { flexGrow: 0, maxHeight: 8.4 * HEIGHT, backgroundColor: colors.white },
  choice: { flexDirection: 'row', alignItems: 'center', height: HEIGHT, paddingHorizontal: dimensions.h },
  title: { flex: 1, fontSize: 14, color: colors.title },
  chosen: { fontWeight: fontWeights.Bold, color: colors.primary },
  tick: { width: 26, height: 26 },
})
