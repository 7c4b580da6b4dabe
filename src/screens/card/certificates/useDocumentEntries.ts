import { isEqual } from 'es-toolkit/predicate'
import { useState } from 'react'
import { AppEvents, EventBus } from '@/core/appEvents'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import { type DocumentEntry, requestUpload } from '@/core/requests/certificates'
import { useForm } from '@/core/useForm'
import { nativeToast } from '@/platform/host'
import { toHandIn } from './certificateRules'

type Certificate = { credentialsCode: string; credentialsName: string }

/** The papers of a certificate while they are being filled in, with a function that hands them in. */
export function useDocumentEntries(opened: DocumentEntry[]) {
  const { form: entries, setForm, addPicture, send } = useForm(opened)
  const change = (entry: DocumentEntry, part: Partial<DocumentEntry>) => setForm(withPart(entry, part))
  const addPhoto = (entry: DocumentEntry, file: string) =>
    addPicture('certificate', file, ({ TXPath }) => withPart(entry, { localPath: TXPath }))
  const [isSent, setIsSent] = useState(false)

  const commit = ({ credentialsCode, credentialsName }: Certificate, onDone: () => void) => {
    const handIn = async (entries: DocumentEntry[]) => {
      await requestUpload({ credentialsCode, credentialsName, credentialsList: toHandIn(entries) })
      // The old copy must not even be shown meanwhile: it would offer the empty form again.
      void queryClient.resetQueries({ queryKey: [QueryKeys.CredentialsTree] })
      EventBus.emit(AppEvents.onRefreshCredentialsList)
    }
    setIsSent(true)
    send('正在提交...', handIn, onDone, { onError: () => nativeToast('上传失败，请稍后重试') })
  }
  // A change may have reached the server, so its first values may have to be sent again.
  return { entries, change, addPhoto, commit, isChanged: isSent || !isEqual(entries, opened) }
}

const withPart =
  ({ credentialsCode }: DocumentEntry, part: Partial<DocumentEntry>) =>
  (entries: DocumentEntry[]) =>
    entries.map((each) => (each.credentialsCode === credentialsCode ? { ...each, ...part } : each))
