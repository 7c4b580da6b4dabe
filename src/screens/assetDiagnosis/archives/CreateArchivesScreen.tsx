import { useRef, useState } from 'react'
import { PickerModal, type PickerModalHandle } from '@/components/pickers/PickerModal'
import type { ScreenProps } from '@/core/navigation'
import { KYCOrderStatus, requestCreateArchive } from '@/core/requests/expertOrders'
import { useSend } from '@/core/useSend'
import { trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { ProfileFields } from '@/screens/planning/createProfile/ProfileFields'
import { ProfileFrame } from '@/screens/planning/createProfile/ProfileFrame'
import { emptyProfile, type Profile } from '@/screens/planning/createProfile/profile'
import { VQSex } from '@/screens/planning/planningCodes'
import { replaceToAssetsDiagnoseKYCScreen } from '../kyc/kycRoute'
import { ASSETS_DIAGNOSE_CREATE_ARCHIVES } from './createArchivesRoute'
import { pushToSelectCustomerScreen } from './selectCustomerRoute'

/** Creates the archive of a new customer, for whom an expert will write a report. */
function CreateArchivesScreen({ navigation }: ScreenProps) {
  const [profile, setProfile] = useState(emptyProfile)
  const sexPicker = useRef<PickerModalHandle>(null)

  const change = (part: Partial<Profile>) => setProfile((old) => ({ ...old, ...part }))
  const send = useSend(profile)
  const next = () => {
    const { name, phone, sex } = profile
    if (!name) return nativeToast('请输入客户姓名')
    if (!phone) return nativeToast('请输手机号码')
    if (sex === null) return nativeToast('请选择性别')
    const archive = { phoneNum: trimAllSpace(phone), name, sex }
    const openQuestions = ({ customerId }: { customerId: string }) =>
      replaceToAssetsDiagnoseKYCScreen(navigation, {
        customerId,
        customerName: name,
        customerSex: sex,
        orderId: '',
        orderStatus: KYCOrderStatus.KYCUnconfigured,
        fromModule: ASSETS_DIAGNOSE_CREATE_ARCHIVES,
      })
    send('', () => requestCreateArchive(archive), openQuestions)
  }
  return (
    <ProfileFrame
      subtitle="请输入客户的名字和手机号码创建档案"
      action={{ text: '选择客户', onPress: () => pushToSelectCustomerScreen(navigation) }}
      onNextPress={next}
      modals={
        <PickerModal
          ref={sexPicker}
          pickerConfigs={{ data: ['男', '女'], selectedIndex: profile.sex === VQSex.lady ? 1 : 0 }}
          onRightPress={(_text, index) => change({ sex: index === 0 ? VQSex.man : VQSex.lady })}
        />
      }
    >
      <ProfileFields
        profile={profile}
        nameLabel="客户姓名"
        anyName
        hasPhone
        needsPhone
        onChange={change}
        onSexPress={() => sexPicker.current?.show()}
      />
    </ProfileFrame>
  )
}

export const STACK_CONFIG = { name: ASSETS_DIAGNOSE_CREATE_ARCHIVES, component: CreateArchivesScreen }
