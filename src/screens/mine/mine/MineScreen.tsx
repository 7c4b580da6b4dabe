import { useFocusEffect } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { ScrollableWrapper } from '@/components/ScrollableWrapper'
import type { ScreenProps } from '@/core/navigation'
import { usePersonInfo } from '@/core/requests/personalCard'
import { useQueryStarWealthDetail } from '@/core/requests/starAdvisor'
import { requestPlannerDataList } from '@/core/session/user'
import { useLogin, useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { trackQrcode } from '@/platform/trackers'
import { useStatusBarEffect } from '@/platform/useStatusBarEffect'
import { colors, dimensions, gradients, images } from '@/res'
import { pushToPersonalQrcodeScreen } from '@/screens/card/qrcode/personalQrcodeRoute'
import { pushToStarWealthAdvisorScreen } from '@/screens/star/star/starWealthAdvisorRoute'
import { GuideViewController } from '../guide/guideViewController'
import { generateHeadAvatarImageSource } from './headAvatar'
import { MineEntrances } from './MineEntrances'
import { MineStatistics } from './MineStatistics'
import { badgeArea, CARD_HEIGHT, ProfileCard } from './ProfileCard'

/** The advisor's own tab: the card, the month's figures and everything about the account. */
function MineScreen({ navigation }: ScreenProps) {
  const { userId } = useLogin()
  const [{ data: personInfo = null }] = usePersonInfo()
  const { data: figures } = useLoad(requestPlannerDataList, userId || null)
  const { data: starDetail = null } = useQueryStarWealthDetail()
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const avatar = generateHeadAvatarImageSource(domain, personInfo)
  const [badgeX, setBadgeX] = useState<number | null>(null)
  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))

  useStatusBarEffect({ style: 'light-content' })

  const openStar = useCallback(() => {
    if (starDetail) pushToStarWealthAdvisorScreen(navigation, { starDetail })
  }, [navigation, starDetail])
  useFocusEffect(
    useCallback(() => {
      if (!starDetail || badgeX === null) return
      GuideViewController.show({
        hollowArea: badgeArea(badgeX, starDetail.currentStar),
        onPress() {
          openStar()
          GuideViewController.dismiss()
        },
      })
    }, [starDetail, badgeX, openStar]),
  )

  const openQrcode = () => {
    if (!personInfo) return
    pushToPersonalQrcodeScreen(navigation, { avatar, personInfoMap: personInfo })
    trackQrcode()
  }

  return (
    <View style={styles.screen}>
      <LinearGradient colors={gradients.brand} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.header}>
        <KQTouchableOpacity accessibilityLabel="二维码名片" style={styles.qrcode} onPress={openQrcode}>
          <Image source={images.icMeQrcode} style={styles.qrcodeIcon} />
        </KQTouchableOpacity>
      </LinearGradient>
      <ScrollableWrapper scrollY={scrollY} offset={0}>
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          contentInsetAdjustmentBehavior="never"
          contentContainerStyle={styles.content}
        >
          <View style={styles.cardBand}>
            <LinearGradient
              colors={gradients.brand}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.cardGround}
            />
            <ProfileCard
              {...{ navigation, personInfo, avatar }}
              currentStar={starDetail?.currentStar}
              onStarPress={openStar}
              onBadgeLayout={setBadgeX}
            />
          </View>
          <MineStatistics navigation={navigation} figures={figures} />
          <MineEntrances navigation={navigation} />
        </Animated.ScrollView>
      </ScrollableWrapper>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  header: {
    height: dimensions.topBarsHeight,
    paddingTop: dimensions.statusBarHeight,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  qrcode: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  qrcodeIcon: { width: 24, height: 24 },
  content: {
    paddingBottom: dimensions.bottomTabBarHeight + 48,
    alignItems: 'center',
    backgroundColor: colors.background,
  },
  cardBand: { width: dimensions.sw, height: CARD_HEIGHT, paddingHorizontal: dimensions.h },
  cardGround: { position: 'absolute', top: 0, left: 0, right: 0, height: '35%' },
})

export const STACK_CONFIG = { name: 'Mine', component: MineScreen }
