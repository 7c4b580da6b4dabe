import { throttle } from 'es-toolkit/function'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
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

type CustomerNameViewProps = { customerId: string; customer: PlanCustomerDetail; onRenamed: (userName: string) => void }

/** The customer's name. A typed-in one can be changed here, a friend's can't. */
export function CustomerNameView({ customerId, customer, onRenamed }: CustomerNameViewProps) {
  const phone = formatMobilePhone(customer.phoneNum)
  const savedName = customer.userName ?? phone
  const phoneNum = customer.userName ? phone : ''
  /** The typed name until the server has it; null when nothing was typed. */
  const [typedName, setTypedName] = useState<string | null>(null)

  const lastSaved = useRef<string | null>(null)
  const save = async (name: string) => {
    lastSaved.current = name
    try {
      const userName = trimAllSpace(name)
      await inTurn(`customer ${customerId}`, () => requestUpdatePotentialCustomer({ customerId, userName }))
      nativeToast('姓名修改成功')
      onRenamed(userName)
      refreshPlans()
      // Another name may have been typed since.
      setTypedName((typed) => (typed === name ? null : typed))
    } catch (error) {
      toastError(error)
    }
  }
  const [saveLast] = useState(() => throttle((name: string) => void save(name), 600, { edges: ['trailing'] }))
  // The back key leaves the screen with the cursor still in the field.
  const saveTyped = useEffectEvent(() => {
    saveLast.cancel()
    if (typedName?.trim() && typedName !== lastSaved.current && !customer.isRelation) void save(typedName)
  })
  useEffect(() => () => saveTyped(), [])

  if (customer.isRelation) {
    return (
      <View style={styles.view}>
        <Text numberOfLines={1} style={styles.name}>
          {savedName}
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
