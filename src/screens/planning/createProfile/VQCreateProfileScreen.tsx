import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Image, Text } from '@/components/basics'
import { DialogModal, type DialogModalHandle } from '@/components/DialogModal'
import { PickerModal, type PickerModalHandle } from '@/components/PickerModal'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { nativeToast } from '@/platform/host'
import { trackVqAccountCreateSuccess, trackVqAccountCreateView } from '@/platform/trackers'
import { colors, dimensions, fontWeights, gradients, images } from '@/res'
import { pushToVQMainAddCustomerScreen } from '../addFriend/addCustomerRoute'
import {
  PlanDetailBackRouteFlag,
  PlanDetailBackRouteFlagValue,
  pushToVQMainPlanDetailScreen,
} from '../hub/planDetailRoute'
import { startPlan } from '../newPlan'
import { VQSex } from '../planningCodes'
import { VQButton } from '../widgets/VQButton'
import { type CreateProfileParams, VQ_CREATE_PROFILE } from './createProfileRoute'
import { ProfileFields } from './ProfileFields'
import { emptyProfile, type Profile, pickedProfile, profileFault } from './profile'
import { saveProfile } from './saveProfile'

/** For whom a new plan is. */
function VQCreateProfileScreen({ navigation, route }: ScreenProps<CreateProfileParams>) {
  const { type, onNextPress } = route.params
  const [profile, setProfile] = useState(emptyProfile)
  const change = (part: Partial<Profile>) => setProfile((old) => ({ ...old, ...part }))
  const sexPicker = useRef<PickerModalHandle>(null)
  const dialog = useRef<DialogModalHandle>(null)
  useEffect(() => {
    trackVqAccountCreateView()
    PlanDetailBackRouteFlag.value = PlanDetailBackRouteFlagValue.FromHomePage
  }, [])

  const pickFriend = () =>
    pushToVQMainAddCustomerScreen(navigation, {
      type,
      selectRowCallBack: (row, source) => setProfile(pickedProfile(row, source)),
    })
  const askForPlans = (customerId: string) =>
    dialog.current?.show({
      dialogView: {
        message: '该手机号已存在配置方案，是否查看该好友的计划详情？',
        buttons: [
          { text: '修改手机号', textStyle: styles.changePhone },
          {
            text: '查看详情',
            textStyle: styles.openPlans,
            onPress: () => pushToVQMainPlanDetailScreen(navigation, { customerId }),
          },
        ],
      },
    })
  const next = async () => {
    const { name, sex } = profile
    const fault = profileFault(profile)
    if (fault || sex === null) return nativeToast(fault ?? '')
    if (onNextPress) return onNextPress({ type, userName: name, userSex: sex })
    const saved = await saveProfile({ ...profile, sex })
    if (!saved) return
    if (saved.isExist) return askForPlans(saved.customerId)
    trackVqAccountCreateSuccess()
    startPlan(navigation, type, { customerId: saved.customerId, customerName: name, sex })
  }

  const { name, sex } = profile
  return (
    <Scaffold
      titleBar={{
        title: 'Miravo计划',
        titleColor: colors.white,
        backIconColor: colors.white,
        style: styles.clear,
        actions: onNextPress
          ? []
          : [{ longText: '添加已有好友', textColor: colors.white, textSize: 13, onPress: pickFriend }],
      }}
      statusBar={{ barStyle: 'light-content' }}
      safeAreaStyle={styles.clear}
      useScrollViewAsBody
      scrollView={{ automaticallyAdjustKeyboardInsets: true, contentContainerStyle: styles.page }}
      grounds={
        <LinearGradient colors={gradients.miravoBlue} start={TOP_LEFT} end={BOTTOM_RIGHT} style={styles.ground} />
      }
      modals={
        <>
          <PickerModal
            ref={sexPicker}
            pickerConfigs={{ data: ['男', '女'], selectedIndex: sex === VQSex.lady ? 1 : 0 }}
            onRightPress={(_text, index) => change({ sex: index === 0 ? VQSex.man : VQSex.lady })}
          />
          <DialogModal ref={dialog} />
        </>
      }
    >
      <Image source={images.icPlanRobotNew} style={styles.robot} />
      <Text style={styles.title}>创建档案</Text>
      <Text style={styles.subtitle}>{`请输入好友的名字${onNextPress ? '' : '和手机号码'}创建档案`}</Text>
      <ProfileFields
        profile={profile}
        hasPhone={!onNextPress}
        onChange={change}
        onSexPress={() => sexPicker.current?.show()}
      />
      <VQButton
        type="white"
        text="下一步"
        disable={!name || sex === null}
        style={styles.next}
        onPress={() => void next()}
        onDisablePress={() => void next()}
      />
    </Scaffold>
  )
}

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
  changePhone: { color: colors.title },
  openPlans: { color: colors.primaryBlue },
})

export const STACK_CONFIG = { name: VQ_CREATE_PROFILE, component: VQCreateProfileScreen }
