import { NETWORK_BUSYNESS } from '../http/errors'
import type { PagedRows } from '../query/queryClient'
import { type Page, type Reply, readTexts, requestData, requestRecord, type Texts, toPage } from './requestData'

/** "1" for a man, "0" for a woman. */
type SexCode = '0' | '1'

const rowNames = ['customerId', 'customerUserId', 'updateTime', 'currentNode'] as const
/**
 * Somebody whom planning knows. `customerId` is empty for friends whose number in planning is still to be asked for;
 * `currentNode` tells how far the security plan has come and is empty without one.
 */
export type ExistingCustomerRow = Texts<(typeof rowNames)[number]> & {
  userName: string | null
  phoneNum: string | null
  sex: string | null
}
type CustomerReply = Reply<keyof ExistingCustomerRow>

const toCustomerRow = (reply: CustomerReply): ExistingCustomerRow => ({
  ...readTexts(reply, rowNames),
  userName: readName(reply.userName),
  phoneNum: readName(reply.phoneNum),
  sex: readName(reply.sex),
})
const readName = (text: string | number | null | undefined) => String(text ?? '') || null

/** `customerTag`: "0" names that the advisor typed in, "1" friends, "2" friends with whom such a name can be linked. */
export async function requestExistingCoustomerList(params: {
  pageNo: string
  pageSize: string
  customerTag: '0' | '1' | '2'
  userId: string
  queryText: string
}): Promise<Page<ExistingCustomerRow>> {
  return toPage(await requestData<PagedRows<CustomerReply>>('/vq/customer', params), toCustomerRow)
}

type CustomerId = Reply<'customerId'>
const readCustomerId = ({ customerId }: CustomerId) => {
  if (!customerId) throw new Error(NETWORK_BUSYNESS)
  return { customerId: String(customerId) }
}

/** The number under which planning knows a friend. */
export async function requestGetCustomerIdByUser(params: {
  /** The advisor. */
  userId: string
  userName: string | null
  phoneNum: string | null
  sex: string
  customerUserId: string
}) {
  return readCustomerId(await requestRecord<CustomerId>('/vq/getCustomerIdByUser', params))
}

/** `isExist`: the phone number belongs to somebody who has plans already. */
export async function requestAddCustomer(params: {
  phoneNum: string
  userName: string
  /** The advisor. */
  userId: string
  sex: SexCode
}) {
  const reply = await requestRecord<CustomerId & Reply<'isExist'>>('/vq/addCustomer', params)
  return { ...readCustomerId(reply), isExist: String(reply.isExist) === '1' }
}

/** Completes what planning knows of a friend. */
export async function requesetUpdatePraviteCustomer(params: {
  /** The advisor. */
  userId: string
  customerUserId: string
  userName: string
  phoneNum: string
  sex: SexCode
}) {
  return readCustomerId(await requestRecord<CustomerId>('/vq/updatePraviteCustomer', params))
}

export const requestUpdatePotentialCustomer = (params: { customerId: string; userName: string }) =>
  requestData('/vq/updatePotentialCustomer', params)

/** Links a typed-in name with a friend, in place of the one it was linked with before. */
export async function requestAssociateCustomer(params: {
  customerUserId: string
  customerId: string
  originalUserId: string | null
}) {
  const reply = await requestRecord<Reply<'userName' | 'phoneNum'>>('/vq/associateCustomer', params)
  return { userName: readName(reply.userName), phoneNum: readName(reply.phoneNum) }
}
