/*
 * Shows a fixed notice in the middle of the screen with one button that closes it; nothing is
 * loaded or stored.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import { colors, dimensions } from '@/res'

/** For advisors who still lack the qualification to see a friend's details. */
function AuthorityDetailScreen({ navigation }: ScreenProps) {
  return (
    <Scaffold style={styles.content}>
      <Text style={styles.text}>{'您暂未取得从业资质，\n暂无法查看好友详情。'}</Text>
      <KQTouchableOpacity onPress={() => closeScreen(navigation)} style={styles.button} accessibilityRole="button">
        <Text style={styles.buttonText}>我知道了</Text>
      </KQTouchableOpacity>
    </Scaffold>
  )
}

/**
 * The button's width follows the screen and its height does not: where dimensions.sw is 400, it is
 * 192 wide and 44 high.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  text: { marginBottom: 27, color: colors.title, fontSize: 16, lineHeight: 22 },
  button: {
    width: dimensions.sw * 0.48,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    borderWidth: 1,
    borderColor: colors.primary,
  },
  buttonText: { color: colors.primary, fontSize: 16 },
})

/**
 * The name must equal the one given to pushTo in authorityRoute, or pushToAuthorityDetailScreen
 * would not find this screen.
 */
export const STACK_CONFIG = { name: 'AuthorityDetail', component: AuthorityDetailScreen }
