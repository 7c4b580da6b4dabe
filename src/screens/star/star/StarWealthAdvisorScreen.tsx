/*
 * Lays out the star programme as one scrolling page over a fixed ground that fills the scaffold.
 * The route hands in the rating data, and the carousel and the progress card read from that same
 * object. The scroll offset travels through a shared value to the animated header in the ground,
 * and a chosen privilege travels through a ref to the modal. The page keeps no React state of its
 * own, so neither path renders it again.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { colors, dimensions } from '@/res'
import { PlannerPrivilegeCard } from '../privileges/PlannerPrivilegeCard'
import { StarPrivilegeModal, type StarPrivilegeModalHandle } from '../privileges/StarPrivilegeModal'
import { TervaleRightsModal } from '../privileges/TervaleRightsModal'
import { AnimatedHeaderView } from './AnimatedHeaderView'
import { GradeCarousel } from './GradeCarousel'
import { StarProgressCard } from './StarProgressCard'
import { STAR_WEALTH_ADVISOR, type StarWealthAdvisorParams } from './starWealthAdvisorRoute'

/** The star programme: the advisor's grade, the conditions of the next one, and the privileges. */
function StarWealthAdvisorScreen({ route }: ScreenProps<StarWealthAdvisorParams>) {
  const { starDetail } = route.params
  // The ref is null until the modal is mounted, hence the optional call in the privilege card's
  // callback.
  const privilegeModal = useRef<StarPrivilegeModalHandle>(null)
  const scrollY = useSharedValue(0)
  // Reanimated runs this handler on the UI thread, which is why the list has to be an
  // `Animated.ScrollView`.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y))
  return (
    <Scaffold
      statusBar={{ barStyle: 'light-content' }}
      titleBarFloating
      titleBar={{
        title: '星级财富顾问体系',
        titleColor: colors.white,
        backIconColor: colors.white,
        style: styles.titleBar,
      }}
      safeAreaStyle={styles.frame}
      grounds={
        <View style={styles.ground}>
          <AnimatedHeaderView scrollY={scrollY} />
        </View>
      }
      modals={
        <>
          <StarPrivilegeModal ref={privilegeModal} />
          <TervaleRightsModal />
        </>
      }
    >
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentInsetAdjustmentBehavior="never"
        style={styles.scroll}
      >
        <GradeCarousel currentStar={starDetail.currentStar} />
        <StarProgressCard starDetail={starDetail} />
        <PlannerPrivilegeCard onGetPrivilege={(privilegeCode) => privilegeModal.current?.show({ privilegeCode })} />
        <Text style={styles.note}>
          注：健康礼包和商学金币的数量/份额为年度总数额，同一年度内升星将获得与上一星级权益之间的差额。
        </Text>
      </Animated.ScrollView>
    </Scaffold>
  )
}

/**
 * The title bar and the frame are transparent so that the ground shows behind them. The title bar
 * floats and takes no room, so the scroll view's top margin keeps the content below it.
 */
const styles = StyleSheet.create({
  titleBar: { backgroundColor: colors.transparent },
  frame: { backgroundColor: colors.transparent },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: colors.grey100 },
  scroll: { marginTop: dimensions.topBarsHeight },
  note: {
    marginTop: 20,
    marginBottom: 36,
    marginHorizontal: dimensions.h,
    fontSize: 12,
    lineHeight: 18,
    color: colors.contentLight,
  },
})

export const STACK_CONFIG = { name: STAR_WEALTH_ADVISOR, component: StarWealthAdvisorScreen }
