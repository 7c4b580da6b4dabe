import { pushTo } from '@/core/navigation'

/** The agreements that go with every electronic signature. */
export enum AgreementType {
  ElectronicAgree = '0',
  NumAgree = '1',
}

export type AgreementPageParams = { agreementType: AgreementType }

export const pushToAgreementPageScreen = pushTo<AgreementPageParams>('AgreementPage')
