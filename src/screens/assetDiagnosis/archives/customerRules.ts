import { KYCOrderStatus, type KycCustomerRow } from '@/core/requests/expertOrders'
import { readSex, type VQSex } from '@/screens/planning/planningCodes'
import type { KycRouteParams } from '../kyc/kycRoute'
import { ASSETS_DIAGNOSE_CREATE_ARCHIVES } from './createArchivesRoute'

const ended: string[] = [KYCOrderStatus.KYCCompleted, KYCOrderStatus.KYCUnconfigured]

/** A customer has one order at a time. */
export const hasRunningOrder = ({ orderId, status }: KycCustomerRow) => orderId !== '' && !ended.includes(status)

export const sexOf = ({ sex }: KycCustomerRow): VQSex | null => (sex ? readSex(sex) : null)

export const kycParams = (customer: KycCustomerRow, customerSex: VQSex): KycRouteParams => ({
  customerId: customer.customerId,
  customerName: customer.userName || customer.phoneNum,
  customerSex,
  orderId: customer.orderId,
  orderStatus: customer.orderId ? customer.status : KYCOrderStatus.KYCUnconfigured,
  fromModule: ASSETS_DIAGNOSE_CREATE_ARCHIVES,
})
