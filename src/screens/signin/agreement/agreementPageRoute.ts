import { type Navigation, pushToScreen } from '@/core/navigation'

/** The agreements that go with every electronic signature. */
export enum AgreementType {
  ElectronicAgree = '0',
  NumAgree = '1',
}

export type AgreementPageParams = { agreementType: AgreementType }

export function pushToAgreementPageScreen(navigation: Navigation, params: AgreementPageParams) {
  pushToScreen(navigation, 'AgreementPage', params)
}
