import { useIsFocused } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { DialogModal, type DialogModalHandle } from '@/components/dialogs/DialogModal'
import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { PickerModal, type PickerModalHandle } from '@/components/pickers/PickerModal'
import { Scaffold } from '@/components/Scaffold'
import { AppEvents, useAppEvent } from '@/core/appEvents'
import type { ScreenProps } from '@/core/navigation'
import { type KycCustomerRow, requestCustomerList } from '@/core/requests/expertOrders'
import { colors } from '@/res'
import { FriendSearchField } from '@/screens/planning/FriendSearchField'
import { VQSex } from '@/screens/planning/planningCodes'
import { useSearchedList } from '@/screens/planning/useSearchedList'
import { pushToAssetsDiagnoseKYCScreen } from '../kyc/kycRoute'
import { pushToViewOrderScreen } from '../orders/viewOrderRoute'
import { CustomerItemView } from './CustomerItemView'
import { hasRunningOrder, kycParams, sexOf } from './customerRules'
import { SELECT_CUSTOMER } from './selectCustomerRoute'

/** The customers with an archive and their latest orders. */
function SelectCustomerScreen({ navigation }: ScreenProps) {
  const [searchParam, setSearchParam] = useState('')
  const [chosen, setChosen] = useState<KycCustomerRow | null>(null)
  const { list, reload, query } = useSearchedList<KycCustomerRow>(searchParam, 1000)
  const dialog = useRef<DialogModalHandle>(null)
  const sexPicker = useRef<PickerModalHandle>(null)
  const isFocused = useIsFocused()

  useAppEvent(AppEvents.OnKYCSetting, reload)

  const load = ({ pageToLoad, pageSize }: PageLoad) =>
    requestCustomerList({ pageNo: String(pageToLoad), pageSize: String(pageSize), searchParam: query })
  const open = (customer: KycCustomerRow, sex: VQSex) =>
    pushToAssetsDiagnoseKYCScreen(navigation, kycParams(customer, sex))
  const select = (customer: KycCustomerRow) => {
    setChosen(customer)
    if (hasRunningOrder(customer)) return dialog.current?.show({ dialogView: askToView(customer) })
    const sex = sexOf(customer)
    if (sex !== null) return open(customer, sex)
    Keyboard.dismiss()
    sexPicker.current?.show()
  }
  const askToView = ({ orderId }: KycCustomerRow) => ({
    message: '该客户有配置中的订单方案，是否前往查看。',
    buttons: [
      { text: '取消', textStyle: { color: colors.content } },
      { text: '确定', onPress: () => pushToViewOrderScreen(navigation, { orderId }) },
    ],
  })
  return (
    <Scaffold
      titleBar={{ title: '选择客户' }}
      modals={
        <>
          <DialogModal ref={dialog} />
          <PickerModal
            ref={sexPicker}
            pickerConfigs={{ data: ['男', '女'] }}
            onRightPress={(_text, index) => chosen && open(chosen, index === 0 ? VQSex.man : VQSex.lady)}
          />
        </>
      }
    >
      <FriendSearchField placeholder="请输入好友名字/手机号搜索" value={searchParam} onChangeText={setSearchParam} />
      <View style={styles.ground}>
        <LoadMoreList
          controller={list}
          onLoad={load}
          keyExtractor={({ customerId }) => customerId}
          renderFlatItem={({ item }) => (
            <CustomerItemView
              customer={item}
              isOpen={!isFocused && item.customerId === chosen?.customerId}
              onSelectCustomer={select}
            />
          )}
        />
      </View>
    </Scaffold>
  )
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: colors.background } })

export const STACK_CONFIG = { name: SELECT_CUSTOMER, component: SelectCustomerScreen }
