import { LoadMoreList, type PageLoad } from '@/components/lists/LoadMoreList'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestServiceRecord } from '@/core/requests/customerDetail'
import { CUSTOMER_SERVICE_RECORD, type ServiceRecordParams } from './customerServiceRecordRoute'
import { ServiceRecordItem } from './ServiceRecordItem'

/** The reminders that the advisor got about this friend. */
function CustomerServiceRecordScreen({ route }: ScreenProps<ServiceRecordParams>) {
  const { idCardNo, realName } = route.params
  const load = ({ pageToLoad, pageSize }: PageLoad) => {
    const params = { idCardNo, realName, page: String(pageToLoad), rows: String(pageSize) }
    return requestServiceRecord(params)
  }
  return (
    <Scaffold titleBar={{ title: '服务记录', bottomLine: true }}>
      <LoadMoreList
        onLoad={load}
        keyExtractor={({ title }, index) => `${index}_${title}`}
        renderFlatItem={({ item }) => <ServiceRecordItem record={item} />}
      />
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: CUSTOMER_SERVICE_RECORD, component: CustomerServiceRecordScreen }
