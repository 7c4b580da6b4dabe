import { typedInGroups } from '@/components/groupedText'
import type { ExistingCustomerRow } from '@/core/requests/planningCustomers'
import { formatMobilePhone, trimAllSpace } from '@/platform/formatters'
import { isValidMobilePhone } from '@/platform/validators'
import type { CustomerSource } from '../addFriend/addCustomerRoute'
import { nameInput } from '../nameCharacters'
import { readSex, type VQSex } from '../planningCodes'

export type Profile = {
  name: string
  phone: string
  sex: VQSex | null
  /** The friend to whom the profile belongs. */
  customerUserId: string | null
  /** True for a friend with a registered number, whose details can't be changed. */
  isFixed: boolean
}

export const emptyProfile: Profile = { name: '', phone: '', sex: null, customerUserId: null, isFixed: false }

/** The typed name; a phone number is formatted as one. */
export const profileName = (old: string, text: string) =>
  isValidMobilePhone({ value: text, ignoreSpace: true }) ? formatMobilePhone(typedInGroups(old, text)) : nameInput(text)

export function pickedProfile(row: ExistingCustomerRow, source: CustomerSource): Profile {
  const { userName, phoneNum, sex, customerUserId } = row
  const phone = formatMobilePhone(phoneNum)
  const isFriend = source === '1'
  return {
    name: userName ?? (isFriend ? phone : ''),
    phone,
    sex: sex ? readSex(sex) : null,
    customerUserId: isFriend ? customerUserId : null,
    isFixed: isFriend && phoneNum !== null,
  }
}

/** A message about the first missing or wrong field, or null. */
export function profileFault({ name, phone, sex }: Profile): string | null {
  if (!trimAllSpace(name)) return '请先输入好友姓名'
  if (phone && !isValidMobilePhone({ value: phone, ignoreSpace: true })) return '请输入正确格式的手机号码'
  return sex === null ? '请先选择性别' : null
}
