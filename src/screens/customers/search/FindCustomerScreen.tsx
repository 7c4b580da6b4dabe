import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { LayerHost } from '@/components/Layer'
import { Scaffold } from '@/components/Scaffold'
import { SearchBar } from '@/components/SearchBar'
import { useLatest } from '@/core/latest'
import type { ScreenProps } from '@/core/navigation'
import { requestSearchByCustomer, type SearchCustomerItem } from '@/core/requests/customers'
import { useComplianceStatus } from '@/core/store/refresh'
import { searchedText } from '@/platform/pastedNumber'
import { stylez } from '@/res'
import { pushToCustomerDetailScreen } from '@/screens/customerDetail/detail/customerDetailRoute'
import { pushToAuthorityDetailScreen } from '@/screens/signin/authority/authorityRoute'
import { CustomerPreview, type CustomerPreviewHandle } from './CustomerPreview'
import { FIND_CUSTOMER } from './findCustomerRoute'
import { SearchResults } from './SearchResults'

function FindCustomerScreen({ navigation }: ScreenProps) {
  const { isComplianceOpen } = useComplianceStatus()
  const [text, setText] = useState('')
  const [search, setSearch] = useState({ number: 0, query: '' })
  const preview = useRef<CustomerPreviewHandle>(null)
  const startPreview = useLatest()

  const showPreview = async (typed: string) => {
    const customer = searchedText(typed)
    const isLatest = startPreview()
    // The list below shows the results of this text already.
    if (!customer || customer === search.query) return preview.current?.dismiss()
    const page = await requestSearchByCustomer({ customer, page: '1', rows: '5' }).catch(() => null)
    if (!isLatest()) return
    if (page?.rows.length) preview.current?.show(page.rows)
    else preview.current?.dismiss()
  }
  const submit = (typed: string) => {
    startPreview() // drops a preview that is still being loaded
    preview.current?.dismiss()
    Keyboard.dismiss()
    setSearch({ number: search.number + 1, query: searchedText(typed) })
  }
  const openFriend = ({ userId }: SearchCustomerItem) => {
    if (isComplianceOpen) pushToAuthorityDetailScreen(navigation)
    else pushToCustomerDetailScreen(navigation, { userId })
  }

  return (
    <Scaffold titleBar={{ title: '查找好友' }}>
      <SearchBar
        placeholder="输入好友姓名或手机号码查询"
        value={text}
        onChangeText={setText}
        onInputAction={showPreview}
        onSearchPress={submit}
      />
      <LayerHost style={stylez.bgBackground}>
        <SearchResults key={search.number} query={search.query} onPress={openFriend} />
        <CustomerPreview ref={preview} onPress={openFriend} />
      </LayerHost>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: FIND_CUSTOMER, component: FindCustomerScreen }
