/*
 * Shows a long page with three cards about the family account: its abilities, the stages of life
 * and a model allocation. The scroll position is shared with the title bar, whose colour and title
 * fade in as the page moves. A caller can ask to land on the stages of life: the layout of that
 * section records its position, and a timer started after mounting scrolls there. The age from the
 * route is only handed on to the model view.
 */
import { type ReactNode, useEffect, useRef } from 'react'
import { type ImageSourcePropType, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Image, Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors, dimensions, fontWeights, images } from '@/res'
import { ReanimatedTitleBar } from '../header/ReanimatedTitleBar'
import { FAMILY_ASSET_INTRODUCTION, type FamilyAssetIntroductionParams } from './familyAssetIntroductionRoute'
import { TagetModelView } from './TagetModelView'

/**
 * The titles serve as React keys, so they have to differ.
 */
const abilities = [
  {
    icon: images.icDiagnosisTopicA1,
    title: '定制专属方案',
    subtitle: '基于用户的理财目标、人生阶段、风险承受能力等信息定制专属理财规划',
  },
  {
    icon: images.icDiagnosisTopicA2,
    title: '长期监控方案',
    subtitle: '通过定期回顾，持续追踪用户的资产变动情况及方案表现，及时对方案进行优化',
  },
  {
    icon: images.icDiagnosisTopicA3,
    title: '跟踪市场行情',
    subtitle: '长期跟踪市场变动情况，更灵活、更科学地规划家庭财富，以求熊市避险，牛市抓涨',
  },
]

/** Explains the family account, and how it should change with the stages of life. */
function FamilyAssetIntroductionScreen({ route }: ScreenProps<FamilyAssetIntroductionParams>) {
  // The route may come without params; then the age stays undefined and the page stays at its top.
  const { age, isScroll = false } = route.params ?? {}
  const { bottom } = useSafeAreaInsets()
  const scrollY = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))
  const page = useAnimatedRef<Animated.ScrollView>()
  // A ref rather than state: the layout can set it without a render, and the timer reads the value
  // that is current when it fires.
  const stagesTop = useRef(0)

  useEffect(() => {
    if (!isScroll) return
    // By then the screen has its layout and has almost finished sliding in.
    const timer = setTimeout(() => page.current?.scrollTo({ y: stagesTop.current, animated: true }), 200)
    // Cancels the scroll when the screen is left, or the flag changes, before the time is up.
    return () => clearTimeout(timer)
  }, [isScroll, page])

  // The page starts at the upper edge of the screen and runs behind the floating bar, which is why
  // the bar needs a colour here once the page has scrolled.
  return (
    <Scaffold
      titleBarFloating
      titleBarElement={
        <ReanimatedTitleBar title="家庭财富综合管理账户" scrollY={scrollY} overBackgroundColor={colors.primaryBlue} />
      }
      safeAreaStyle={styles.ground}
      statusBar={{ barStyle: 'light-content' }}
    >
      <Animated.ScrollView
        ref={page}
        contentInsetAdjustmentBehavior="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        <Image source={images.bgDiagnosisTopicNew} style={styles.picture} />
        <View style={[styles.section, styles.first]}>
          <ContentCard titleImageSource={images.icDiagnosisTopicA} titleImageRatio={71 / 9}>
            {abilities.map((ability) => (
              <AbilityItemView key={ability.title} {...ability} />
            ))}
          </ContentCard>
        </View>
        <View
          style={styles.section}
          onLayout={({ nativeEvent: { layout } }) => {
            // The position counts from the top of the scrolled content. Taking off the bars puts
            // the section right below them: at 900 with bars of 90, the page scrolls to 810.
            stagesTop.current = layout.y - dimensions.topBarsHeight
          }}
        >
          <ContentCard titleImageSource={images.icDiagnosisTopicB} titleImageRatio={325 / 36}>
            <Text style={styles.text}>
              根据财富管理的生命周期理论，个人投资者的一生可被分为财富起步期，财富积累期，财富稳定期，退休期四个阶段。投资者在不同的人生阶段有不同的资产负债情况、风险承受能力以及资金需求，因此需要随着人生阶段的变化持续调整个人资产配置。
            </Text>
            <TagetModelView age={age} style={styles.model} />
          </ContentCard>
        </View>
        <View style={[styles.section, { paddingBottom: bottom || 30 }]}>
          <ContentCard titleImageSource={images.icDiagnosisTopicC} titleImageRatio={145 / 18}>
            <Image source={images.icDiagnosisTopicC1} style={styles.allocation} />
            <Text style={styles.disclaimer}>
              我们将基于上述配置模型为您提示与您当前个人状况、风险承受能力相匹配的配置建议，该建议仅为参考，不代表任何收益承诺，也不保证本策略的业绩表现符合你的投资需求，市场有风险，投资需谨慎。
            </Text>
          </ContentCard>
        </View>
      </Animated.ScrollView>
    </Scaffold>
  )
}

type ContentCardProps = { titleImageSource: ImageSourcePropType; titleImageRatio: number; children: ReactNode }

/** A card with its title on the upper edge. */
function ContentCard({ titleImageSource, titleImageRatio, children }: ContentCardProps) {
  // The title's height is fixed at 36 and the ratio gives its width, so 71 / 9 makes it 284 wide.
  // A new title picture needs its own ratio, or it won't fit its box.
  return (
    <View style={styles.card}>
      <Image source={titleImageSource} style={[styles.title, { width: 36 * titleImageRatio }]} />
      <View style={styles.content}>{children}</View>
    </View>
  )
}

/**
 * The texts take the width beside the icon, so a long subtitle wraps instead of running out of the
 * card.
 */
function AbilityItemView({ icon, title, subtitle }: (typeof abilities)[number]) {
  return (
    <View style={styles.ability}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.abilityTexts}>
        <Text style={styles.abilityTitle}>{title}</Text>
        <Text style={styles.text}>{subtitle}</Text>
      </View>
    </View>
  )
}

const PICTURE_HEIGHT = (dimensions.sw * 695) / 375
/**
 * Serves as offset, padding and corner radius of the first section. At a width of 375 the section
 * begins at 679, over the picture, and its padding brings the card back to the picture's lower
 * edge at 695.
 */
const OVERLAP = 16
const MARGIN = 12
const PADDING = 20
/**
 * The width inside a card, after the margin and padding on both sides: 375 leaves 311, which makes
 * the allocation picture about 387 high. It has to follow when either of the two changes.
 */
const INNER_WIDTH = dimensions.sw - 2 * (MARGIN + PADDING)

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.primaryBlue },
  picture: { width: dimensions.sw, height: PICTURE_HEIGHT },
  section: { paddingTop: 30, paddingHorizontal: MARGIN, backgroundColor: colors.background },
  first: {
    marginTop: -OVERLAP,
    paddingTop: OVERLAP,
    borderTopLeftRadius: OVERLAP,
    borderTopRightRadius: OVERLAP,
  },
  card: { alignItems: 'center', borderRadius: 13, backgroundColor: colors.white },
  title: { height: 36, marginTop: -1 },
  content: { width: '100%', paddingVertical: 18, paddingHorizontal: PADDING },
  ability: { flexDirection: 'row', columnGap: 12, paddingVertical: 10 },
  icon: { width: 24, height: 24 },
  abilityTexts: { flex: 1, rowGap: 6 },
  abilityTitle: { fontSize: 17, fontWeight: fontWeights.Medium, color: colors.title },
  text: { fontSize: 14, lineHeight: 20, color: colors.content },
  model: { marginTop: 12 },
  allocation: { width: INNER_WIDTH, height: (INNER_WIDTH * 417) / 335 },
  disclaimer: { marginTop: 18, fontSize: 12, lineHeight: 18, color: colors.contentLight },
})

/**
 * Pairs the route's name with the screen. The name comes from the route module, so registering the
 * screen and navigating to it can share one constant.
 */
export const STACK_CONFIG = { name: FAMILY_ASSET_INTRODUCTION, component: FamilyAssetIntroductionScreen }
