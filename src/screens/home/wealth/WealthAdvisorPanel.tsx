import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { AnimArrowImage } from '@/components/AnimArrowImage'
import { Image, Text } from '@/components/basics'
import { CollapseView } from '@/components/CollapseView'
import { EdgeInsetsStyle, ImageTitleSpaceView } from '@/components/ImageTitleSpaceView'
import { KQIndicator } from '@/components/KQIndicator'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import type { Navigation } from '@/core/navigation'
import { useRefetchAtVisit } from '@/core/query/queryHooks'
import { type StarDetail, useQueryPrivilegeGiftActivate, useQueryStarWealthDetail } from '@/core/requests/starAdvisor'
import { MMKVKeys, useMMKVBooleanByUser } from '@/core/storage/userFlags'
import { dimensions, images } from '@/res'
import { pushToTervaleHealthPackageScreen } from '@/screens/star/healthPackage/healthPackageRoute'
import { generateCurrentStarVipIcon, generateStockItems, isKeepingGrade } from '@/screens/star/star/starGrade'
import { pushToStarWealthAdvisorScreen } from '@/screens/star/star/starWealthAdvisorRoute'
import { HoldPieChart } from './HoldPieChart'
import { UpgradeProgressBar } from './UpgradeProgressBar'

const CARD_WIDTH = dimensions.sw - 20
const HEAD_HEIGHT = 48
/** The height of the open card, kept free while it loads so that the tools below don't move under a finger. */
const OPEN_HEIGHT = 289
const GOLD = '#E3BE86'
const GREY = '#9395A8'

/** The advisor's grade and progress in the company's star programme. */
export function WealthAdvisorPanel({ visit }: { visit: number }) {
  const star = useQueryStarWealthDetail()
  const gift = useQueryPrivilegeGiftActivate()
  const [isFolded] = useMMKVBooleanByUser(MMKVKeys.WealthAdvisorCollapsed)
  useRefetchAtVisit(visit, [star, gift])
  if (star.data) return <StarCard starDetail={star.data} hasWaitingGift={gift.data?.isActivate === 1} />
  // Asked again at each visit, a panel without an answer would come and go.
  if (star.isFetched) return null
  return (
    <View style={[styles.loading, { height: isFolded ? HEAD_HEIGHT : OPEN_HEIGHT }]}>
      <KQIndicator color={GOLD} />
    </View>
  )
}

function StarCard({ starDetail, hasWaitingGift }: { starDetail: StarDetail; hasWaitingGift: boolean }) {
  const navigation = useNavigation<Navigation>()
  const [isFolded, setIsFolded] = useMMKVBooleanByUser(MMKVKeys.WealthAdvisorCollapsed)
  const expansion = useSharedValue(isFolded ? 0 : 1)
  useEffect(() => {
    expansion.set(withTiming(isFolded ? 0 : 1, { duration: FOLDING, easing: Easing.inOut(Easing.ease) }))
  }, [isFolded, expansion])
  const shadeStyle = useAnimatedStyle(() => ({ opacity: expansion.get() }))

  const badge = generateCurrentStarVipIcon(starDetail.currentStar)
  return (
    <KQTouchableOpacity
      aria-label="星级财富顾问"
      style={styles.card}
      onPress={() => pushToStarWealthAdvisorScreen(navigation, { starDetail })}
    >
      <Image source={images.icHomeWealthAdvisorBg} style={styles.ground} />
      <KQTouchableOpacity
        aria-label={isFolded ? '展开进度详情' : '收起进度详情'}
        aria-expanded={!isFolded}
        style={styles.head}
        onPress={() => setIsFolded(!isFolded)}
      >
        <Image source={badge.source} style={{ width: badge.width, height: 19 }} />
        {hasWaitingGift && (
          <ImageTitleSpaceView
            insetsStyle={EdgeInsetsStyle.EdgeInsetsStyleRight}
            imageSource={images.icCfgwArrowRight}
            imageStyle={styles.giftArrow}
            text="权益待激活"
            textStyle={styles.giftText}
            space={0}
            onPress={() => pushToTervaleHealthPackageScreen(navigation)}
            style={styles.gift}
          />
        )}
        <FoldTexts text={`${isKeepingGrade(starDetail) ? '保星' : '升星'}进度详情`} expansion={expansion} />
        <AnimArrowImage progress={expansion} source={images.icCfgwDownArrow} style={styles.arrow} />
      </KQTouchableOpacity>
      <CollapseView collapse={isFolded} duration={FOLDING}>
        <Animated.View style={[styles.shade, shadeStyle]}>
          <LinearGradient colors={SHADE} locations={[0, 0.5, 1]} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <UpgradeProgressBar starDetail={starDetail} />
        <Conditions starDetail={starDetail} />
        <Text style={styles.date}>下一评星日期：{starDetail.nextRatingDate.replaceAll('-', '.')}</Text>
      </CollapseView>
    </KQTouchableOpacity>
  )
}

/** One text gives way to the other while the card opens. */
function FoldTexts({ text, expansion }: { text: string; expansion: SharedValue<number> }) {
  const foldedStyle = useAnimatedStyle(() => ({ opacity: 1 - expansion.get() }))
  const openStyle = useAnimatedStyle(() => ({ opacity: expansion.get() }))
  return (
    <View style={styles.foldTexts}>
      <Animated.View style={foldedStyle}>
        <Text style={styles.foldText}>{text}</Text>
      </Animated.View>
      <Animated.View style={[styles.openText, openStyle]}>
        <Text style={styles.foldText}>收起详情</Text>
      </Animated.View>
    </View>
  )
}

/** The three conditions of the next rating. */
function Conditions({ starDetail }: { starDetail: StarDetail }) {
  const { stockCustomerNum, stockCustomerNumTarget, stockScale, stockScaleTarget } = starDetail
  const hasCertificate = starDetail.fundQualificationCertificate === '1'
  const certificateColor = hasCertificate ? GOLD : GREY
  return (
    <View style={styles.rings}>
      <HoldPieChart
        data={generateStockItems(0, starDetail)}
        text1={`${stockCustomerNum ?? '--'}/${stockCustomerNumTarget ?? '--'}`}
        text2="存量好友"
      />
      <Image source={images.icCfgwAdd} style={styles.plus} />
      <HoldPieChart
        data={generateStockItems(1, starDetail)}
        text1={`${stockScale ?? '--'}/${stockScaleTarget ?? '--'}`}
        text2="存量规模"
      />
      <Image source={images.icCfgwAdd} style={styles.plus} />
      <HoldPieChart
        data={generateStockItems(2, starDetail)}
        text1={hasCertificate ? '已获得' : '未获得'}
        text1Color={certificateColor}
        text2="基金从业"
        text2Color={certificateColor}
      />
    </View>
  )
}

const FOLDING = 260
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)'] as const

const styles = StyleSheet.create({
  loading: { justifyContent: 'center' },
  card: { width: CARD_WIDTH, alignSelf: 'center', borderRadius: 12, overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, left: 0, width: CARD_WIDTH, height: (CARD_WIDTH * 369) / 357 },
  head: { flexDirection: 'row', alignItems: 'center', height: HEAD_HEIGHT, paddingHorizontal: 10 },
  gift: { marginLeft: 8 },
  giftText: { fontSize: 12 },
  giftArrow: { width: 14, height: 14 },
  foldTexts: { flex: 1, alignItems: 'flex-end' },
  foldText: { fontSize: 12, color: GREY },
  openText: { position: 'absolute', top: 0, right: 0 },
  arrow: { width: 11, height: 8, marginLeft: 4 },
  rings: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    alignSelf: 'center',
    // The narrowest phones have no room beside the rings.
    width: Math.max(CARD_WIDTH - 44, 288),
    marginVertical: 20,
  },
  plus: { width: 9, height: 9 },
  date: { marginBottom: 16, fontSize: 12, color: GREY, textAlign: 'center' },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 80 },
})
