import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'

/** The title of a section, drawn as a picture with a highlighter's mark. */
export function TitleImageView({ source }: { source: ImageSourcePropType }) {
  return (
    <View style={styles.title}>
      <Image source={source} style={styles.picture} />
      <View style={styles.marker} />
    </View>
  )
}

const styles = StyleSheet.create({
  title: { width: 57, height: 17 },
  picture: { width: 57, height: 14 },
  marker: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 8, backgroundColor: '#538FD01A' },
})
