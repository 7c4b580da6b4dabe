import { AppEvents, EventBus } from '@/core/appEvents'
import { queryClient } from '@/core/query/queryClient'
import { QueryKeys } from '@/core/query/queryKeys'
import { type DocumentEntry, requestUpload } from '@/core/requests/certificates'
import { nativeToast } from '@/platform/host'
import { useForm } from '../parts/useForm'
import { toHandIn } from './certificateRules'

type Certificate = { credentialsCode: string; credentialsName: string }

/** The papers of a certificate while they are filled in, and the way to hand them in. */
export function useDocumentEntries(opened: DocumentEntry[]) {
  const { form, change: changeForm, send, isChanged } = useForm({ entries: opened })
  const { entries } = form
  const change = ({ credentialsCode }: DocumentEntry, part: Partial<DocumentEntry>) =>
    changeForm((latest) => ({
      entries: latest.entries.map((each) => (each.credentialsCode === credentialsCode ? { ...each, ...part } : each)),
    }))

  const commit = ({ credentialsCode, credentialsName }: Certificate, close: () => void) => {
    const save = async () => {
      await requestUpload({ credentialsCode, credentialsName, credentialsList: toHandIn(entries) })
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.CredentialsTree] })
      EventBus.emit(AppEvents.onRefreshCredentialsList)
    }
    send({ message: '正在提交...', save, close, onError: () => nativeToast('上传失败，请稍后重试') })
  }
  return { entries, change, commit, isChanged }
}
