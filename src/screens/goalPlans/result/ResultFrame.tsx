/*
 * Puts a plan's result into a scrolling page with a floating title bar, a share button and the
 * bottom buttons. What differs between kinds of plan, such as titles, tracking, sharing and
 * deletion, is looked up in `resultKinds`, and the content comes in as `children`. The scroll
 * position drives the opacity of the ground behind the title. Saving and deleting both lead to the
 * customer's plans.
 */
import { useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import type { ScrollView } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { Scaffold } from '@/components/Scaffold'
import { useScreenBackKey } from '@/components/useScreenBackKey'
import type { Navigation } from '@/core/navigation'
import { trackVqAccountProjectView, trackVqShareProjectSuccess } from '@/platform/trackers'
import { colors, dimensions, images } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { confirmDeletion, deletePlans } from '@/screens/planning/hub/deletePlans'
import { leavePlans, pushToVQMainPlanDetailScreen, VQ_MAIN_PLAN_DETAIL } from '@/screens/planning/hub/planDetailRoute'
import { refreshPlans } from '@/screens/planning/refreshPlans'
import { shareProposal } from '@/screens/planning/shareProposal'
import { VQResultBottomView } from '@/screens/planning/widgets/VQResultBottomView'
import { type ResultKind, resultKinds } from './resultKinds'

type ResultFrameProps = {
  kind: ResultKind
  navigation: Navigation
  plan: { customerId: string; planId: string }
  /** The plan was made on the home tab. */
  isHome?: boolean
  onAgainPress: () => void
  children: ReactNode
}

/** The frame of all results, with the buttons that share, keep, delete or make a plan anew. */
export function ResultFrame({ kind, navigation, plan, isHome, onAgainPress, children }: ResultFrameProps) {
  // `trackView` and `reportName` are dependencies of the tracking effect, so they must keep their
  // identity between renders, or the view would be reported again.
  const { title, reportName, trackView, proposal, deletion } = resultKinds[kind]
  // The initializer creates the animated value once; a new one on each render would lose the
  // scroll position.
  const [scroll] = useState(() => new Animated.Value(0))
  const dialog = useRef<DialogModalHandle>(null)
  const shareSheet = useRef<ShareModalHandle>(null)
  useEffect(() => {
    trackView()
    trackVqAccountProjectView({ vq_type: reportName })
  }, [trackView, reportName])

  // A plan that is made anew opens in the same screen, which has to begin at the top again.
  const page = useRef<ScrollView>(null)
  // The parameters are read for their identity alone: a new object signals that another plan has
  // arrived, even though the component stays mounted.
  const { params } = useRoute()
  // biome-ignore lint/correctness/useExhaustiveDependencies: other parameters are another plan
  useEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [params])

  const back = () => leavePlans(navigation, VQ_MAIN_PLAN_DETAIL)
  // Returning true marks the key as handled, so the default back action doesn't run on top of
  // `leavePlans`. The arrow in the title bar uses the same `back`.
  useScreenBackKey(() => {
    back()
    return true
  })
  // The plan's ids are spread after the kind's proposal and would win over fields of the same
  // name.
  const share = () =>
    shareProposal(shareSheet.current, {
      ...proposal,
      ...plan,
      // Reports a share with the target that was chosen.
      onShare: (target) => trackVqShareProjectSuccess({ vq_type: reportName, share_type: target }),
    })
  const openPlans = () => pushToVQMainPlanDetailScreen(navigation, { customerId: plan.customerId })
  // Sends no plan data itself: it has the plans refreshed and then opens them for this customer.
  const save = () => {
    refreshPlans()
    openPlans()
  }

  // The ground fades in with the scroll: at the top it is invisible, at half of `topBarsHeight`
  // its opacity is 0.5, and at the full height it is 1.
  const opacity = scroll.interpolate({ inputRange: [0, dimensions.topBarsHeight], outputRange: [0, 1] })
  // The title bar is transparent and floats over the page, so `titleGround` is what keeps the
  // white title legible once content scrolls beneath it. Deletion runs from the dialog's
  // confirmation, and `openPlans` is handed to `deletePlans` instead of being called here.
  return (
    <Scaffold
      titleBarFloating
      titleBar={{
        title,
        titleColor: colors.white,
        backIconColor: colors.white,
        style: styles.clear,
        onBackPress: back,
        actions: [
          {
            accessibilityLabel: '分享',
            icon: images.icVqShare,
            iconSize: 18,
            iconColor: colors.white,
            onPress: share,
          },
        ],
      }}
      statusBar={{ barStyle: 'light-content' }}
      safeAreaStyle={styles.ground}
      modals={
        <>
          <DialogModal ref={dialog} />
          <ShareModal ref={shareSheet} />
        </>
      }
    >
      <Animated.ScrollView
        ref={page}
        contentContainerStyle={styles.page}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
          useNativeDriver: canUseNativeDriver,
        })}
      >
        {children}
      </Animated.ScrollView>
      <Animated.View style={[styles.titleGround, { opacity }]} />
      <VQResultBottomView
        isHome={isHome}
        onDelectPress={() => confirmDeletion(dialog.current, () => deletePlans(kind, plan.planId, openPlans, deletion))}
        onAgainPress={onAgainPress}
        onSavePress={save}
      />
    </Scaffold>
  )
}

/**
 * Shared by the safe area and the title's ground, so that no edge shows between them.
 */
const BLUE = '#3665EE'

/**
 * `titleGround` lets touches through, because it covers the top of the page even while it is
 * invisible.
 */
const styles = StyleSheet.create({
  clear: { backgroundColor: colors.transparent },
  ground: { backgroundColor: BLUE },
  page: { paddingBottom: 40 },
  titleGround: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: dimensions.topBarsHeight,
    backgroundColor: BLUE,
    pointerEvents: 'none',
  },
})
