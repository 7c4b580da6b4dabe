import { useFocusEffect } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useCallback, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { Image } from '@/components/basics'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { ScrollableWrapper } from '@/components/ScrollableWrapper'
import type { ScreenProps } from '@/core/navigation'
import { useRefetchAtVisit } from '@/core/query/queryHooks'
import { usePersonInfo } from '@/core/requests/personalCard'
import { useQueryStarWealthDetail } from '@/core/requests/starAdvisor'
import { requestPlannerDataList } from '@/core/session/user'
import { useLogin, useRootSelector } from '@/core/store/hooks'
import { useLoad } from '@/core/useLoad'
import { trackQrcode } from '@/platform/trackers'
import { useToday } from '@/platform/useNow'
import { useStatusBarEffect } from '@/platform/useStatusBarEffect'
import { useVisit } from '@/platform/useVisit'
import { colors, dimensions, gradients, images } from '@/res'
import { pushToPersonalQrcodeScreen } from '@/screens/card/qrcode/personalQrcodeRoute'
import { pushToStarWealthAdvisorScreen } from '@/screens/star/star/starWealthAdvisorRoute'
import { GuideViewController } from '../guide/guideViewController'
import { generateHeadAvatarImageSource } from './headAvatar'
import { MineEntrances } from './MineEntrances'
import { MineStatistics } from './MineStatistics'
import { CARD_HEIGHT, ProfileCard } from './ProfileCard'

/** The advisor's own tab: card, figures of the month, and account settings. */
function MineScreen({ navigation }: ScreenProps) {
  const { userId } = useLogin()
  const visit = useVisit()
  const [card] = usePersonInfo()
  const star = useQueryStarWealthDetail()
  useRefetchAtVisit(visit, [card, star])
  const { data: personInfo = null } = card
  const { data: starDetail = null } = star
  const today = useToday()
  const { data: figures } = useLoad(requestPlannerDataList, userId ? `${userId} ${today}` : null, {
    keepsLast: true,
    visit,
  })
  const domain = useRootSelector((state) => state.domains.ovlDomain)
  const avatar = generateHeadAvatarImageSource(domain, personInfo)
  const hasName = personInfo !== null
  const badge = useRef<View>(null)
  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))

  useStatusBarEffect({ style: 'light-content' })

  const openStar = useCallback(() => {
    if (starDetail) pushToStarWealthAdvisorScreen(navigation, { starDetail })
  }, [navigation, starDetail])
  useFocusEffect(
    useCallback(() => {
      // The badge moves when the name before it arrives.
      if (!starDetail || !hasName) return
      badge.current?.measure((_x, _y, width, height, pageX, pageY) => {
        const isInSight = pageY > dimensions.topBarsHeight
        if (!isInSight) return
        GuideViewController.show({
          hollowArea: { x: pageX - 20, y: pageY - 13, width: width + 40, height: height + 26 },
          onPress() {
            openStar()
            GuideViewController.dismiss()
          },
        })
      })
    }, [starDetail, hasName, openStar]),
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
              {...{ navigation, personInfo }}
              currentStar={starDetail?.currentStar}
              onStarPress={openStar}
              badgeRef={badge}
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
