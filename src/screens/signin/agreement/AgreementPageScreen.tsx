/*
 * Loads one of two agreement templates, chosen by the route's agreementType, and shows it as a
 * page for reading only. Scripts are turned off, as nothing on this page has to report back to the
 * app.
 */
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestElectronicAgreeTemplate, requestNumAgreeTemplate } from '@/core/requests/agreements'
import { useLoad } from '@/core/useLoad'
import { AgreementText } from './AgreementText'
import { type AgreementPageParams, AgreementType } from './agreementPageRoute'

/** One of the agreements that go with every electronic signature. */
function AgreementPageScreen({ route }: ScreenProps<AgreementPageParams>) {
  // Any type other than ElectronicAgree gets the NumAgree template, so a new type needs its own
  // case here.
  const isElectronic = route.params.agreementType === AgreementType.ElectronicAgree
  const { type, data, refresh } = useLoad(isElectronic ? requestElectronicAgreeTemplate : requestNumAgreeTemplate)
  return (
    <Scaffold>
      <StatefulContainer type={type} onErrorPress={refresh}>
        {data ? <AgreementText body={data} disableScripts /> : null}
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'AgreementPage', component: AgreementPageScreen }
