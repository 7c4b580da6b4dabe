/*
 * Loads both agreement texts when the screen mounts and exposes load for another try. The face
 * value tells the screen whether to show loading, content or an error.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { StatefulType } from '@/components/statefulType'
import { requestJujianAgreeTemplate, requestTeamMngAgreeTemplate } from '@/core/requests/agreements'
import { afterInteractions } from '@/platform/afterInteractions'
import { logger } from '@/platform/logger'

const NO_TEXTS = { jujianAgreeHtml: '', teamMngAgreeHtml: '' }

/** The texts to be signed. They are long, so they wait until the screen has come to rest. */
export function useAgreementTexts() {
  const [texts, setTexts] = useState(NO_TEXTS)
  const [face, setFace] = useState<StatefulType>('loading')

  const load = async () => {
    setFace('loading')
    try {
      // The requests run side by side, and if either fails neither text is shown.
      const [jujianAgreeHtml, teamMngAgreeHtml] = await Promise.all([
        requestJujianAgreeTemplate(),
        requestTeamMngAgreeTemplate(),
      ])
      // Texts and face change in the same callback, so 'content' never appears before its texts.
      afterInteractions(() => {
        setTexts({ jujianAgreeHtml, teamMngAgreeHtml })
        setFace('content')
      })
    } catch (error) {
      logger('OnlineAgreement', 'texts not loaded', error)
      setFace('error')
    }
  }
  const loadFirst = useEffectEvent(load)
  useEffect(() => void loadFirst(), [])
  return { texts, face, load }
}
