import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { PickerModal, type PickerModalHandle } from '@/components/pickers/PickerModal'
import type { ScreenProps } from '@/core/navigation'
import { useSend } from '@/core/useSend'
import { nativeToast } from '@/platform/host'
import { trackVqAccountCreateView } from '@/platform/trackers'
import { colors } from '@/res'
import { pushToVQMainAddCustomerScreen } from '../addFriend/addCustomerRoute'
import {
  PlanDetailBackRouteFlag,
  PlanDetailBackRouteFlagValue,
  pushToVQMainPlanDetailScreen,
} from '../hub/planDetailRoute'
import { startPlan } from '../newPlan'
import { VQSex } from '../planningCodes'
import { type CreateProfileParams, VQ_CREATE_PROFILE } from './createProfileRoute'
import { ProfileFields } from './ProfileFields'
import { ProfileFrame } from './ProfileFrame'
import { emptyProfile, type Profile, pickedProfile, profileFault } from './profile'
import { saveProfile } from './saveProfile'

/** Asks for the customer of a new plan. */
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
  const send = useSend(profile)
  const next = () => {
    const { name, sex } = profile
    const fault = profileFault(profile)
    if (fault || sex === null) return nativeToast(fault ?? '')
    if (onNextPress) return onNextPress({ type, userName: name, userSex: sex })
    send(
      '加载中..',
      () => saveProfile({ ...profile, sex }),
      ({ customerId, isExist }) =>
        isExist ? askForPlans(customerId) : startPlan(navigation, type, { customerId, customerName: name, sex }),
    )
  }

  const { name, sex } = profile
  return (
    <ProfileFrame
      subtitle={`请输入好友的名字${onNextPress ? '' : '和手机号码'}创建档案`}
      action={onNextPress ? undefined : { text: '添加已有好友', onPress: pickFriend }}
      isComplete={name !== '' && sex !== null}
      onNextPress={next}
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
      <ProfileFields
        profile={profile}
        hasPhone={!onNextPress}
        onChange={change}
        onSexPress={() => sexPicker.current?.show()}
      />
    </ProfileFrame>
  )
}

const styles = StyleSheet.create({
  changePhone: { color: colors.title },
  openPlans: { color: colors.primaryBlue },
})

export const STACK_CONFIG = { name: VQ_CREATE_PROFILE, component: VQCreateProfileScreen }
