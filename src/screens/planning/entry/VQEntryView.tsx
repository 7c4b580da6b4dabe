import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { Image } from '@/components/basics'
import type { CustomModalHandle } from '@/components/dialogs/CustomModal'
import { fadeNextChange } from '@/components/fadeNextChange'
import { Scaffold } from '@/components/Scaffold'
import { CustomBottomTabBarContainerHelper } from '@/components/tabs/bottomTabBarPanel'
import type { Navigation } from '@/core/navigation'
import { getStorageFlag, setStorageFlag } from '@/core/storage/storage'
import { StorageKeys } from '@/core/storage/storageKeys'
import { trackPromoTrack } from '@/platform/trackers'
import { colors, dimensions, images } from '@/res'
import { pushToVQCreateProfileScreen } from '../createProfile/createProfileRoute'
import { VQPlanType } from '../planningCodes'
import { PlanningAnimation } from '../widgets/PlanningAnimation'
import { DescPanel } from './DescPanel'
import { EntryButtonsPanel } from './EntryButtonsPanel'
import { VQSceneConfigEntryModal } from './VQSceneConfigEntryModal'

type VQEntryViewProps = {
  style?: StyleProp<ViewStyle>
  /** True once the page is fully open. */
  visible: boolean
  /** Without it the back button closes the panel of the main tabs. */
  onBackPress?: () => void
}

/** The entry page of planning. */
export function VQEntryView({ style, visible, onBackPress }: VQEntryViewProps) {
  const navigation = useNavigation<Navigation>()
  const isFocused = useIsFocused()
  const { width, height } = useSafeAreaFrame()
  const { showingIntro, showIntro } = useIntro()
  const scenes = useRef<CustomModalHandle>(null)
  const back = () => (onBackPress ?? CustomBottomTabBarContainerHelper.dismiss)?.()
  const plan = (type: VQPlanType, name: string) => () => {
    trackPromoTrack({ promo_type: '场景配置', promo_title: name })
    pushToVQCreateProfileScreen(navigation, { type })
  }
  return (
    <View style={[styles.page, { width, height }, style]}>
      <Scaffold
        disableStatusBarConfig
        titleBar={{ title: 'Miravo计划', style: styles.clear, onBackPress: back }}
        safeAreaStyle={styles.clear}
        style={styles.body}
        grounds={
          <View style={styles.ground}>
            <Image source={images.bgVqEntryNew} resizeMode="cover" style={styles.picture} />
            <PlanningAnimation isPlaying={visible && isFocused} />
          </View>
        }
        modals={
          <VQSceneConfigEntryModal
            ref={scenes}
            onSafeguardPress={plan(VQPlanType.Security, '安全保障')}
            onEducationPress={plan(VQPlanType.ChildrensEducation, '子女教育')}
            onPensionPress={plan(VQPlanType.PensionPlan, '养老计划')}
            onFreedomPress={plan(VQPlanType.FinancialFreedom, '财务自由')}
          />
        }
      >
        {showingIntro ? (
          <DescPanel onKnownedPress={() => showIntro(false)} />
        ) : (
          <EntryButtonsPanel onSceneConfigPress={() => scenes.current?.show()} onDesPress={() => showIntro(true)} />
        )}
      </Scaffold>
    </View>
  )
}

/** The introduction opens by itself until it has been dismissed once on the device. */
function useIntro() {
  const [showingIntro, setShowingIntro] = useState(false)
  const visitedFlag = useRef(false)
  useEffect(() => {
    const readFlag = async () => {
      const isVisited = await getStorageFlag({ key: StorageKeys.VQPlanDescVisited, defaultValue: false })
      visitedFlag.current = isVisited
      setShowingIntro(!isVisited)
    }
    void readFlag()
  }, [])
  const showIntro = (isShown: boolean) => {
    fadeNextChange()
    setShowingIntro(isShown)
    if (visitedFlag.current) return
    visitedFlag.current = true
    // If this can't be kept, the introduction only shows once more.
    setStorageFlag({ key: StorageKeys.VQPlanDescVisited, value: true }).catch(() => {})
  }
  return { showingIntro, showIntro }
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden', backgroundColor: colors.white },
  clear: { backgroundColor: colors.transparent },
  body: { justifyContent: 'flex-end' },
  ground: { position: 'absolute', top: 0, left: 0, width: dimensions.sw, height: '100%', alignItems: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
})
