/*
 * Floats a small picture with a close button above the bottom of the screen, for users with the
 * permission. A date flag in storage, kept per user, decides whether it is due today. Closing
 * writes the flag and also changes the loaded answer, so the picture goes at once.
 */
import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { useUserPermission } from '@/components/useUserPermission'
import type { Navigation } from '@/core/navigation'
import { PerCodes } from '@/core/session/permissions'
import { isDiffStorageDateFlag, updateStorageDateFlag } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { useLogin, useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { useToday } from '@/platform/useNow'
import { dimensions, images } from '@/res'
import { pushToWebScreen } from '@/web/webRoute'

/** Leads to the guide on opening accounts. Once closed, it comes back the next day. */
export function MiniActivityView({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation<Navigation>()
  const { userId } = useLogin()
  const { visible } = useUserPermission({ perCode: PerCodes.BKMJ })
  const domain = useRootSelector((state) => state.domains.zirivuDomain)
  const today = useToday()
  // User and day form the key, so the flag is looked up again when either changes, even if the app
  // stays open past midnight.
  const due = useLoad(() => isDiffStorageDateFlag(FLAG, { userId }), `${userId} ${today}`)

  if (!visible || !due.data) return null
  // Both steps are needed: the stored flag keeps the box away later in the day, and the changed
  // answer hides it now, as the key hasn't changed.
  const close = () => {
    updateStorageDateFlag(FLAG, { userId })
    due.change(() => false)
  }
  const open = () => pushToWebScreen(navigation, { uri: `${domain}/wechat/#/article/accopenlink`, title: '开户指引' })
  return (
    <View style={[styles.box, style]}>
      <KQTouchableOpacity aria-label="关闭开户指引" hitSlop={AROUND_CLOSE} onPress={close}>
        <Image source={images.icHomeActivityClose} style={styles.close} />
      </KQTouchableOpacity>
      <KQTouchableOpacity aria-label="开户指引" onPress={open}>
        <Image source={images.icHomeMiniAd} style={styles.picture} />
      </KQTouchableOpacity>
    </View>
  )
}

const FLAG = StorageKeys.HideHomeMiniActivityDate
/**
 * Enlarges the touch area of the 15 by 15 cross to 45 by 39. It grows by just 4 downwards, because
 * the picture with its own touch follows directly below.
 */
const AROUND_CLOSE = { top: 20, right: 10, bottom: 4, left: 20 }

/**
 * The height of 100 is the cross's 15 plus the picture's 85; a new size of either has to be
 * carried over to the box.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 12,
    bottom: dimensions.bottomButtonHeight + 25,
    width: 82,
    height: 100,
    alignItems: 'flex-end',
  },
  close: { width: 15, height: 15 },
  picture: { width: 82, height: 85 },
})
