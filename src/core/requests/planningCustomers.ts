import { NETWORK_BUSYNESS } from '../http/errors'
import { type Fields, flag, optional, paged, record, requestData, requestRecord, text } from './requestData'

/** "1" for a man, "0" for a woman. */
type SexCode = '0' | '1'

const orNull = (sent: string | number | null) => text(sent) || null

const readCustomer = record({
  /** Empty for friends whose number in planning is still to be asked for. */
  customerId: text,
  customerUserId: text,
  updateTime: text,
  /** The last answered part of the security plan; empty without one. */
  currentNode: text,
  userName: orNull,
  phoneNum: orNull,
  sex: orNull,
})
export type ExistingCustomerRow = ReturnType<typeof readCustomer>

/** `customerTag`: "0" names that the advisor typed in, "1" friends, "2" friends with whom such a name can be linked. */
export const requestExistingCoustomerList = async (params: {
  pageNo: string
  pageSize: string
  customerTag: '0' | '1' | '2'
  userId: string
  queryText: string
}) => paged(readCustomer)(await requestData('/vq/customer', params))

const readCustomerId = ({ customerId }: Fields) => {
  if (!customerId) throw new Error(NETWORK_BUSYNESS)
  return { customerId: text(customerId) }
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
  return readCustomerId(await requestRecord('/vq/getCustomerIdByUser', params))
}

/** `isExist`: the phone number belongs to somebody who has plans already. */
export async function requestAddCustomer(params: {
  phoneNum: string
  userName: string
  /** The advisor. */
  userId: string
  sex: SexCode
}) {
  const reply = await requestRecord<Fields>('/vq/addCustomer', params)
  return { ...readCustomerId(reply), isExist: flag(reply.isExist) }
}

/** Completes a friend's data in planning. */
export async function requesetUpdatePraviteCustomer(params: {
  /** The advisor. */
  userId: string
  customerUserId: string
  userName: string
  phoneNum: string
  sex: SexCode
}) {
  return readCustomerId(await requestRecord('/vq/updatePraviteCustomer', params))
}

export const requestUpdatePotentialCustomer = (params: { customerId: string; userName: string }) =>
  requestData('/vq/updatePotentialCustomer', params)

const readFriend = record({ userName: orNull, phoneNum: orNull })

/** Links a typed-in name with a friend, in place of the one it was linked with before. Null where the reply has no data. */
export const requestAssociateCustomer = async (params: {
  customerUserId: string
  customerId: string
  originalUserId: string | null
}) => optional(readFriend)(await requestData('/vq/associateCustomer', params))
