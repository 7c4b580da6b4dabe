import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Image, Text } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Layer } from '@/components/Layer'
import { getStorageItem, setStorageItem } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { useRootSelector } from '@/core/store/hooks'
import { formatDate } from '@/platform/dates'
import { logger } from '@/platform/logger'
import { settings } from '@/platform/settings'
import { useToday } from '@/platform/useNow'
import { nativeLaunchMiniProgram } from '@/platform/wechat'
import { colors, dimensions, images } from '@/res'

const CLOSED_DAY = { key: StorageKeys.TechnologyCompanySignPopup, autoWithUserId: true }

/** Reminds an advisor of the technology company to sign the contract, daily until they say that it is done. */
export function TechnologSignModal({ style }: { style?: StyleProp<ViewStyle> }) {
  const [closedOn, setClosedOn] = useState('')
  const [isSigned, setIsSigned] = useState(false)
  const [closedDay, setClosedDay] = useState<string | null>(null)
  const today = useToday()
  const isDue = useRootSelector(
    ({ userId, mainPopup, moduleRoleById }) =>
      mainPopup[userId]?.signPassed === true && moduleRoleById[userId]?.hasTechComSign === '1',
  )
  useEffect(() => {
    void getStorageItem({ ...CLOSED_DAY, defaultValue: '--' }).then(setClosedDay)
  }, [])

  const openContract = () => {
    const contract = { userName: settings.weChat.contractMiniProgram, path: 'pages/main' }
    nativeLaunchMiniProgram(contract).catch((error) => logger('Main', 'contract not opened', error))
  }
  const close = () => {
    if (isSigned) {
      setStorageItem({ ...CLOSED_DAY, value: formatDate(new Date()) }).catch((error) =>
        logger('Main', 'day not kept', error),
      )
    }
    setClosedOn(formatDate(new Date()))
  }
  // `today` may still be yesterday when the reminder is closed after midnight.
  const isShown = isDue && closedOn < today && closedDay !== null && closedDay !== today
  return (
    <Layer isShown={isShown} level="dialog" backdropOpacity={0.65} onBackKey={() => {}} style={style}>
      <Image source={images.icTechnologSign} style={styles.picture} />
      <KQTouchableOpacity onPress={openContract} style={styles.button} accessibilityRole="button">
        <LinearGradient
          colors={['#FAE499', '#D5AE58']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.buttonFill}
        >
          <Text style={styles.buttonText}>前往签约</Text>
        </LinearGradient>
      </KQTouchableOpacity>
      <KQTouchableOpacity onPress={() => setIsSigned(!isSigned)} style={styles.tickRow}>
        <Image source={isSigned ? images.icCheckFill : images.icCheckEmpty} style={styles.tick} />
        <Text style={styles.tickText}>我已签约，本日不再显示</Text>
      </KQTouchableOpacity>
      <KQTouchableOpacity onPress={close} accessibilityRole="button" accessibilityLabel="关闭">
        <Image source={images.icCircleClose} style={styles.close} />
      </KQTouchableOpacity>
    </Layer>
  )
}

const PICTURE_WIDTH = dimensions.sw - 80

const styles = StyleSheet.create({
  picture: { width: PICTURE_WIDTH, height: (PICTURE_WIDTH * 35) / 38 },
  // Stands on the lower edge of the picture, inside it.
  button: { marginTop: -46 - dimensions.h2, marginBottom: dimensions.h2 },
  buttonFill: {
    width: dimensions.sw - 180,
    height: 46,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { color: '#7C3F05', fontSize: 16 },
  tickRow: { marginVertical: 25, flexDirection: 'row', alignItems: 'center' },
  tick: { width: 20, height: 20, marginRight: 13 },
  tickText: { color: colors.white, fontSize: 14 },
  close: { width: 40, height: 40 },
})
