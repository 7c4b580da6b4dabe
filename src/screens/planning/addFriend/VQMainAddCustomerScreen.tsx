import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { LoadMoreList } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import { act } from '@/core/act'
import { closeScreen, type ScreenProps } from '@/core/navigation'
import type { ExistingCustomerRow } from '@/core/requests/planningCustomers'
import { nativeToast } from '@/platform/host'
import { dimensions } from '@/res'
import { FriendSearchField } from '../FriendSearchField'
import { FriendTabs } from '../FriendTabs'
import { loadCustomers } from '../loadCustomers'
import { startPlan } from '../newPlan'
import { readSex, SECURITY_PLAN_COMPLETE, VQPlanType } from '../planningCodes'
import { useSearchedList } from '../useSearchedList'
import { type AddCustomerParams, type CustomerSource, VQ_MAIN_ADD_CUSTOMER } from './addCustomerRoute'
import { findCustomerId } from './findCustomerId'
import { PotentialCoustomer } from './PotentialCoustomer'

/** Begins a plan for an existing customer or friend. */
function VQMainAddCustomerScreen({ navigation, route }: ScreenProps<AddCustomerParams>) {
  const { type, selectRowCallBack } = route.params
  const [queryText, setQueryText] = useState('')
  const [selected, setSelected] = useState<ExistingCustomerRow | null>(null)
  useFocusEffect(useCallback(() => () => setSelected(null), []))

  const choose = (row: ExistingCustomerRow, source: CustomerSource) => {
    const { userName, phoneNum, sex, currentNode } = row
    const customerName = userName ?? (source === '1' ? phoneNum : null)
    if (!sex || !customerName) {
      selectRowCallBack(row, source)
      return closeScreen(navigation)
    }
    setSelected(row)
    if (type === VQPlanType.Security && currentNode === SECURITY_PLAN_COMPLETE) {
      return nativeToast('当前好友已设置安全保障')
    }
    const start = (customerId: string) => startPlan(navigation, type, { customerId, customerName, sex: readSex(sex) })
    if (source === '0') return start(row.customerId)
    act('加载中..', row, findCustomerId, start)
  }
  return (
    <Scaffold titleBar={{ title: '添加已有好友' }}>
      <FriendSearchField value={queryText} onChangeText={setQueryText} />
      <FriendTabs
        tabWidth={dimensions.sw / 3}
        renderPage={(index) => (
          <CustomerList source={index === 0 ? '0' : '1'} queryText={queryText} selected={selected} onPress={choose} />
        )}
      />
    </Scaffold>
  )
}

type CustomerListProps = {
  source: CustomerSource
  queryText: string
  selected: ExistingCustomerRow | null
  onPress: (row: ExistingCustomerRow, source: CustomerSource) => void
}

function CustomerList({ source, queryText, selected, onPress }: CustomerListProps) {
  const { list, query } = useSearchedList<ExistingCustomerRow>(queryText, 1000)
  return (
    <LoadMoreList
      controller={list}
      onLoad={loadCustomers({ customerTag: source, queryText: query })}
      keyExtractor={({ customerId }) => customerId}
      renderFlatItem={({ item }) => (
        <PotentialCoustomer rowData={item} isSelected={item === selected} onPress={() => onPress(item, source)} />
      )}
    />
  )
}

export const STACK_CONFIG = { name: VQ_MAIN_ADD_CUSTOMER, component: VQMainAddCustomerScreen }
