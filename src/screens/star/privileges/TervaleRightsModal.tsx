/*
 * Opens a reminder by itself when three things agree: the query reports a waiting gift, the stored
 * day is not today, and the dialog has not been closed since it was mounted. Closing it writes the
 * day to the user's storage, which silences it for the rest of that day even after a restart. The
 * button that leads to the gifts closes it in the same way.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import type { Navigation } from '@/core/navigation'
import { useQueryPrivilegeGiftActivate } from '@/core/requests/starAdvisor'
import { MMKVKeys, useMMKVStringByUser } from '@/core/storage/userFlags'
import { formatDate } from '@/platform/dates'
import { useToday } from '@/platform/useNow'
import { colors, dimensions, fontWeights, images } from '@/res'
import { pushToTervaleHealthPackageScreen } from '../healthPackage/healthPackageRoute'

/** Reminds the advisor once a day of health gifts that wait to be activated. */
export function TervaleRightsModal() {
  const navigation = useNavigation<Navigation>()
  // A cached answer may be older than the last activation, so the layer also waits for a fetch
  // made after mounting.
  const { data, isFetchedAfterMount } = useQueryPrivilegeGiftActivate()
  // Stored per user, so another account on the same device has its own day.
  const [lastDay, setLastDay] = useMMKVStringByUser(MMKVKeys.TervaleRightsModalLastShowDate)
  const today = useToday()
  // Needed beside the stored day: dismiss writes the date of the clock, and if that differs from
  // today as last rendered, the comparison alone would leave the layer open.
  const [isOpen, setIsOpen] = useState(true)

  // The day must be written in the format that useToday returns, because the two are compared as
  // plain strings.
  const dismiss = () => {
    // The dialog may have been open since yesterday.
    setLastDay(formatDate(new Date()))
    setIsOpen(false)
  }
  // Following the reminder counts as having seen it, so it is gone when the advisor comes back
  // from the gift screen.
  const openGifts = () => {
    pushToTervaleHealthPackageScreen(navigation)
    dismiss()
  }
  // While data is undefined the comparison with 1 is false, so loading or a failed first request
  // shows nothing.
  return (
    <Layer
      isShown={isOpen && isFetchedAfterMount && data?.isActivate === 1 && lastDay !== today}
      onBackdropPress={dismiss}
    >
      <View style={styles.panel}>
        <Text accessibilityRole="header" style={styles.title}>
          Tervale权益待激活
        </Text>
        <Text style={styles.text}>
          您有Tervale健康权益未激活，请尽快激活避免过期，详情可前往“我的权益”-“Tervale健康礼包”
        </Text>
        <Image source={images.icCfgwMyRights} style={styles.picture} />
        <KQTouchableOpacity activeOpacity={0.6} style={styles.button} onPress={openGifts}>
          <Text style={styles.buttonText}>前往激活</Text>
        </KQTouchableOpacity>
        <KQTouchableOpacity aria-label="关闭" hitSlop={dimensions.hitSlop} style={styles.close} onPress={dismiss}>
          <Image source={images.icClose} tintColor={colors.content} style={styles.closeIcon} />
        </KQTouchableOpacity>
      </View>
    </Layer>
  )
}

/**
 * A content width of 375 gives a panel of 311.
 */
const WIDTH = dimensions.cw - 64
/**
 * Leaves 20 on either side. With a panel of 311 the picture is 271 wide and about 153 high.
 */
const PICTURE_WIDTH = WIDTH - 40

const styles = StyleSheet.create({
  panel: { width: WIDTH, alignItems: 'center', borderRadius: 10, backgroundColor: colors.white },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 38,
    height: 38,
    justifyContent: 'center',
    alignItems: 'center',
  },
  closeIcon: { width: 16, height: 16 },
  title: { marginTop: 39, fontSize: 22, fontWeight: fontWeights.Semibold, color: colors.title },
  text: {
    marginTop: 16,
    marginBottom: 20,
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 20,
    color: colors.title,
    textAlign: 'justify',
  },
  picture: { width: PICTURE_WIDTH, height: (PICTURE_WIDTH * 138) / 244 },
  button: {
    width: 160,
    height: 40,
    marginTop: 40,
    marginBottom: 30,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: dimensions.hair,
    borderColor: colors.primary,
    borderRadius: 20,
  },
  buttonText: { fontSize: 16, color: colors.primary },
})
