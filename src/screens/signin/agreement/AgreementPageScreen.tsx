import { useEffect, useEffectEvent, useState } from 'react'
import { Scaffold } from '@/components/Scaffold'
import { StatefulContainer } from '@/components/StatefulContainer'
import type { StatefulType } from '@/components/statefulType'
import type { ScreenProps } from '@/core/navigation'
import { requestElectronicAgreeTemplate, requestNumAgreeTemplate } from '@/core/requests/agreements'
import { logger } from '@/platform/logger'
import { WebPage } from '@/platform/WebPage'
import { agreementPage } from './agreementHtml'
import { type AgreementPageParams, AgreementType } from './agreementPageRoute'

/** One of the agreements that go with every electronic signature. */
function AgreementPageScreen({ route }: ScreenProps<AgreementPageParams>) {
  const [html, setHtml] = useState('')
  const [face, setFace] = useState<StatefulType>('loading')

  const load = async () => {
    const isElectronic = route.params.agreementType === AgreementType.ElectronicAgree
    try {
      setHtml(await (isElectronic ? requestElectronicAgreeTemplate() : requestNumAgreeTemplate()))
      setFace('content')
    } catch (error) {
      logger('AgreementPage', 'not loaded', error)
      setFace('error')
    }
  }
  const loadFirst = useEffectEvent(load)
  useEffect(() => void loadFirst(), [])
  return (
    <Scaffold>
      <StatefulContainer type={face} onErrorPress={load}>
        {html !== '' && <WebPage source={{ html: agreementPage(html) }} />}
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: 'AgreementPage', component: AgreementPageScreen }
