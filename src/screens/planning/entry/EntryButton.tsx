import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { dimensions, images } from '@/res'

export type EntryButtonProps = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> }

export const ENTRY_BUTTON_WIDTH = dimensions.sw / 2
export const ENTRY_BUTTON_HEIGHT = (ENTRY_BUTTON_WIDTH * 87) / 187

export const EntryButton = ({ text, onPress, style }: EntryButtonProps) => (
  <KQTouchableOpacity activeOpacity={0.8} style={[styles.button, style]} onPress={onPress}>
    <Image source={images.bgVqButton} style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
  </KQTouchableOpacity>
)

const styles = StyleSheet.create({
  button: { width: ENTRY_BUTTON_WIDTH, height: ENTRY_BUTTON_HEIGHT, justifyContent: 'center', alignItems: 'center' },
  picture: { position: 'absolute', width: ENTRY_BUTTON_WIDTH, height: ENTRY_BUTTON_HEIGHT },
  text: { marginBottom: 12, fontSize: 20, color: '#0046C6' },
})
