import { isEqual } from 'es-toolkit/predicate'
import { useState } from 'react'
import { AppEvents, EventBus } from '@/core/appEvents'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import { type DocumentEntry, requestUpload } from '@/core/requests/certificates'
import { useSend } from '@/core/useSend'
import { nativeToast } from '@/platform/host'
import { toHandIn } from './certificateRules'

type Certificate = { credentialsCode: string; credentialsName: string }

/** The papers of a certificate while they are being filled in, with a function that hands them in. */
export function useDocumentEntries(opened: DocumentEntry[]) {
  const [entries, setEntries] = useState(opened)
  const change = ({ credentialsCode }: DocumentEntry, part: Partial<DocumentEntry>) =>
    setEntries((all) => all.map((each) => (each.credentialsCode === credentialsCode ? { ...each, ...part } : each)))
  const [isSent, setIsSent] = useState(false)
  const send = useSend(entries)

  const commit = ({ credentialsCode, credentialsName }: Certificate, onDone: () => void) => {
    const handIn = async (entries: DocumentEntry[]) => {
      await requestUpload({ credentialsCode, credentialsName, credentialsList: toHandIn(entries) })
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.CredentialsTree] })
      EventBus.emit(AppEvents.onRefreshCredentialsList)
    }
    setIsSent(true)
    send('正在提交...', handIn, onDone, { onError: () => nativeToast('上传失败，请稍后重试') })
  }
  // A change may have reached the server, so its first values may have to be sent again.
  return { entries, change, commit, isChanged: isSent || !isEqual(entries, opened) }
}
