/*
 * Loads the assessment figures once for the whole screen and hands the same detail object to two
 * cards and a table below them. The scroll view writes its offset into a shared value, and the
 * floating title bar reads it to fade in its background. The container shows the state of the
 * request and starts it again when its error notice is pressed.
 */
import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { Image, ScrollView } from '@/components/basics'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import { TitleBar } from '@/components/TitleBar'
import type { Navigation, ScreenProps } from '@/core/navigation'
import { requestAssessmentWarningInfo } from '@/core/requests/assessment'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, images } from '@/res'
import { pushToAssessWarnExplainWeb } from '@/web/fixedPages'
import { ASSESS_WARN } from './assessWarnRoute'
import { BottomInfo } from './BottomInfo'
import { FaCard } from './FaCard'
import { PerforManceCard } from './PerformanceCard'

/** The figures of an advisor's department before its next assessment. */
function AssessWarnScreen({ navigation }: ScreenProps) {
  const { type, data, load } = useLoad(requestAssessmentWarningInfo)
  // A shared value lets the bar change while scrolling without rendering the cards and the table
  // again.
  const scrolled = useSharedValue(0)
  // The elements below read fields of detail, so it must be an object even before a reply; the
  // empty one leads them to their placeholders.
  const detail = data ?? {}
  return (
    <Scaffold
      titleBarFloating
      titleBarElement={<FloatingTitle navigation={navigation} scrolled={scrolled} />}
      statusBar={{ barStyle: 'light-content' }}
      safeAreaStyle={styles.ground}
    >
      <StatefulContainer type={type} style={styles.notice} onErrorPress={() => void load()}>
        <ScrollView scrollEventThrottle={16} onScroll={({ nativeEvent }) => scrolled.set(nativeEvent.contentOffset.y)}>
          <Image source={images.icAssessWarnTopBg} resizeMode="stretch" style={styles.picture} />
          <View style={styles.cards}>
            <FaCard detail={detail} />
            <PerforManceCard detail={detail} />
          </View>
          <BottomInfo detail={detail} />
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

type FloatingTitleProps = { navigation: Navigation; scrolled: SharedValue<number> }

/** The bar is transparent at first and gets its colour as the page scrolls. */
function FloatingTitle({ navigation, scrolled }: FloatingTitleProps) {
  // At an offset of 50 the background is half opaque. Clamping holds it at 0 when the page is
  // pulled down past its top and at 1 beyond 100.
  const appearing = useAnimatedStyle(() => ({
    opacity: interpolate(scrolled.get(), [0, 100], [0, 1], Extrapolation.CLAMP),
  }))
  const explain = () => pushToAssessWarnExplainWeb(navigation)
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, appearing]} />
      <TitleBar
        title="考核预警 "
        titleColor={colors.white}
        backIconColor={colors.white}
        actions={[{ longText: '考核办法', textColor: colors.white, onPress: explain }]}
        style={styles.bar}
      />
    </>
  )
}

/**
 * The height follows the screen's width, so 375 gives 360. The cards' negative top margin draws
 * them over the lowest 75 of it.
 */
const PICTURE_HEIGHT = dimensions.sw * 0.96

const styles = StyleSheet.create({
  ground: { backgroundColor: '#00174B' },
  notice: { paddingTop: dimensions.topBarsHeight },
  picture: { width: dimensions.sw, height: PICTURE_HEIGHT },
  cards: { alignItems: 'center', gap: 20, marginTop: -75, marginBottom: 30 },
  bar: { backgroundColor: colors.transparent },
})

/**
 * Uses the same constant as the push function, so the registered name and the opened one cannot
 * drift apart.
 */
export const STACK_CONFIG = { name: ASSESS_WARN, component: AssessWarnScreen }
