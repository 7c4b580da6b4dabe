import { Fragment } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { colors, dimensions } from '@/res'

type Entry = { title: string; icon: ImageSourcePropType; onPress: () => void }

export function EntryRow({ entries }: { entries: Entry[] }) {
  return (
    <View style={styles.row}>
      {entries.map(({ title, icon, onPress }, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.line} />}
          <KQTouchableOpacity activeOpacity={0.6} style={styles.entry} onPress={onPress}>
            <Image source={icon} style={styles.icon} />
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </KQTouchableOpacity>
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { width: dimensions.hair, height: 38, backgroundColor: colors.line },
  entry: { flex: 1, alignItems: 'center', paddingVertical: 18 },
  icon: { width: 18, height: 18 },
  title: { marginTop: 8, fontSize: 14, color: colors.title },
})
