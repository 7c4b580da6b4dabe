import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { Scaffold } from '@/components/Scaffold'
import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import { colors, dimensions, fontWeights, gradients, images } from '@/res'
import { VQButton } from '../widgets/VQButton'

type ProfileFrameProps = {
  subtitle: string
  /** A button in the title bar. */
  action?: { text: string; onPress: () => void }
  isComplete?: boolean
  /** Also called while fields are missing, so that the screen can name them. */
  onNextPress: () => void
  modals: ReactNode
  children: ReactNode
}

/** The page with the fields of a new customer. */
export const ProfileFrame = ({
  subtitle,
  action,
  isComplete = true,
  onNextPress,
  modals,
  children,
}: ProfileFrameProps) => (
  <Scaffold
    titleBar={{
      title: 'Miravo计划',
      titleColor: colors.white,
      backIconColor: colors.white,
      style: styles.clear,
      actions: action ? [titleAction(action)] : [],
    }}
    statusBar={{ barStyle: 'light-content' }}
    safeAreaStyle={styles.clear}
    useScrollViewAsBody
    scrollView={{ automaticallyAdjustKeyboardInsets: true, contentContainerStyle: styles.page }}
    grounds={<LinearGradient colors={gradients.miravoBlue} start={TOP_LEFT} end={BOTTOM_RIGHT} style={styles.ground} />}
    modals={modals}
  >
    <Image source={images.icPlanRobotNew} style={styles.robot} />
    <Text style={styles.title}>创建档案</Text>
    <Text style={styles.subtitle}>{subtitle}</Text>
    {children}
    <VQButton
      type="white"
      text="下一步"
      disable={!isComplete}
      style={styles.next}
      onPress={onNextPress}
      onDisablePress={onNextPress}
    />
  </Scaffold>
)

const titleAction = ({ text, onPress }: { text: string; onPress: () => void }): TitleBarButtonProps => ({
  longText: text,
  textColor: colors.white,
  textSize: 13,
  onPress,
})

const TOP_LEFT = { x: 0, y: 0 }
const BOTTOM_RIGHT = { x: 1, y: 1 }
/** The screen was drawn for a height of 667. */
const tall = (height: number) => (dimensions.sh * height) / 667

const styles = StyleSheet.create({
  clear: { backgroundColor: colors.transparent },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  page: { alignItems: 'center', paddingTop: tall(60) - dimensions.titleBarHeight, paddingBottom: 40 },
  robot: { width: 80, height: 80 },
  title: { marginTop: tall(20), fontSize: 30, fontWeight: fontWeights.Bold, color: colors.white },
  subtitle: { marginTop: 14, marginBottom: tall(50), fontSize: 16, color: colors.white },
  next: { width: dimensions.cw, marginTop: tall(49) },
})
