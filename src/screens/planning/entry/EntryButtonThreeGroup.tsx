import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/basics'
import { dimensions, images } from '@/res'
import { ENTRY_BUTTON_HEIGHT, EntryButton, type EntryButtonProps } from './EntryButton'

type EntryButtonThreeGroupProps = {
  leftButton: EntryButtonProps
  rightButton: EntryButtonProps
  bottomButton?: EntryButtonProps
}

/** Two or three buttons around a flag. */
export const EntryButtonThreeGroup = ({ leftButton, rightButton, bottomButton }: EntryButtonThreeGroupProps) => (
  <View style={[styles.group, bottomButton && styles.tallGroup]}>
    <Image source={images.icVqFlag} style={styles.flag} />
    <EntryButton {...leftButton} style={styles.left} />
    <EntryButton {...rightButton} style={styles.right} />
    {bottomButton && <EntryButton {...bottomButton} style={styles.bottom} />}
  </View>
)

const FLAG_HEIGHT = (ENTRY_BUTTON_HEIGHT * 72) / 87

const styles = StyleSheet.create({
  group: { width: dimensions.sw, height: ENTRY_BUTTON_HEIGHT, alignItems: 'center' },
  tallGroup: { height: ENTRY_BUTTON_HEIGHT * (1 + 55.5 / 87) },
  // The flag stands behind the buttons and is higher than they are.
  flag: { width: (FLAG_HEIGHT * 76) / 72, height: FLAG_HEIGHT, marginTop: -0.7 * FLAG_HEIGHT },
  left: { position: 'absolute', top: 0, left: 0 },
  right: { position: 'absolute', top: 0, right: 0 },
  bottom: { position: 'absolute', bottom: 0 },
})
