import { useNavigation } from '@react-navigation/native'
import { throttle } from 'es-toolkit/function'
import { type Dispatch, type SetStateAction, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { toastError } from '@/core/http/toasts'
import { inTurn } from '@/core/inTurn'
import { requestUpdatePotentialCustomer } from '@/core/requests/planningCustomers'
import type { PlanCustomerDetail } from '@/core/requests/plans'
import { formatMobilePhone, trimAllSpace } from '@/platform/formatters'
import { nativeToast } from '@/platform/host'
import { colors, fontWeights } from '@/res'
import { refreshPlans } from '../refreshPlans'
import { UserNameEditView } from './UserNameEditView'

type CustomerNameViewProps = {
  customerId: string
  customer: PlanCustomerDetail
  /** The typed name until the server has it; null when nothing was typed. */
  typedName: string | null
  setTypedName: Dispatch<SetStateAction<string | null>>
  onRenamed: (userName: string) => void
}

/** The customer's name. A typed-in one can be changed here, a friend's can't. */
export function CustomerNameView(props: CustomerNameViewProps) {
  const { customerId, customer, typedName, setTypedName, onRenamed } = props
  const navigation = useNavigation()
  const phone = formatMobilePhone(customer.phoneNum)
  const name = customer.userName ?? phone
  /** The name that is on its way to the server. */
  const [sentName, setSentName] = useState<string | null>(null)
  const savedName = sentName ?? name
  const phoneNum = customer.userName ? phone : ''

  const save = async (newName: string) => {
    setSentName(newName)
    try {
      const userName = trimAllSpace(newName)
      await inTurn(`customer ${customerId}`, () => requestUpdatePotentialCustomer({ customerId, userName }))
      nativeToast('姓名修改成功')
      onRenamed(userName)
      refreshPlans()
      // Another name may have been typed since.
      setTypedName((typed) => (typed === newName ? null : typed))
    } catch (error) {
      toastError(error)
    }
    setSentName((sent) => (sent === newName ? null : sent))
  }
  const [saveLast] = useState(() => throttle((newName: string) => void save(newName), 600, { edges: ['trailing'] }))
  // The back key leaves the screen with the cursor still in the field, and a name that couldn't be sent is sent again.
  const saveTyped = useEffectEvent(() => {
    // Plans that fail to load anew hide the field, and the name may be half typed.
    if (navigation.isFocused()) return
    saveLast.cancel()
    if (typedName?.trim() && typedName !== sentName && !customer.isRelation) void save(typedName)
  })
  useEffect(() => () => saveTyped(), [])

  if (customer.isRelation) {
    return (
      <View style={styles.view}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {phoneNum !== '' && <Text style={styles.phone}>{phoneNum}</Text>}
      </View>
    )
  }
  return (
    <UserNameEditView
      userName={typedName ?? savedName}
      savedName={savedName}
      phoneNum={phoneNum}
      // A field with the saved name counts as not typed in. Else the name would be saved over that of a friend linked
      // later.
      onUserNameChange={(name) => setTypedName(name === savedName ? null : name)}
      onRequestTrigger={saveLast}
    />
  )
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingHorizontal: 24 },
  name: { fontSize: 30, lineHeight: 48, fontWeight: fontWeights.Semibold, color: colors.white },
  phone: { marginTop: 2, fontSize: 15, color: colors.white },
})
