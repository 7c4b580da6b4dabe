import { NETWORK_BUSYNESS } from '../http/errors'
import { requestData } from './requestData'

/** The number under which planning knows a friend. */
export async function requestGetCustomerIdByUser(params: {
  /** The advisor. */
  userId: string
  userName: string
  phoneNum: string
  /** "1" for a man, "0" for a woman. */
  sex: '0' | '1'
  customerUserId: string
}): Promise<{ customerId: number | string }> {
  const data = await requestData<{ customerId?: number | string | null }>('/vq/getCustomerIdByUser', params)
  if (!data?.customerId) throw new Error(NETWORK_BUSYNESS)
  return { customerId: data.customerId }
}
