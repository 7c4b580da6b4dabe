/*
 * Shows a friend's family account below a header that reacts to scrolling, with actions to share
 * it and to explain it. A single scrollY is created here and handed to the scroll view, the
 * background picture, the title in the bar and the large title, which keeps them in step. The
 * account itself arrives complete in the route params, and its total decides which of two bodies
 * is shown.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { Image, Text } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { useRootSelector } from '@/core/store/hooks'
import { trackAssetDiagnosis } from '@/platform/trackers'
import { colors, dimensions, images } from '@/res'
import { openShareSheet } from '@/web/shareWebpage'
import { AnimatedBgView } from '../header/AnimatedBgView'
import { AnimatedTitleText } from '../header/AnimatedTitleText'
import { CollapsingScrollView } from '../header/CollapsingScrollView'
import { share } from '../header/scrollShares'
import { pushToFamilyAssetIntroductionScreen } from '../introduction/familyAssetIntroductionRoute'
import { AssetsExhibitView } from './AssetsExhibitView'
import { FAMILY_ASSET_ACCOUNT, type FamilyAssetAccountParams } from './familyAssetAccountRoute'
import { NoAssetsExhibitView } from './NoAssetsExhibitView'

const TITLE = '家庭财富综合管理账户'
/**
 * This text is also sent as place_name when the introduction is opened, so a new wording changes
 * the tracked value too.
 */
const SLOGAN = '科学规划家庭财富，创造未来美好生活'

/** A friend's holdings as one family account. Friends without holdings get recommendations for a start. */
function FamilyAssetAccountScreen({ navigation, route }: ScreenProps<FamilyAssetAccountParams>) {
  const { custAsset } = route.params
  // A shared value can change with every scroll event without rendering the screen again.
  const scrollY = useSharedValue(0)
  // Stays null until ShareModal is mounted, so it is read at the press and not during rendering.
  const shareSheet = useRef<ShareModalHandle>(null)
  const site = useRootSelector((state) => state.domains.zirivuDomain)

  const openIntroduction = () => {
    pushToFamilyAssetIntroductionScreen(navigation, { age: custAsset.cLifeModuleDescDTO.age })
    trackAssetDiagnosis({ module: '诊断说明', place_name: SLOGAN })
  }
  const onSharePress = () => {
    // Both addresses add a path with a leading slash to the domain from the store. Nothing from
    // custAsset goes into the page, so every friend's account is shared with the same text and
    // link.
    const page = {
      title: '家庭财富综合管理账户分析',
      description: '您的账户分析建议书已生成，点击开启查看。',
      thumbImageUrl: `${site}/wechat/static/fundlogo.png`,
      webpageUrl: `${site}/wechat/#/article/appguide?page=wealth`,
    }
    openShareSheet(shareSheet.current, page, { reportTitle: null })
    trackAssetDiagnosis({ module: '分享', place_name: '账户分析页面右上角' })
  }
  // Number turns a null total into 0 and unreadable text into NaN. Neither is above zero, so both
  // lead to the recommendations. The background picture comes before the scroll view, so the
  // content is painted over it.
  return (
    <Scaffold
      titleBarFloating
      titleBar={{
        style: styles.titleBar,
        backIconColor: colors.white,
        titleElement: <AnimatedTitleText value={TITLE} scrollY={scrollY} />,
        actions: [
          {
            accessibilityLabel: '分享',
            icon: images.icMarketingShare,
            iconSize: 18,
            iconColor: colors.white,
            onPress: onSharePress,
          },
        ],
      }}
      safeAreaStyle={styles.ground}
      statusBar={{ barStyle: 'light-content' }}
      modals={<ShareModal ref={shareSheet} />}
    >
      <AnimatedBgView source={images.icWealthManagementBg} height={PICTURE_HEIGHT} scrollY={scrollY} growth={1} />
      <CollapsingScrollView scrollY={scrollY}>
        <HomeTitleView scrollY={scrollY} onPress={openIntroduction} />
        {Number(custAsset.totalAsset) > 0 ? <AssetsExhibitView custAsset={custAsset} /> : <NoAssetsExhibitView />}
      </CollapsingScrollView>
    </Scaffold>
  )
}

/**
 * The fade sits on a wrapper around the touchable, so the picture, the slogan and the tip icon
 * fade as one.
 */
function HomeTitleView({ scrollY, onPress }: { scrollY: SharedValue<number>; onPress: () => void }) {
  // The opacity is what the scrolled share leaves of 1, so a share of 0.25 gives 0.75. With a
  // title bar 44 high, the distance passed to share is 79.2. As share is called inside the
  // animated style, it has to be able to run as a worklet.
  const fade = useAnimatedStyle(() => ({ opacity: 1 - share(scrollY.get(), 1.8 * dimensions.titleBarHeight) }))
  return (
    <Animated.View style={fade}>
      <KQTouchableOpacity activeOpacity={0.7} style={styles.title} onPress={onPress}>
        <Image source={images.icWealthManagementTitle} style={styles.titlePicture} />
        <Text style={styles.slogan}>{SLOGAN}</Text>
        <Image source={images.icTipGrey} style={styles.tip} />
      </KQTouchableOpacity>
    </Animated.View>
  )
}

/**
 * Keeps the picture's ratio of 375 to 812: a screen 414 wide gets a height of about 896.
 */
const PICTURE_HEIGHT = (dimensions.sw * 812) / 375

/**
 * The wrap lets the slogan and its icon move below the title picture when they don't fit beside
 * it.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.grey100 },
  titleBar: { backgroundColor: colors.transparent },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: 4,
    paddingTop: 12,
    paddingBottom: 20,
  },
  titlePicture: { width: 289, height: 34, marginBottom: 10 },
  slogan: { fontSize: 14, color: colors.white },
  tip: { width: 14, height: 14, tintColor: colors.white },
})

/**
 * The name is the constant that the push helper uses as well, so registration and navigation can't
 * diverge.
 */
export const STACK_CONFIG = { name: FAMILY_ASSET_ACCOUNT, component: FamilyAssetAccountScreen }
